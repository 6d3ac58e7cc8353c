import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { FundAccount, WithdrawalMode } from '@/api/records/wallet';
import { AccountLines } from '@/components/payout/AccountLines';
import { isUpi, modeOf, renderMaskedAccountNumber } from '@/components/payout/accounts';
import { ToAccountList } from '@/components/payout/ToAccountList';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { usePayoutAccounts } from '../usePayoutAccounts';
import { WithdrawalStatus } from '../WithdrawalStatus';
import { WithdrawBalanceHeader } from '../WithdrawBalanceHeader';
import { AmountEntry } from './AmountEntry';
import { type PayableAccount, useWithdrawal } from './useWithdrawal';

type Props = { account: PayableAccount; from: WithdrawalMode };

const isPayable = (item?: FundAccount | null): item is PayableAccount => item?.id != null;

function Payee({ account }: Pick<Props, 'account'>) {
  const { user_name, upi_address, account_number } = account;
  return isUpi(account) ? (
    <AccountLines
      bold="second"
      initialOf={upi_address ?? ''}
      first={upi_address}
      second={upi_address}
    />
  ) : (
    <AccountLines
      bold="second"
      first={user_name}
      second={renderMaskedAccountNumber(account_number)}
    />
  );
}

function Withdrawing(props: Props) {
  // What the leader saw on opening is what is paid, whatever parameters come later.
  const [{ account, from }] = useState(props);
  const { accounts, isLoaded, isLoading, hasFailed, reload } = usePayoutAccounts(from);
  const withdrawal = useWithdrawal(account, from);
  const isKnownKind = isUpi(account) || account.account_type === 'bank_account';

  return (
    <AboveKeyboard style={styles.screen}>
      <WithdrawBalanceHeader from={from} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {hasFailed && <FailedLoad onRetry={reload} />}
        {isLoaded && accounts.length > 0 && isKnownKind && (
          <View style={styles.card}>
            <Payee account={account} />
            <AmountEntry {...withdrawal} />
          </View>
        )}
      </ScrollView>
      <LoadingOverlay loading={isLoading} />
      <WithdrawalStatus from={from} />
    </AboveKeyboard>
  );
}

export function WithdrawFromAcc() {
  const params = useRouteParams<'WithdrawFromAcc'>();
  const item = unlessText(params.item);
  return isPayable(item) ? (
    <Withdrawing account={item} from={modeOf(params.from)} />
  ) : (
    <ToAccountList />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, padding: 16 },
  card: {
    gap: 16,
    padding: 16,
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.mercury,
  },
});
