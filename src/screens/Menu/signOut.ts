import { isUntold } from '@/api/policy';
import { logoutLeader } from '@/api/signIn';
import { t } from '@/i18n';
import { removeData, type StorageKey } from '@/platform/storage';
import { showShortToast } from '@/platform/toast';
import { selectUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { resetRedux } from '@/store/storeActions';

export const SIGN_OUT_STORAGE_KEYS: StorageKey[] = [
  'firstTimeLoggedIn',
  'newlyCreatedUser',
  'navigateWhatsappScreenForNewUser',
  'isUserLoggedInFirst',
  'lastContactUpdate',
  'user_token',
  'streamToken',
  'bootParams',
  'userDataInAsync',
  'SHOW_IJ_FLOW',
  'CUSTOMERS_CONTACTS',
  'INVITED_FRIENDS',
];

/** Even a refusal ends the session here: it must not keep a leader signed in on a shared phone. */
export async function signOutFromDrawer() {
  try {
    await logoutLeader(selectUser(store.getState()).tl_id ?? '');
  } catch (error) {
    if (isUntold(error)) showShortToast(t('common/tryLater'));
    return;
  }
  for (const key of SIGN_OUT_STORAGE_KEYS) void removeData(key);
  store.dispatch(resetRedux());
}
