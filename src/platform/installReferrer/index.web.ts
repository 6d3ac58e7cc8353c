import { getData, setData } from '../storage';
import { referrerDetails } from './details';
import type { GetRefererData, ReferrerDetails } from './types';

// The first visit is the install, and its `referrer` parameter what a store address would carry.
const pageReferrer = new URLSearchParams(window.location.search).get('referrer') ?? '';

export const getRefererData: GetRefererData = async () => {
  const firstVisit = await getData<ReferrerDetails>('installReferrer');
  if (firstVisit) return firstVisit;
  const details = referrerDetails(pageReferrer, Date.now());
  await setData('installReferrer', details);
  return details;
};
