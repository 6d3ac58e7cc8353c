import { recordOf } from '@/api/outcome';
import type { WalletPeriod } from '@/api/records/wallet';
import { getAllWalletMetaData, getWalletSummary } from '@/api/wallet';
import { setWalletMetaData, setWalletSummary } from '@/store/slices/wallet';
import { store } from '@/store/store';

import { reportUnlessFromClient } from './session';

let lastAsked = 0;
let lastStored = 0;

export async function loadSummaryOrThrow({ fromDate, toDate }: WalletPeriod) {
  const question = ++lastAsked;
  const summary = recordOf(await getWalletSummary({ from: fromDate, to: toDate }));
  // A late reply must not put an older balance over a newer one.
  if (question > lastStored) {
    lastStored = question;
    store.dispatch(setWalletSummary(summary));
  }
  return summary;
}

/** `loadWallet` for a caller that must know why it failed. */
export async function loadWalletOrThrow() {
  const metaData = recordOf(await getAllWalletMetaData());
  store.dispatch(setWalletMetaData(metaData));
  return loadSummaryOrThrow(metaData.filters?.default ?? {});
}

const asNothing = (error: unknown) => void reportUnlessFromClient(error);

/** Brings a period's summary into the store and hands it back. Nothing when that failed. */
export const loadWalletSummary = (period: WalletPeriod) =>
  loadSummaryOrThrow(period).catch(asNothing);

/** The metadata, whose default period becomes the current filter, and then that period's summary. */
export const loadWallet = () => loadWalletOrThrow().catch(asNothing);
