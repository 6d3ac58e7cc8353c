import { recordInOutbox } from '../localService';
import { isLocalBuild } from '../settings';
import type { AppReview } from './types';

/** A browser has no app store. The phone page tells when its card was asked for. */
export const appReview: AppReview = {
  isAvailable: async () => isLocalBuild,
  request: async () => recordInOutbox('telemetry', { service: 'appReview', event: 'request' }),
};
