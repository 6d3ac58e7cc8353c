/*
 * Holds the one slot through which the browser's alert requests are sent.
 */
import { createHostSlot } from '../hostSlot';
import type { AlertRequest } from './types';

export const alertHost = createHostSlot<AlertRequest>();
