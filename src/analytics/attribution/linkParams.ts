import { links } from '@/platform/links';
import { APPLINK_URI_SCHEME } from '@/platform/settings';
import type { LinkParams } from '@/store/slices/deepLink';

const PAIR = /([^?=&]+)(?:=([^&]*))?/g;

/** The pairs of a link or a referrer, exactly as written. A key without "=" has no value. */
export const generateLinkParams = (text?: string) => ({
  getAll: (): LinkParams | undefined =>
    text
      ? Object.fromEntries([...text.matchAll(PAIR)].map(([, key, value]) => [key, value]))
      : undefined,
});

/** A link that went through a store or a messenger is encoded twice. Throws on a stray "%". */
export const decodeTwice = (text: string) => decodeURIComponent(decodeURIComponent(text));

/** A link that can't be decoded stays as it came, and has no pairs. */
export function readLink(link: string) {
  let address = link;
  let pairs: LinkParams | undefined;
  try {
    address = decodeTwice(link);
    pairs = generateLinkParams(address).getAll();
  } catch {
    // Its path may be whole all the same.
  }
  const [, path = ''] = /^https:\/\/[^/]+\/([^?#]*)/.exec(address) ?? [];
  return { address, pairs, path };
}

/** The address that launched the app, without the scheme that the system wraps it in. */
export async function getLaunchLink() {
  const link = await links.getInitialURL();
  return link?.startsWith(APPLINK_URI_SCHEME) ? link.slice(APPLINK_URI_SCHEME.length) : link;
}
