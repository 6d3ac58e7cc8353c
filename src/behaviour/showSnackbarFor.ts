import {
  hideSnackbar,
  selectSnackbar,
  showSnackbar,
  type SnackbarOptions,
} from '@/store/slices/snackbar';
import { store } from '@/store/store';

/** Ends that message after its time, and no other that shows by then. Returns a way to stop waiting. */
export function showSnackbarFor(ms: number, options: SnackbarOptions) {
  store.dispatch(showSnackbar(options));
  const shown = selectSnackbar(store.getState());
  const timer = setTimeout(() => {
    if (selectSnackbar(store.getState()) === shown) store.dispatch(hideSnackbar());
  }, ms);
  return () => clearTimeout(timer);
}
