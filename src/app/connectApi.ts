import { reportError } from '@/analytics/crashReports';
import { handToClient } from '@/api/session';
import { showSnackbarFor } from '@/behaviour/showSnackbarFor';
import { beginWrite } from '@/store/changes';
import { selectUserToken, signOutUser } from '@/store/slices/auth';
import { hideSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';

const MESSAGE_SHOWN_MS = 4000;

/** Gives the HTTP client the session and the snackbar. Returns the way to take them back. */
export function connectApi() {
  let stopWaiting = () => {};

  function showMessage(message: string, bottom?: number) {
    stopWaiting();
    stopWaiting = showSnackbarFor(MESSAGE_SHOWN_MS, {
      message,
      bottom,
      position: 'bottom',
      autoHide: false,
      actionText: 'Okay',
      actionHandler: () => store.dispatch(hideSnackbar()),
    });
  }

  handToClient({
    storedToken: () => selectUserToken(store.getState()),
    showMessage,
    signOut: () => store.dispatch(signOutUser()),
    reportError,
    beginWrite,
  });

  return () => {
    handToClient(undefined);
    stopWaiting();
  };
}
