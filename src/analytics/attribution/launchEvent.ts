/*
 * Works out how the app was opened and sends one launch event with the campaign behind it. A
 * launch by link reads the link's pairs and may fetch a campaign by hash; a launch without one
 * reads the install referrer. Both give the same kind of record, from which the payload is made.
 */
import { getApplinkData } from '@/api/startUp';
import { getRefererData } from '@/platform/installReferrer';
import { APPLINK_PREFIX } from '@/platform/settings';

import { trackEvent } from '../AnalyticsTracker';
import { OTHER_EVENTS } from '../eventGroups';
import { generateLinkParams, getLaunchLink, readLink } from './linkParams';

const HASH_LENGTH = 12;

type Launch = { pairs?: { utm_source?: string }; url: string | null; isFromAppLink: boolean };

async function campaignOf(hash: string) {
  try {
    return (await getApplinkData(hash))?.data.data?.utm;
  } catch {
    return undefined;
  }
}

async function launchByLink(link: string): Promise<Launch> {
  const { address, pairs, path } = readLink(link);
  const isFromAppLink = link.startsWith(APPLINK_PREFIX) && path.length === HASH_LENGTH;
  // A link that names its own utm_source needs no request.
  const utm = isFromAppLink && !pairs?.utm_source ? await campaignOf(path) : undefined;
  return { pairs: { ...pairs, ...utm }, url: address, isFromAppLink };
}

async function launchByIcon(): Promise<Launch> {
  const referrer = (await getRefererData().catch(() => undefined))?.installReferrer ?? '';
  const pairs = generateLinkParams(referrer).getAll();
  return { pairs, url: null, isFromAppLink: referrer.includes('hash') };
}

let hasReported = false;

/** Reports the launch with its campaign, once in a process. Never fails. */
export async function logAppLaunchCustom() {
  try {
    const link = await getLaunchLink();
    const { pairs, url, isFromAppLink } = await (link ? launchByLink(link) : launchByIcon());
    // Checked after the waiting and set with no await between, so overlapping calls can't both
    // pass. Set any earlier, a failed lookup would use up the only report.
    if (hasReported) return;
    hasReported = true;
    const source = isFromAppLink ? { utm_source: pairs?.utm_source || 'applinks' } : {};
    trackEvent(OTHER_EVENTS.APP_LAUNCHED_CUSTOM, { ...pairs, url, ...source });
  } catch {
    // The system didn't tell how the app was launched, so there is nothing to report.
  }
}
