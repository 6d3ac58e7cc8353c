/*
 * Reports referral actions under one analytics event, with the screen and medium that `WAYS` holds
 * for the given way telling them apart.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { REFER_EARN } from '@/analytics/eventGroups';

const WAYS = {
  mainPage: { screen: 'Refer Main page', medium: 'Whatsapp' },
  stepsPage: { screen: 'Refer Details page', medium: 'Whatsapp' },
  code: { screen: 'Refer Side Menu', medium: 'Signup code' },
  qr: { screen: 'Refer Side Menu', medium: 'QR Code' },
};

export const trackReferral = (way: keyof typeof WAYS) =>
  trackEvent(REFER_EARN.REFER_REFER_NOW, WAYS[way]);
