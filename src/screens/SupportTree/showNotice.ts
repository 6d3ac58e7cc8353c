import { hideSnackbar, showSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';

const hide = () => store.dispatch(hideSnackbar());

type Options = { actionText?: string; onAction?: () => void; hideAfterMs?: number };

/** The snackbar of the support desk. Its action also closes it. */
export function showNotice(message: string, options: Options = {}) {
  const { actionText = 'Okay', onAction, hideAfterMs = 3000 } = options;
  store.dispatch(
    showSnackbar({
      message,
      position: 'bottom',
      bottom: 0,
      autoHide: true,
      actionText,
      actionHandler() {
        hide();
        onAction?.();
      },
    }),
  );
  setTimeout(hide, hideAfterMs);
}
