/*
 * Holds the typed account, checks it and submits it. Each field writes to one shared form and
 * clears the messages, and typing the IFSC also starts a branch lookup. A press on the button
 * first looks for gaps; then a bank account goes through `requestCode`, while a UPI address is
 * dispatched to the store at once. Errors that come back from the bank path land in the same
 * messages as the gaps.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isCreatingAccount } from '@/components/payout/accountCreation';
import { AccountLines } from '@/components/payout/AccountLines';
import { useNewAccount } from '@/components/payout/useNewAccount';
import { Button } from '@/components/ui/buttons/Button';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { createFundAccountBank } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import {
  bankAccountOf,
  type Field,
  type Form,
  gapsIn,
  hasAny,
  keptOf,
  type Messages,
  messagesIn,
  TEXTS,
} from './form';
import { FormField } from './FormField';
import { IFSC_LENGTH, useIfscLookup } from './useIfscLookup';

/**
 * The fields a bank account needs before the button takes its active colour; `again` is the
 * repeated account number.
 */
const BANK_FIELDS: Field[] = ['account_number', 'again', 'ifsc', 'name'];

export function Content({ isUpi, start }: { isUpi: boolean; start: Form }) {
  const t = useT();
  const dispatch = useDispatch();
  const { isFocused } = useAppNavigation();
  const [form, setForm] = useState(start);
  const [messages, setMessages] = useState<Messages>({});
  const ifsc = useIfscLookup();
  // Only colours the button. It stays pressable while fields are empty, so that a press can show
  // what is missing.
  const isFilled = isUpi ? !!form.upi_address : BANK_FIELDS.every((name) => form[name]);

  // Replaces all messages and tells whether there are any, so `proceed` can show the gaps and stop
  // in one condition. An empty result clears the old messages.
  function show(next: Messages) {
    setMessages(next);
    return hasAny(next);
  }
  const { requestCode, isCreating } = useNewAccount((errors) => show(messagesIn(errors)));

  // Binds one form entry to its input: the value, its message and the change handler, ready to
  // spread into `FormField`.
  const field = (name: Field) => ({
    value: form[name],
    message: messages[name],
    // An edit clears the messages of all fields, not just this one, since a message may depend on
    // two fields, as with a repeated number. The form is updated from its latest state, so quick
    // edits to different fields don't overwrite each other.
    onChange(text: string) {
      setMessages({});
      setForm((now) => ({ ...now, [name]: keptOf(name, text) }));
      // The lookup gets the text as typed, while the form keeps what `keptOf` returns. It isn't
      // awaited, so typing goes on meanwhile.
      if (name === 'ifsc') void ifsc.lookUp(text);
    },
  });

  function proceed() {
    // The order matters: `show` comes last because it changes the messages, so a press during a
    // running creation or on an unfocused screen leaves them as they are. `isCreatingAccount` is
    // asked at the moment of the press, whereas `isCreating` is the value from the last render.
    if (isCreatingAccount() || !isFocused() || show(gapsIn(form, isUpi))) return;
    if (!isUpi) return requestCode(bankAccountOf(form));
    // Reached only for UPI, as the bank path has returned above.
    dispatch(createFundAccountBank({ account_type: 'vpa', upi_address: form.upi_address }));
  }

  // Shown at the end of the IFSC field once a lookup has failed; while one runs, the spinner takes
  // its place. Without a failure this is `false`, which renders nothing.
  const ifscNote = ifsc.hasFailed && (
    <Typography role="alert" variant="caption_2" style={styles.invalid}>
      {t(`${TEXTS}/enterAValidIFSC`)}
    </Typography>
  );

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {isUpi ? (
          <FormField
            {...field('upi_address')}
            label="UPI id"
            placeholder={t(`${TEXTS}/enterUPI`)}
            autoCapitalize="none"
          />
        ) : (
          <>
            <FormField
              {...field('account_number')}
              password
              label={t(`${TEXTS}/accNo`)}
              placeholder={t(`${TEXTS}/enterAccNo`)}
              keyboardType="number-pad"
            />
            <FormField
              {...field('again')}
              label={t(`${TEXTS}/cnfmAccNo`)}
              keyboardType="number-pad"
            />
            <FormField
              {...field('ifsc')}
              label="IFSC"
              maxLength={IFSC_LENGTH}
              autoCapitalize="characters"
              atEnd={ifsc.isRunning ? <Spinner size="small" /> : ifscNote}
            />
            {!!ifsc.branch?.BANK && (
              <View style={styles.branch}>
                <AccountLines first={ifsc.branch.BANK} second={ifsc.branch.BRANCH} />
              </View>
            )}
            <FormField
              {...field('name')}
              label={t(`${TEXTS}/accHolderName`)}
              autoCapitalize="words"
            />
          </>
        )}
      </ScrollView>
      <Button
        btnText={t(`${TEXTS}/goAhead`)}
        disabled={isCreating}
        isSubmitting={isCreating}
        buttonColor={isFilled ? colors.primary : colors.silver}
        buttonWidth="100%"
        borderRadius={10}
        containerStyle={styles.proceed}
        onPress={proceed}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 10, padding: 16 },
  invalid: { color: colors.errorRed },
  branch: { padding: 10, borderRadius: 8, backgroundColor: colors.darkBackground },
  proceed: { padding: 16, paddingTop: 8 },
});
