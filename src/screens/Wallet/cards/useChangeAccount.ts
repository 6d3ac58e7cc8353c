import { bodyOf } from '@/api/outcome';
import type { WalletTransaction } from '@/api/records/wallet';
import { recordsIn } from '@/api/reply';
import { getFundAccounts } from '@/api/wallet';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectFundAccounts, selectFundAccountStatus } from '@/store/slices/wallet';

/** Opens the form with the account that a withdrawal went to, or empty when that can't be found. */
export function useChangeAccount({ account_number, upi_address }: WalletTransaction) {
  const { navigate, isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const held = useAppSelector(selectFundAccounts);
  const isLoaded = useAppSelector(selectFundAccountStatus) === STATE_STATUS.FETCHED;

  async function changeAccount() {
    const accounts = isLoaded
      ? held
      : await getFundAccounts()
          .then(bodyOf)
          .catch(() => []);
    if (!isFocused()) return;
    const data = recordsIn(accounts).find((account) =>
      account_number
        ? account.account_number === account_number
        : !!upi_address && account.upi_address === upi_address,
    );
    const account_type = account_number ? 'bank_account' : 'vpa';
    navigate('AddBankDetails', { edit: true, account_type, data });
  }

  return { changeAccount: () => void run(changeAccount), isBusy };
}
