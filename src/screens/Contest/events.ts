/*
 * Puts a contest's type into the wording that events use, undefined for an unlisted type, and
 * passes contest events to the tracker.
 */
import { type TrackEvent, trackEvent } from '@/analytics/AnalyticsTracker';

const CONTEST_TYPES = new Map<unknown, string>([
  ['SLABS', 'Slab based'],
  ['LEADERBOARD', 'Leaderboard based'],
  ['MULTIPLIER', 'Multiplier based'],
]);

/** How events name a `contest_type`. */
export const typeLabelOf = (type: unknown) => CONTEST_TYPES.get(type);

export const trackContestEvent: TrackEvent = (name, payload = {}) => trackEvent(name, payload);
