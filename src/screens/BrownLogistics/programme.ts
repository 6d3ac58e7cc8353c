import { trackEvent } from '@/analytics/AnalyticsTracker';
import { trackAction } from '@/api/brownLogistics';

export const BrownLogisticsTabs = {
  ALL_REQUEST: 'allRequest',
  ACCEPTED_REQUEST: 'acceptedRequest',
} as const;

export type TabName = (typeof BrownLogisticsTabs)[keyof typeof BrownLogisticsTabs];

export const BROWN = '#78401B';
export const LIGHT_GREEN = '#E6F7EE';

/** The service hears of it too, so that it needn't open the notice again. */
export function reportNoticeClosed(event: string) {
  trackEvent(event, {});
  trackAction(event).catch(() => {});
}
