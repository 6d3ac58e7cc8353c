import type { Id, OpenRecord } from '@/api/reply';
import { engagement } from '@/platform/engagement';

import { trackFbGoogleBranchCustomEvents } from './advertisingEvents';
import { fanOut, guarded } from './fanOut';

export type TrackEvent = (name: string, payload?: object) => void;

/** Reports what the leader did to every service. Never throws, and waits for nothing. */
export const trackEvent: TrackEvent = (name, payload) =>
  fanOut(name, payload, trackFbGoogleBranchCustomEvents);

/** Reports to the engagement service alone. */
export const trackEventCT: TrackEvent = (name, payload) =>
  guarded(() => engagement.recordEvent(name, payload));

/** No service takes screen views at present. */
export function trackScreen(_screenName: string, _props?: object) {}

export function setUser(identity: Id | undefined, leader: OpenRecord = {}) {
  const { bank_details: _bankDetails, ...profile } = leader;
  const phone = profile.phone_number ?? '';
  const Phone = typeof phone === 'string' && phone.length === 10 ? `+91${phone}` : String(phone);
  guarded(() =>
    engagement.onUserLogin({ Name: profile.user_name, Identity: identity, Phone, ...profile }),
  );
}
