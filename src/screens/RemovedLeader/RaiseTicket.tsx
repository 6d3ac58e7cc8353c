/*
 * Collects an optional reason and a required consent, then sends them to one of two endpoints,
 * chosen by a route param. An accepted request opens the success dialog, whose button goes back;
 * until then the form stays as filled in.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { undiscardMe, unSuspendMe } from '@/api/account';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { Button } from '@/components/ui/buttons/Button';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { TextBox } from '@/components/ui/forms/TextBox';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { SuccessModal } from '@/components/ui/modals/SuccessModal';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { RemovedLeaderTexts } from './hindi';

/** A suspended or a removed leader asks to be taken back. */
export function RaiseTicket() {
  const { goBack } = useAppNavigation();
  // The param may arrive as text such as 'true', so `isOn` reads it instead of a plain truth test,
  // for which 'false' would count as true as well.
  const isSuspended = isOn(useRouteParams<'RaiseTicket'>().isLeaderSuspended);
  const [reason, setReason] = useState('');
  // Consent alone enables Submit. The reason may stay empty and is sent as typed.
  const [consents, setConsents] = useState(false);
  const [isSent, setSent] = useState(false);

  async function submit() {
    const ask = isSuspended ? unSuspendMe : undiscardMe;
    // Once a request is accepted, a further press sends nothing. When one is not accepted,
    // `isSent` stays false, so the reason and the consent are kept and Submit can be pressed
    // again.
    if (!isSent && (await ifAccepted(ask({ reason })))) setSent(true);
  }

  return (
    <AboveKeyboard style={styles.page}>
      <ScreenHeader headertitle="Raise support ticket" />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <TextBox
          lines={8}
          aria-label={RemovedLeaderTexts.writeHere}
          placeholder={RemovedLeaderTexts.writeHere}
          value={reason}
          onChangeText={setReason}
        />
        <CheckRow
          label={RemovedLeaderTexts.consent}
          color={colors.black}
          checked={consents}
          onToggle={() => setConsents(!consents)}
        />
      </ScrollView>
      <Button
        btnText="Submit"
        buttonWidth="100%"
        borderRadius={10}
        disabled={!consents}
        containerStyle={styles.submit}
        onPress={submit}
      />
      <SuccessModal
        visible={isSent}
        message={RemovedLeaderTexts.weWillContactYou}
        onPress={goBack}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  form: { gap: 12, padding: 20 },
  submit: { padding: 20, paddingTop: 8 },
});
