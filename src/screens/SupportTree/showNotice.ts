import { hideSnackbar, showSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';

const hide = () => store.dispatch(hideSnackbar());

/** The snackbar with which the support desk confirms something. */
export function showNotice(message: string, { actionText = 'Okay', hideAfterMs = 3000 } = {}) {
  store.dispatch(
    showSnackbar({
      message,
      position: 'bottom',
      bottom: 0,
      autoHide: true,
      actionText,
      actionHandler: hide,
    }),
  );
  setTimeout(hide, hideAfterMs);
}
