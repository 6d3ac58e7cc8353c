import { ROOT_SUPPORT_LIST, selectDissatReasons } from '@/store/slices/support';
import { store } from '@/store/store';

import { loadHelpList } from '../SupportList/helpList';

let isAsking = false;

/** After a link the root list has not brought the reasons yet. Many bars ask for them once. */
export async function ensureReasons() {
  if (isAsking || selectDissatReasons(store.getState()).length > 0) return;
  isAsking = true;
  await loadHelpList(ROOT_SUPPORT_LIST).catch(() => {});
  isAsking = false;
}
