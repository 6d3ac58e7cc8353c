/*
 * Records events, charged ones with their items, and login profiles in the local outbox; push
 * tokens and own messages have no effect.
 */
import { recordInOutbox } from '../localService';
import type { Engagement } from './types';

export const engagement: Engagement = {
  recordEvent: (name, payload) => recordInOutbox('event', { name, payload }),
  recordChargedEvent: (name, payload, items) =>
    recordInOutbox('event', { name, payload, charged: { items } }),
  onUserLogin: (profile) => recordInOutbox('telemetry', { service: 'engagement', profile }),
  // The stand-in sends no messages.
  setPushToken: () => {},
  showOwnMessage: () => {},
};
