import { writeDay } from '@/i18n/dates';
import { useAppSelector } from '@/store/hooks';
import { selectWalletFilter } from '@/store/slices/wallet';

/** The applied period, as days of the phone's calendar. Both are empty until the wallet has loaded. */
export function usePeriod() {
  const { fromDate, toDate } = useAppSelector(selectWalletFilter);
  return { from: writeDay(fromDate), to: writeDay(toDate) };
}
