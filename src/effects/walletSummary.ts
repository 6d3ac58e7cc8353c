import { recordOf } from '@/api/outcome';
import type { WalletPeriod, WalletSummary } from '@/api/records/wallet';
import { getAllWalletMetaData, getWalletSummary } from '@/api/wallet';
import { setWalletMetaData, setWalletSummary } from '@/store/slices/wallet';
import { store } from '@/store/store';

import { reportUnlessFromClient } from './session';

let lastAsked = 0;
let lastStored = 0;

/** Brings a period's summary into the store and hands it back. Nothing when that failed. */
export async function loadWalletSummary(period: WalletPeriod): Promise<WalletSummary | undefined> {
  const question = ++lastAsked;
  try {
    const summary = recordOf(await getWalletSummary({ from: period.fromDate, to: period.toDate }));
    // A late reply must not put an older balance over a newer one.
    if (question > lastStored) {
      lastStored = question;
      store.dispatch(setWalletSummary(summary));
    }
    return summary;
  } catch (error) {
    reportUnlessFromClient(error);
    return undefined;
  }
}

/** The metadata, whose default period becomes the current filter, and then that period's summary. */
export async function loadWallet(): Promise<WalletSummary | undefined> {
  try {
    const metaData = recordOf(await getAllWalletMetaData());
    store.dispatch(setWalletMetaData(metaData));
    return await loadWalletSummary(metaData.filters?.default ?? {});
  } catch (error) {
    reportUnlessFromClient(error);
    return undefined;
  }
}
