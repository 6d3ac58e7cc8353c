/*
 * Asks for the customer's code and sends it to complete the marking named in the route.
 * OTPVerification turns the params into a marking or leaves, Visit decides whether the walkthrough
 * comes first, and CodeEntry holds the typed code and hands it to useVerify. The walkthrough's end
 * only changes Visit's state, so the entry follows on the same route.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { isFirstWeek } from './firstWeek';
import type { Marking } from './markings';
import { OTPInput } from './OTPInput';
import { useVerify } from './useVerify';
import { Walkthrough } from './Walkthrough';

const USUAL_LENGTH = 4;
const LONGEST = 12;

/**
 * Params of a link arrive as text, so the value is converted: '6' gives 6 and '4.9' gives 4.
 * Missing, non-numeric, zero, negative and above-12 values all give 4.
 */
function codeLength(given: unknown) {
  const length = Math.trunc(Number(given));
  return length > 0 && length <= LONGEST ? length : USUAL_LENGTH;
}

function CodeEntry({ marking }: { marking: Marking }) {
  const t = useT();
  const { otpLength, otpText } = useRouteParams<'OTPVerification'>();
  // May hold blanks for cleared boxes, so a full length alone does not make it complete.
  const [code, setCode] = useState('');
  const verify = useVerify(marking);
  const length = codeLength(otpLength);

  return (
    <AboveKeyboard style={styles.screen}>
      <ScreenHeader headertitle={t('screens/RRD/OTPVerification/header')} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {!!otpText && (
          <Typography variant="body_text_1" style={styles.instruction}>
            {otpText}
          </Typography>
        )}
        <OTPInput valueLength={length} value={code} onChange={setCode} />
        <ProceedButton
          text={t('screens/RRD/OTPVerification/verifyOTP')}
          disabled={code.length !== length || code.includes(' ')}
          onPress={() => verify(code)}
        />
      </ScrollView>
    </AboveKeyboard>
  );
}

/**
 * While the stored date is being read, `explains` is undefined and a blank screen shows, so
 * neither content flashes up before the answer.
 */
function Visit({ marking }: { marking: Marking }) {
  const [explains, setExplains] = useState<boolean>();
  useEffect(() => void isFirstWeek().then(setExplains), []);

  if (explains === undefined) return <View style={styles.screen} />;
  if (explains) return <Walkthrough marking={marking} onDone={() => setExplains(false)} />;
  return <CodeEntry marking={marking} />;
}

/** The leader types the code with which a customer confirms a hand-over, a pickup or a refund. */
export function OTPVerification() {
  const { action, id } = useRouteParams<'OTPVerification'>();
  const { goBack } = useAppNavigation();
  // An empty action or id counts as missing.
  const marking = action && id ? { action, id } : undefined;
  const hasMarking = !!marking;

  // Lets the effect call the latest goBack without depending on it, so a new function does not
  // restart the timer.
  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (hasMarking) return;
    // A link that starts the app draws the screen before the navigator is ready.
    const timer = setTimeout(() => leave());
    // Cancels the leaving if the screen goes away or valid params arrive first.
    return () => clearTimeout(timer);
  }, [hasMarking]);

  // Another action or id gives a new key, which discards the typed code and the walkthrough's
  // state along with the old visit.
  return marking ? <Visit key={`${action} ${id}`} marking={marking} /> : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  form: { paddingHorizontal: 16, paddingVertical: 28, gap: 28 },
  instruction: { textAlign: 'center', color: colors.mediumBlack },
});
