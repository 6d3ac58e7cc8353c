import type { CompletedOrder } from '@/api/checkout';
import { advertising } from '@/platform/advertising';
import { crashLog, crashReporter } from '@/platform/crash';
import { engagement } from '@/platform/engagement';
import { usageAnalytics } from '@/platform/usageAnalytics';

import { reportError } from './crashReports';
import { ORDER_FLOW_EVENTS } from './eventGroups';

type FollowUp = (name: string, payload?: object) => unknown;

/** A service that fails stops neither the others nor the leader. */
export function guarded(send: () => void) {
  try {
    send();
  } catch (error) {
    reportError(error);
  }
}

function normalise(name: string) {
  const joined = name.replace(/[ -]/g, '_');
  return joined.trim() || joined;
}

function trackFbGoogleEvents(name: string, payload?: object, followUp?: FollowUp) {
  if (!name) return;
  usageAnalytics.logEvent(normalise(name));
  advertising.logEvent(normalise(name), {});
  followUp?.(name, payload);
}

/** Tells every service of one event. `followUp` runs once both counting services have taken it. */
export function fanOut(name: string, payload?: object, followUp?: FollowUp) {
  const isCharged = name === ORDER_FLOW_EVENTS.ORDER_COMPLETE;
  const order: CompletedOrder['eventPayload'] = payload;

  guarded(() =>
    isCharged
      ? engagement.recordChargedEvent(name, payload, order?.cart_items)
      : engagement.recordEvent(name, payload),
  );
  guarded(() => trackFbGoogleEvents(name, payload, followUp));
  if (isCharged) return;
  guarded(() => crashReporter.leaveBreadcrumb(name, payload));
  guarded(() => crashLog.log(name));
}
