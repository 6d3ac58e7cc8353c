import { call, put, race, select, take } from 'typed-redux-saga';

import {
  decodeTwice,
  generateLinkParams,
  getLaunchLink,
  readLink,
} from '@/analytics/attribution/linkParams';
import { reportInstallOnce } from '@/analytics/attribution/reports';
import { getApplinkData } from '@/api/startUp';
import { getRefererData } from '@/platform/installReferrer';
import { APPLINK_PREFIX, LEGACY_BRANCH_PREFIX } from '@/platform/settings';
import { readQuery } from '@/routes/query';
import {
  appLinkArrived,
  appLinkConfigured,
  type AppLinkHashResult,
  handleAppLink,
  type InstallReferrerInfo,
  type LinkParams,
  selectDeepLink,
  setHashResult,
  setReferer,
} from '@/store/slices/deepLink';

async function resolveAppLinkHash(hash: string) {
  const reply = await getApplinkData(hash);
  if (!reply) throw new Error('The app link could not be looked up.');
  return reply.data.data;
}

async function readInstallReferrer(): Promise<InstallReferrerInfo> {
  const details = await getRefererData();
  const referrerString = details.installReferrer;
  const pairs = generateLinkParams(decodeTwice(referrerString)).getAll() ?? {};
  const hashResult = pairs.hash && (await resolveAppLinkHash(pairs.hash).catch(() => undefined));
  return {
    ...details,
    installReferrer: Object.keys(pairs).length > 0 ? pairs : referrerString,
    ...(hashResult && { hashResult }),
    referrerString,
  };
}

/** Split before it is decoded, a link keeps the "&" of an address among its values. */
function readParams(href: string): LinkParams | undefined {
  const pairs = Object.entries(readQuery(href));
  try {
    // Some links are encoded twice.
    return Object.fromEntries(pairs.map((pair) => pair.map(decodeURIComponent)));
  } catch {
    return undefined;
  }
}

/** Nothing for a link that is no app link. */
async function resolveLink(href: string): Promise<AppLinkHashResult | undefined> {
  const { pairs, path } = readLink(href);
  const params = readParams(href);
  // Where "=" and "&" are encoded themselves, only the decoded link can be split.
  const searchParams = href.includes('app_screen') && !params?.app_screen ? pairs : params;
  const isAppLink = href.startsWith(APPLINK_PREFIX);
  if (!href.includes('app_screen')) {
    return isAppLink ? { ...(await resolveAppLinkHash(path)), href, searchParams } : undefined;
  }
  if (!isAppLink && !href.startsWith(LEGACY_BRANCH_PREFIX)) return undefined;
  return { href, searchParams, nav_params: searchParams, nav_screen: searchParams?.app_screen };
}

function* loadInstallReferrer() {
  if ((yield* select(selectDeepLink)).referer) return;
  try {
    yield* put(setReferer(yield* call(readInstallReferrer)));
  } catch {
    // Links work without the referrer.
  }
}

/** Resolves the link that arrived, or else the one that launched the app, and has it followed. */
export function* setAppLink(action?: { payload?: string }) {
  try {
    const link = action?.payload || (yield* call(getLaunchLink));
    const hashResult = link && (yield* call(resolveLink, link));
    if (hashResult) yield* put(setHashResult(hashResult));
    yield* put(appLinkConfigured());
    yield* call(reportInstallOnce);
    yield* put(handleAppLink({ forceNavigate: true }));
  } catch {
    // A link that can't be resolved leads nowhere; the HTTP client has told the leader.
  }
}

export function* configureApplinks() {
  yield* call(loadInstallReferrer);
  // Gives way to a link that arrives meanwhile: that one is newer.
  yield* race([call(setAppLink), take(appLinkArrived.type)]);
}
