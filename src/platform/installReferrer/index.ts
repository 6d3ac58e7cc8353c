/*
 * Asks for the referrer, then the install time; if either fails, the whole call fails.
 */
import { getInstallationTimeAsync, getInstallReferrerAsync } from 'expo-application';

import { referrerDetails } from './details';
import type { GetRefererData } from './types';

export const getRefererData: GetRefererData = async () =>
  referrerDetails(await getInstallReferrerAsync(), (await getInstallationTimeAsync()).getTime());
