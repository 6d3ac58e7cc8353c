import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS, SIGNUP_FLOW_SOURCES } from '@/analytics/eventGroups';
import { sendOtpToUser } from '@/api/signIn';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { isMobileNumber, NUMBER_LENGTH, numberAfterEdit } from '@/behaviour/phoneNumber';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { Input } from '@/components/ui/forms/Input';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getText, setText } from '@/platform/storage';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { setUserNumberForLogin } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { FieldError, StepHeading } from './formParts';
import { SignInPage } from './SignInPage';
import { StreetPicture } from './StreetPicture';

const KEYBOARD_DELAY_MS = 1500;

function requestCode(number: string) {
  // The next screen's script travels meanwhile; if it fails, that screen asks again.
  import('./EnterOTP/EnterOTP').catch(() => {});
  return ifAccepted(sendOtpToUser(number, false));
}

export function EnterPhone() {
  const t = useT();
  const dispatch = useDispatch();
  const { navigate, isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const field = useRef<TextInput>(null);
  const [number, setNumber] = useState('');
  const [hasFocus, setHasFocus] = useState(false);
  const isValid = isMobileNumber(number);
  const isWrong = !isValid && number.length >= NUMBER_LENGTH;

  const openKeyboard = useEffectEvent(() => {
    if (number || !isFocused()) return;
    // Android opens no keyboard for a field that already has the focus.
    field.current?.blur();
    field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => openKeyboard(), KEYBOARD_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  async function sendCode() {
    const sent = await requestCode(number);
    if (!sent) return;
    trackEvent(SIGNUP_FLOW_EVENTS.NUMBER_ENTERED, { source: SIGNUP_FLOW_SOURCES.MANUALLY, number });
    if (!(await getText('newlyCreatedUser'))) void setText('isUserLoggedInFirst', 'true');
    dispatch(setUserNumberForLogin(sent.body?.phone_number ?? null));
    navigate('EnterOTP', { phoneNumber: number, new_leader: sent.body?.new_leader });
  }

  const proceed = () => isValid && run(sendCode);

  return (
    <SignInPage testID={TestIds.Enter_Phone_Page} ground={<StreetPicture />}>
      <StepHeading
        step={t('screens/Auth/EnterPhone/getOTP')}
        title={t('screens/Auth/EnterPhone/enterPhone')}
      />
      <View testID={TestIds.Phone_Parent} style={styles.row}>
        <View style={styles.country}>
          <Typography variant="title_20" style={styles.countryCode}>
            +91
          </Typography>
        </View>
        <Input
          ref={field}
          testID={TestIds.Enter_Phone}
          aria-label={t('screens/Auth/EnterPhone/enterPhone')}
          keyboardType="number-pad"
          autoComplete="tel-national"
          enterKeyHint="go"
          value={number}
          onChangeText={(text) => setNumber(numberAfterEdit(number, text))}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          onSubmitEditing={proceed}
          style={[styles.field, hasFocus && styles.focused, isWrong && styles.wrong]}
        />
      </View>
      {isWrong && <FieldError text={t('screens/Auth/EnterPhone/checkNumber')} />}
      <View style={styles.proceed}>
        <ProceedButton
          testID={TestIds.Enter_Phone_Move}
          text={t('screens/Auth/EnterPhone/goAhead')}
          loading={isBusy}
          disabled={!isValid}
          onPress={proceed}
        />
      </View>
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, height: 56 },
  country: {
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: colors.searchBg,
  },
  countryCode: { color: colors.lightBlack },
  field: {
    flex: 1,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.color_D9D9D9,
    fontFamily: fontFamily.bold,
    fontSize: 20,
    letterSpacing: 1.5,
  },
  focused: { borderColor: colors.mediumBlack },
  wrong: { borderColor: colors.plain_red },
  proceed: { marginTop: 20 },
});
