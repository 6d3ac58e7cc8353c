/*
 * Forwards a chosen set of the app's events to the advertising, analytics and attribution
 * services. A map from event text to handler decides who hears of what, and a name without an
 * entry is dropped quietly. Purchases and cancellations go on to sendAttributionEvent, which
 * builds and posts a larger body. The async entry point awaits the handler and swallows its
 * failure, thrown or rejected.
 */
import type { CompletedOrder } from '@/api/checkout';
import { advertising } from '@/platform/advertising';
import { usageAnalytics } from '@/platform/usageAnalytics';

import { AppLinkEvents, sendAttributionEvent } from './attribution/reports';
import {
  HOMEPAGE_LOADED,
  IJ_EVENTS,
  LOCATION_EVENTS,
  ORDER_FLOW_EVENTS,
  SIGNUP_FLOW_EVENTS,
} from './eventGroups';

/** Tells the advertising and analytics services alone, as "fb_…" and "google_…". */
export function trackMilestone(milestone: string) {
  advertising.logEvent(`fb_${milestone}`, {});
  usageAnalytics.logEvent(`google_${milestone}`);
}

function trackPurchase(order?: CompletedOrder['eventPayload']) {
  // An amount of 0 or none leaves the price out altogether. An amount of 249.5 is sent as 249,
  // because parseInt drops the fraction.
  const amount = order?.collectible_amount;
  const price = amount ? { price: parseInt(String(amount), 10) } : {};
  advertising.logEvent('fb_mobile_purchase', { fb_currency: 'INR', ...price });
  usageAnalytics.logEvent('purchase', order);
  // Returned so that the caller's await covers the posting; left floating, its failure would be an
  // unhandled rejection.
  return sendAttributionEvent(AppLinkEvents.charged, order);
}

function trackAddToCart(product?: object) {
  advertising.logEvent('fb_mobile_add_to_cart', { fb_currency: 'INR' });
  usageAnalytics.logEvent('add_to_cart', product);
}

const advertisingEvents = new Map<string, (payload?: object) => unknown>([
  [IJ_EVENTS.IJ_COMPLETED, () => trackMilestone('ij_completed')],
  [HOMEPAGE_LOADED, () => trackMilestone('homepage_loaded')],
  [LOCATION_EVENTS.SERVICEABLE_SIGNUP, () => trackMilestone('serviceable_signup')],
  [LOCATION_EVENTS.NOT_SERVICEABLE_SIGNUP, () => trackMilestone('not_serviceable_signup')],
  [LOCATION_EVENTS.SUBMITTED, () => trackMilestone('location_submitted')],
  [SIGNUP_FLOW_EVENTS.SUCCESSFULL_LOGIN, (payload) => usageAnalytics.logEvent('login', payload)],
  [ORDER_FLOW_EVENTS.ORDER_COMPLETE, trackPurchase],
  [
    ORDER_FLOW_EVENTS.ORDER_CANCELLED,
    (order) => sendAttributionEvent(AppLinkEvents.order_cancelled, order),
  ],
  [ORDER_FLOW_EVENTS.PRODUCT_ADDED, trackAddToCart],
]);

export async function trackFbGoogleBranchCustomEvents(name: string, payload?: object) {
  try {
    // An unknown name gives undefined, and awaiting that does nothing. The await must stay inside
    // the try, or a rejected handler would slip past the catch.
    await advertisingEvents.get(name)?.(payload);
  } catch {
    // A lost advertising event is not worth a crash report.
  }
}
