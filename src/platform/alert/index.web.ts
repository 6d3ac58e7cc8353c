/*
 * Sends every alert to the host slot at once, with three buttons at most and "OK" where none is
 * given.
 */
import { alertHost } from './host';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message, buttons, options) =>
  alertHost.send({
    title,
    message,
    buttons: buttons?.length ? buttons.slice(0, 3) : [{ text: 'OK' }],
    ...options,
  });
