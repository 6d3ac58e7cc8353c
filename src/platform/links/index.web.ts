/*
 * Reads the launch link once, as the module loads, and gives that same link to every later
 * `getInitialURL`. Later links come from the local service's inbox.
 */
import { onInbox, recordInOutbox } from '../localService';
import { isLocalBuild } from '../settings';
import type { Links } from './types';

/** Takes the link out of the page's address, so that a reload doesn't open it again. */
function takeLaunchLink(): string | null {
  const page = new URL(window.location.href);
  const link = page.searchParams.get('link');
  if (link !== null) {
    page.searchParams.delete('link');
    window.history.replaceState(null, '', page);
  }
  return link;
}

const launchLink = takeLaunchLink();

export const links: Links = {
  getInitialURL: async () => launchLink,
  subscribe: (listener) => onInbox('link', ({ url }) => listener(url)),
  canOpenURL: async (url) => /^(https?|tel|mailto|sms|whatsapp):/i.test(url),
  async openURL(url) {
    // A local build only records the address and opens nothing.
    if (isLocalBuild) return recordInOutbox('link', { url });
    // Web addresses get a new tab. Others, such as `tel:`, stay in this one, so no empty tab is
    // left over.
    window.open(url, /^https?:/i.test(url) ? '_blank' : '_self', 'noopener');
  },
};
