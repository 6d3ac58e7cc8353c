import { appToastHost } from './hosts';
import { systemToast } from './system';
import type { AppToast, ToastPlace, ToastType } from './types';

// Many texts come from the service, which may leave them out.
type ToastText = string | null | undefined;

export function showShortToast(text: ToastText, place?: ToastPlace): void {
  if (text) systemToast.show(text, 'short', place);
}

export function showLongToast(text: ToastText, place?: ToastPlace): void {
  if (text) systemToast.show(text, 'long', place);
}

/** The app's own toast. A new one takes the place of the one on view. */
export function showToast(
  type: ToastType,
  text?: ToastText,
  visibilityTime = 3000,
  position?: AppToast['position'] | '',
  clearance = 0,
): void {
  if (!text) return;
  appToastHost.send({
    type,
    text1: text,
    visibilityTime,
    position: position || 'bottom',
    clearance,
  });
}
