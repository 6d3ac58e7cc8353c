import type { EarlyRequest } from './types';

// The code is on the phone: nothing runs before it.
export const earlyRequest: EarlyRequest = { take: () => undefined };
