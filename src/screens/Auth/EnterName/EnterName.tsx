import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { useDebouncedValue } from '@/behaviour/useDebounce';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { SyncFailedDialog } from '@/components/sync/SyncFailedDialog';
import { useUserSync } from '@/components/sync/useUserSync';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser, setNewUserRequest, setUserNumberForLogin } from '@/store/slices/auth';
import { selectAppSettings } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { SignInPage } from '../SignInPage';
import { StreetPicture } from '../StreetPicture';
import { hasDigitOrSign, isLatinName, NAME_LENGTH, withoutForeignLetter } from './nameRules';
import { NO_REFERRAL, ReferralFields } from './ReferralFields';
import { register } from './register';
import { UnderlinedField } from './UnderlinedField';

export function EnterName() {
  const t = useT();
  const dispatch = useDispatch();
  const { phoneNumber: givenNumber = '' } = useRouteParams<'EnterName'>();
  const ownNumber = useAppSelector(selectUser).phone_number;
  const asksForReferral = useAppSelector(selectAppSettings).SHOW_SIGNUP_CODE;
  const { run, isBusy } = useOneAtATime();
  const { sync, isSyncing, syncFailure } = useUserSync();
  const [name, setName] = useState('');
  const [refusedName, setRefusedName] = useState<string>();
  const [referral, setReferral] = useState(NO_REFERRAL);
  const [wantsWhatsApp, setWantsWhatsApp] = useState(true);
  const settledName = useDebouncedValue(name);

  const isNameFit = name.trim().length >= 2 && !hasDigitOrSign(name);
  const isReferralFit = !referral.isRejected && (!referral.isTicked || referral.code !== '');
  const canSubmit = isNameFit && isReferralFit;
  const showsNameError = name === refusedName || (hasDigitOrSign(name) && name.length > 2);

  async function submit() {
    const phoneNumber = givenNumber || ownNumber;
    if (!phoneNumber) return;
    if (!isLatinName(name)) return setRefusedName(name);

    // Before the name is sent: if its answer is lost, the next start finds her registered.
    dispatch(setNewUserRequest());
    const outcome = await register({ phoneNumber, name, code: referral.code, wantsWhatsApp });
    if (outcome === 'wrongCode') setReferral({ ...referral, isRejected: true });
    if (outcome !== 'registered') return;
    dispatch(setUserNumberForLogin(givenNumber));
    sync();
  }

  const proceed = () => canSubmit && !isSyncing && run(submit);

  function leaveNameField() {
    if (settledName.trim().length > 2) trackEvent(SIGNUP_FLOW_EVENTS.NAME_ENTERED, { name });
  }

  return (
    <SignInPage ground={<StreetPicture />}>
      <Typography role="heading" variant="title_20" style={styles.title}>
        {t('screens/Auth/EnterName/enterName')}
      </Typography>
      <Typography variant="body_text_3" style={styles.quiet}>
        {t('screens/Auth/EnterName/inEnglishLetters')}
      </Typography>
      <View style={styles.label}>
        {name !== '' && (
          <Typography variant="caption_2" style={styles.quiet}>
            {t('screens/Auth/EnterName/name')}
          </Typography>
        )}
      </View>
      <UnderlinedField
        testID={TestIds.Enter_Name_Field}
        placeholder={t('screens/Auth/EnterName/name')}
        autoComplete="name"
        autoCapitalize="words"
        maxLength={NAME_LENGTH}
        value={name}
        onChangeText={(text) => setName(withoutForeignLetter(text))}
        onBlur={leaveNameField}
        onSubmitEditing={proceed}
        error={showsNameError && t('screens/Auth/EnterName/nameCheck')}
      />
      {!!asksForReferral && (
        <View style={styles.referral}>
          <ReferralFields referral={referral} onChange={setReferral} onSubmit={proceed} />
        </View>
      )}
      <View testID={TestIds.Enter_Name} style={styles.proceed}>
        <ProceedButton
          text={t('screens/Auth/EnterName/goAhead')}
          loading={isBusy || isSyncing}
          disabled={!canSubmit}
          onPress={proceed}
        />
      </View>
      <CheckRow
        label={t('screens/Auth/EnterName/subscribeForWhatsappUpdates')}
        checked={wantsWhatsApp}
        onToggle={() => setWantsWhatsApp(!wantsWhatsApp)}
      />
      <SyncFailedDialog {...syncFailure} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.mediumBlack },
  quiet: { color: colors.lightBlack },
  label: { height: 26, justifyContent: 'flex-end' },
  referral: { marginTop: 8 },
  proceed: { marginTop: 14, marginBottom: 8 },
});
