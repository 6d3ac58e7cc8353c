import { loadSummaryOrThrow, loadWalletOrThrow } from '@/effects/walletSummary';
import { writeDay } from '@/i18n/dates';
import { selectWalletFilter, selectWalletSummary } from '@/store/slices/wallet';
import { store } from '@/store/store';

export type DateRange = { from?: string; to?: string };

/** The bounds as days of the phone's calendar. */
export const daysOf = ({ from, to }: DateRange) => ({ from: writeDay(from), to: writeDay(to) });

function currentDays() {
  const { fromDate, toDate } = selectWalletFilter(store.getState());
  return daysOf({ from: fromDate, to: toDate });
}

const hasPeriod = () => Object.values(currentDays()).every(Boolean);

/** The current filter's days. After a link there are none yet: then the wallet is loaded first. */
export async function currentPeriod() {
  if (!hasPeriod()) await loadWalletOrThrow();
  return currentDays();
}

export const hasSummary = () => hasPeriod() && !!selectWalletSummary(store.getState());

/** The dates can be there while their summary has failed: then they stay. */
export const currentSummary = () =>
  hasPeriod() ? loadSummaryOrThrow(selectWalletFilter(store.getState())) : loadWalletOrThrow();

/** A day that the first month lacks rolls over: from 31 May they reach back to early March. */
export function lastThreeMonths(today = new Date()) {
  const from = new Date(today.getFullYear(), today.getMonth() - 3, today.getDate());
  return { from: writeDay(from), to: writeDay(today) };
}
