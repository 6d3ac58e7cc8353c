import { recordInOutbox } from '../localService';
import type { UsageAnalytics } from './types';

export const usageAnalytics: UsageAnalytics = {
  logEvent: (event, parameters) =>
    recordInOutbox('telemetry', { service: 'analytics', event, parameters }),
};
