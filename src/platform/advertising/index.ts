/*
 * Records each advertising event and user id in the local outbox, as telemetry marked with the
 * service's name.
 */
import { recordInOutbox } from '../localService';
import type { Advertising } from './types';

export const advertising: Advertising = {
  logEvent: (event, parameters) =>
    recordInOutbox('telemetry', { service: 'advertising', event, parameters }),
  setUserId: (userId) => recordInOutbox('telemetry', { service: 'advertising', userId }),
};
