import type { PersistConfig, Storage } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { getText, removeData, setText, USER_TOKEN } from '@/platform/storage';

import type { RootState } from './rootReducer';

const KEY = 'root';

/** Stands in the stored session where the token would: the token itself lies apart, encrypted. */
const TOKEN_MARK = '<kept apart>';

/** The stored copy is JSON whose slices are JSON texts again. */
function swapToken(copy: string, swap: (token: unknown) => unknown): string {
  const slices = JSON.parse(copy);
  if (!slices.auth) return copy;
  const auth = JSON.parse(slices.auth);
  const swapped = { ...auth, userToken: swap(auth.userToken) };
  return JSON.stringify({ ...slices, auth: JSON.stringify(swapped) });
}

const storage: Storage = {
  async getItem() {
    const copy = await getText(KEY);
    // Read last: the service may have refused it while a slow phone was reading the copy.
    const token = await getText(USER_TOKEN);
    try {
      return copy && swapToken(copy, (stored) => (stored === TOKEN_MARK ? token : stored));
    } catch {
      return null;
    }
  },
  setItem: (_key, copy: string) =>
    setText(
      KEY,
      swapToken(copy, (token) => (token ? TOKEN_MARK : null)),
    ),
  removeItem: () => removeData(KEY),
};

export const persistence: PersistConfig<RootState> = {
  key: KEY,
  storage,
  whitelist: ['auth', 'customer'],
  // A field that an older version's copy lacks keeps its initial value.
  stateReconciler: autoMergeLevel2,
  // A slow phone must not be taken for an empty one.
  timeout: 0,
};
