import { failureBody, failureStatus, needsNoMessage } from '@/api/failure';
import { hideSnackbar, showSnackbar, type SnackbarOptions } from '@/store/slices/snackbar';
import { store } from '@/store/store';

/** Says why a like or a comment failed, until the leader has read it. */
export function showRefusal(error: unknown, otherwise: string, place?: SnackbarOptions) {
  if (needsNoMessage(error) || failureStatus(error) === 401) return;
  // The wall's service spells the field so.
  const words = failureBody(error)?.messge;
  store.dispatch(
    showSnackbar({
      message: typeof words === 'string' && words ? words : otherwise,
      autoHide: false,
      actionText: 'Okay',
      actionHandler: () => store.dispatch(hideSnackbar()),
      ...place,
    }),
  );
}
