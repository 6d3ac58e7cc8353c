import { recordOf } from '@/api/outcome';
import { getAllWalletMetaData, getWalletSummary } from '@/api/wallet';
import { changesSoFar, lastChangeOf } from '@/store/changes';
import {
  selectWallet,
  selectWalletFilter,
  setCurrentFilter,
  setWalletMetaData,
  setWalletSummary,
} from '@/store/slices/wallet';
import { store } from '@/store/store';

type Options = {
  /** Returns to the service's default period. */
  isVisit?: boolean;
};

let lastAsked = 0;
let lastStored = 0;

const CUSTOM = 'custom';

const currentFilter = () => selectWalletFilter(store.getState());

/** The periods on offer, with the dates of today. */
async function loadPeriods({ isVisit }: Options) {
  const former = currentFilter();
  const metaData = recordOf(await getAllWalletMetaData());
  const { currentFilter: present, filters } = selectWallet(store.getState());
  store.dispatch(setWalletMetaData(metaData));

  const isChosenMeanwhile = present !== former;
  const { key, fromDate, toDate } = present;
  if ((isVisit && !isChosenMeanwhile) || !fromDate) return;
  const isNamed = key !== CUSTOM && filters.some((filter) => filter.key === key);
  store.dispatch(isNamed ? setCurrentFilter(key) : setCurrentFilter(CUSTOM, { fromDate, toDate }));
}

/** Brings the current period's figures into the store, and hands them back. */
export async function loadWallet({ isVisit }: Options = {}) {
  const { summaryOf } = selectWallet(store.getState());
  const isNewDay = lastChangeOf(['day']) > (summaryOf?.askedAt ?? 0);
  if (isVisit || isNewDay || !currentFilter().fromDate) await loadPeriods({ isVisit });

  const question = ++lastAsked;
  const { fromDate, toDate } = currentFilter();
  const askedAt = changesSoFar();
  const summary = recordOf(await getWalletSummary({ from: fromDate, to: toDate }));
  // A late reply must not put an older balance over a newer one.
  if (question > lastStored) {
    lastStored = question;
    store.dispatch(setWalletSummary(summary, { fromDate, toDate, askedAt }));
  }
  return summary;
}
