import { createHostSlot } from '@/platform/hostSlot';
import { links } from '@/platform/links';
import { APPLINK_URI_SCHEME, NATIVE_PREFIX } from '@/platform/settings';

import { getCurrentRoute, NavigationService } from './NavigationService';
import type { RouteParams } from './params';
import { readRawQuery } from './query';
import { isRouteName } from './tree';

const REFUSED_SCHEME = /^(javascript|data|file|content):/i;

function openScreen(link: string, extraParams: RouteParams) {
  const { app_screen: name, ...linkParams } = readRawQuery(link);
  if (!isRouteName(name)) return;
  const params: RouteParams = { ...linkParams, ...extraParams };
  const isOnTop = JSON.stringify(getCurrentRoute()) === JSON.stringify({ name, params });
  if (!isOnTop) NavigationService.push(name, params);
}

/** Hands an address from a reply to the system. Fails for one that would run code or show files. */
export async function openOutside(address: string) {
  // Browsers skip blanks and control characters when they read the scheme.
  if (REFUSED_SCHEME.test(address.replace(/[\0- ]/g, ''))) throw new Error('A refused address.');
  await links.openURL(address);
}

/** The navigator attaches its link handling here. */
export const ownLinks = createHostSlot<string>();

/** Opens an address of any scheme. The app's own never leave it: no browser would bring them back. */
export function openAddress(address?: string | null): void {
  if (!address) return;
  const isOwn = [NATIVE_PREFIX, APPLINK_URI_SCHEME].some((scheme) => address.startsWith(scheme));
  if (isOwn) ownLinks.send(address);
  else openOutside(address).catch(() => {});
}

/** Follows a link of the service's content: to a screen named by `app_screen`, or out of the app. */
export function openLink(
  link?: string | null,
  link_type?: string | null,
  extraParams: RouteParams = {},
): void {
  if (!link) return;
  if (link_type === 'INTERNAL') openScreen(link, extraParams);
  if (link_type === 'EXTERNAL') openOutside(link).catch(() => {});
}
