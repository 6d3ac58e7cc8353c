import { showSnackbarFor } from '@/behaviour/showSnackbarFor';
import { hideSnackbar } from '@/store/slices/snackbar';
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

  showSnackbarFor(hideAfterMs, {
    message,
    position: 'bottom',
    bottom: 0,
    autoHide,
    actionText,
    actionHandler() {
      store.dispatch(hideSnackbar());
      onAction?.();
    },
  });
}
