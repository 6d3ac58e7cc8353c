import {
  hideSnackbar,
  selectSnackbar,
  showSnackbar,
  type SnackbarOptions,
} from '@/store/slices/snackbar';
import { store } from '@/store/store';

/** Hides the message after its time, unless another has taken its place. Returns the way to stop waiting. */
export function showSnackbarFor(ms: number, options: SnackbarOptions) {
  store.dispatch(showSnackbar(options));
  const shown = selectSnackbar(store.getState());
  const timer = setTimeout(() => {
    if (selectSnackbar(store.getState()) === shown) store.dispatch(hideSnackbar());
  }, ms);
  return () => clearTimeout(timer);
}
