/*
 * Hands events and user ids to the Facebook SDK, passing an event's parameters through
 * plainParameters on the way.
 */
import { AppEventsLogger } from 'react-native-fbsdk-next';

import { plainParameters } from '../plainParameters';
import type { Advertising } from './types';

export const advertising: Advertising = {
  logEvent: (name, parameters) => AppEventsLogger.logEvent(name, plainParameters(parameters)),
  setUserId: (id) => AppEventsLogger.setUserID(id),
};
