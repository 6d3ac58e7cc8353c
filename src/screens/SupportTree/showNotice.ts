import { hideSnackbar, selectSnackbar, showSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';

type Options = {
  actionText?: string;
  /** Follows a press on the action, which also closes the snackbar. */
  onAction?: () => void;
  /** False for one that may stay longer than others do. */
  autoHide?: boolean;
  hideAfterMs?: number;
};

/** The snackbar of the support desk. */
export function showNotice(message: string, options: Options = {}) {
  const { actionText = 'Okay', onAction, autoHide = true, hideAfterMs = 3000 } = options;

  // By then, somebody else's message may be there.
  function hide() {
    if (selectSnackbar(store.getState()).message === message) store.dispatch(hideSnackbar());
  }

  store.dispatch(
    showSnackbar({
      message,
      position: 'bottom',
      bottom: 0,
      autoHide,
      actionText,
      actionHandler() {
        hide();
        onAction?.();
      },
    }),
  );
  setTimeout(hide, hideAfterMs);
}
