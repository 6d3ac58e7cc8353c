import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

import { plainParameters } from '../plainParameters';
import type { UsageAnalytics } from './types';

export const usageAnalytics: UsageAnalytics = {
  logEvent: (name, parameters) => logEvent(getAnalytics(), name, plainParameters(parameters)),
};
