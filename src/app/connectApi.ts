import { reportError } from '@/analytics/crashReports';
import { handToClient } from '@/api/session';
import { tellWritten } from '@/store/changes';
import { selectUserToken, signOutUser } from '@/store/slices/auth';
import { hideSnackbar, selectSnackbar, showSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';

const MESSAGE_SHOWN_MS = 4000;

const hide = () => store.dispatch(hideSnackbar());

/** Gives the HTTP client the session and the snackbar. Returns the way to take them back. */
export function connectApi() {
  const timers = new Set<ReturnType<typeof setTimeout>>();

  function showMessage(message: string, bottom?: number) {
    const action = { actionText: 'Okay', actionHandler: hide };
    store.dispatch(
      showSnackbar({ message, bottom, position: 'bottom', autoHide: false, ...action }),
    );
    const shown = selectSnackbar(store.getState());
    const timer = setTimeout(() => {
      timers.delete(timer);
      // A later message has its own time.
      if (selectSnackbar(store.getState()) === shown) hide();
    }, MESSAGE_SHOWN_MS);
    timers.add(timer);
  }

  handToClient({
    storedToken: () => selectUserToken(store.getState()),
    showMessage,
    signOut: () => store.dispatch(signOutUser()),
    reportError,
    tellWritten,
  });

  return () => {
    handToClient(undefined);
    timers.forEach((timer) => clearTimeout(timer));
  };
}
