import { createHostSlot } from '../hostSlot';
import type { AppToast, SystemToastRequest } from './types';

export const appToastHost = createHostSlot<AppToast>();
export const systemToastHost = createHostSlot<SystemToastRequest>();
