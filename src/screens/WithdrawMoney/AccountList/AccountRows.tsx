/*
 * Lists the accounts and carries out what is chosen on them. Choosing and editing lead straight to
 * another screen, while a deletion passes through the question in ConfirmDelete and a request for
 * a code before VerifyAccount opens. The steps of a deletion share selectedItem, which askToDelete
 * sets before the question appears.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FundAccount, WithdrawalMode } from '@/api/records/wallet';
import { getWalletOtp } from '@/api/wallet';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { isUpi } from '@/components/payout/accounts';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { AccountRow } from './AccountRow';
import { ConfirmDelete } from './ConfirmDelete';
import { FAB_REACH } from './Fab';

type Props = { accounts: FundAccount[]; from: WithdrawalMode };

export function AccountRows({ accounts, from }: Props) {
  const t = useT();
  // choose asks isFocused before it pushes, so a press that arrives once another screen has the
  // focus adds no second one.
  const { navigate, push, isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const [isAsking, setIsAsking] = useState(false);
  // Kept after the question closes, because the running request still marks its row by it.
  const [selectedItem, setSelectedItem] = useState<FundAccount>({});

  // A new screen: one that is still open would pay to its former account.
  const choose = (item: FundAccount) => isFocused() && push('WithdrawFromAcc', { item, from });

  function askToDelete(item: FundAccount) {
    // Another selection during a request would move the spinner to a row whose code isn't being
    // asked for.
    if (isBusy) return;
    setSelectedItem(item);
    setIsAsking(true);
  }

  async function requestCode(item: FundAccount) {
    const isSent = await ifAccepted(
      getWalletOtp({
        type: 'delete',
        isDebug: false,
        account_number: item.account_number || undefined,
        upi_address: item.upi_address || undefined,
      }),
    );
    // The user may have left during the request, and VerifyAccount would then open over another
    // screen.
    if (isSent && isFocused()) navigate('VerifyAccount', { item, type: 'delete' });
  }

  return (
    <View style={accounts.length > 0 && styles.rows}>
      {accounts.map((account, index) => (
        <AccountRow
          key={account.id ?? index}
          account={account}
          isBusy={isBusy && account === selectedItem}
          onChoose={() => choose(account)}
          onEdit={() =>
            navigate('AddBankDetails', {
              account_type: account.account_type,
              edit: true,
              data: account,
            })
          }
          onDelete={() => askToDelete(account)}
        />
      ))}
      <ConfirmDelete
        visible={isAsking}
        message={t(`savlo/wantToDeleteAcc/${isUpi(selectedItem) ? 'upi' : 'bank'}`)}
        onClose={() => setIsAsking(false)}
        onConfirm={() => void run(() => requestCode(selectedItem))}
      />
    </View>
  );
}

/**
 * An empty list goes without this style, as there is no last row to scroll clear of the button.
 */
const styles = StyleSheet.create({ rows: { gap: 12, paddingBottom: FAB_REACH } });
