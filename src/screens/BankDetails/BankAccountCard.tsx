/*
 * Shows the leader's bank account from the store, or an invitation to add one when none is saved.
 * Both cards lead to the same form: the saved one passes its account along for editing, and the
 * invitation opens the form without parameters.
 */
import { StyleSheet, View } from 'react-native';

import type { LeaderBankAccount } from '@/api/records/leader';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { isSmallScreen } from '@/theme/metrics';

import { BankDetailsTexts } from './hindi';

/**
 * Masks the number but keeps its length: '123456789' gives '6789', padded back to nine characters
 * as 'XXXXX6789'. A number of four digits or fewer has nothing to pad and is shown whole, and a
 * missing one gives an empty text.
 */
function lastFourOf(accountNumber: LeaderBankAccount['account_number']) {
  const text = String(accountNumber ?? '');
  return text.slice(-4).padStart(text.length, 'X');
}

function SavedAccount({ account }: { account: LeaderBankAccount }) {
  const { navigate } = useAppNavigation();
  // The list always has these three entries in this order, which is why the index will do as a
  // key. A missing code leaves just its label, not the word "undefined".
  const lines = [
    account.account_holder_name,
    `IFSC CODE: ${account.ifsc_code ?? ''}`,
    account.bank_name,
  ];

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon name="bank" color={colors.primary} />
        <Typography variant="subtitle_16" style={styles.wide}>
          {lastFourOf(account.account_number)}
        </Typography>
        <TextButton
          label="Edit"
          style={styles.edit}
          onPress={() => navigate('BankDetailsForm', { mode: 'edit', bank_details: account })}
        />
      </View>
      {lines.map((line, index) => (
        <Typography key={index} variant="body_text_3" style={styles.line}>
          {line}
        </Typography>
      ))}
    </View>
  );
}

/**
 * The whole card takes the press here, unlike the saved one, where just "Edit" does.
 */
function AddAccount() {
  const { navigate } = useAppNavigation();
  return (
    <Touchable onPress={() => navigate('BankDetailsForm')} style={[styles.card, styles.row]}>
      <Icon name="bank" color={colors.primary} />
      <View style={styles.wide}>
        <Typography variant="subtitle_16">{BankDetailsTexts.addAccount}</Typography>
        <Typography variant="body_text_3" style={styles.invitation}>
          {BankDetailsTexts.addAccountForPayments}
        </Typography>
      </View>
      <ChevronRightIcon />
    </Touchable>
  );
}

/** Its texts are the same in either language. */
export function BankAccountCard() {
  // Either the code or the number is enough to count as saved. A record with neither, such as one
  // with just a holder's name, still gets the invitation.
  const account = useAppSelector(selectUser).bank_details;
  return account?.ifsc_code || account?.account_number ? (
    <SavedAccount account={account} />
  ) : (
    <AddAccount />
  );
}

/**
 * The negative margin of `edit` lets the button spread into the padding around it, so its size
 * doesn't stretch the row. The invitation text is kept a little narrower on small screens.
 */
const styles = StyleSheet.create({
  card: {
    margin: 16,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 1px 3px ${colors.shadow}`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  edit: { margin: -10 },
  line: { marginTop: 4, marginLeft: 36, color: colors.lightBlack },
  invitation: { width: isSmallScreen ? '90%' : '100%', color: colors.lightBlack },
});
