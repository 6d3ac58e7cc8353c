/*
 * Shows an alert in the browser by sending it to the host slot.
 */
import { alertHost } from './host';
import type { SystemAlert } from './types';

export const systemAlert: SystemAlert = { show: alertHost.send };
