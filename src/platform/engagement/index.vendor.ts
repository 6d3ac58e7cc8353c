/*
 * Passes events, logins, the push token and the service's own messages on to CleverTap. Event and
 * login payloads go through `copyOf` first, so the library changes only the copy; the token and a
 * message's data go as they are.
 */
import CleverTap from 'clevertap-react-native';

import type { Engagement } from './types';

const DEEPEST = 6;

/** The library rewrites dates inside what it is handed, and that is often the store's own record. */
function copyOf(value: unknown, depth = 0): unknown {
  if (value instanceof Error) return value.message;
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  // This also ends a payload that refers to itself. Plain values pass even at depth 6; an object
  // or array there becomes undefined.
  if (depth === DEEPEST) return undefined;
  if (Array.isArray(value)) return value.map((entry) => copyOf(entry, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [name, copyOf(entry, depth + 1)]),
  );
}

export const engagement: Engagement = {
  recordEvent: (name, properties = {}) => CleverTap.recordEvent(name, copyOf(properties)),
  recordChargedEvent: (_name, details = {}, items = []) =>
    CleverTap.recordChargedEvent(copyOf(details), copyOf(items)),
  onUserLogin: (profile) => CleverTap.onUserLogin(copyOf(profile)),
  setPushToken: (token) => CleverTap.setFCMPushToken(token),
  showOwnMessage(data) {
    if ('wzrk_pn' in data) CleverTap.createNotification(data);
  },
};
