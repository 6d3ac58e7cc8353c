import { appState } from '../appState';
import { systemAlert } from './system';
import type { AlertButton, AlertOptions, AlertRequest } from './types';

/** A double tap on one alert's button must not fall on the next alert's. */
const PAUSE_MS = 500;

/** In the order in which they were asked for: the first is open, or comes next. */
let turns: AlertRequest[] = [];
let shown: AlertRequest | undefined;

function showFirst() {
  const [first] = turns;
  // Android drops an alert that is asked for in the background.
  if (!first || appState.current() !== 'active') return;

  const endWith = (action?: () => void) => () => {
    if (shown !== alert) return;
    shown = undefined;
    turns.shift();
    if (turns.length > 0) setTimeout(showFirst, PAUSE_MS);
    action?.();
  };
  const alert: AlertRequest = {
    ...first,
    buttons: first.buttons.map((button) => ({ ...button, onPress: endWith(button.onPress) })),
    onDismiss: endWith(first.onDismiss),
  };
  shown = alert;
  systemAlert.show(alert);
}

// The open one, too: it may have been dropped while the app was on its way to the background.
appState.subscribe(showFirst);

/**
 * At most three buttons, "OK" without any. Alerts take turns: one that comes while another is open
 * waits for its end. The same text waits once.
 */
export function showAlert(
  title = '',
  message?: string,
  buttons: AlertButton[] = [],
  options?: AlertOptions,
) {
  if (turns.some((one) => one.title === title && one.message === message)) return;
  turns.push({
    title,
    message,
    buttons: buttons.length > 0 ? buttons.slice(0, 3) : [{ text: 'OK' }],
    ...options,
  });
  if (turns.length === 1) showFirst();
}

/** After a log-out: what waits was for her, and the next alert takes the place of an open one. */
export function forgetAlerts() {
  turns = [];
  shown = undefined;
}
