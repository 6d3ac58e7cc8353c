import { logoutLeader } from '@/api/signIn';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { removeData, type StorageKey } from '@/platform/storage';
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
    return tellIfUntold(error);
  }
  for (const key of SIGN_OUT_STORAGE_KEYS) void removeData(key);
  store.dispatch(resetRedux());
}
