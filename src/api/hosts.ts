import { publicSiteBaseURL, servicePageHosts, staticPageBaseURL } from '@/platform/settings';

import { apiClient } from './http';

// Stricter than any address parser, so that none of them can find another host in what passes.
const ORIGIN = /^(https?):\/\/([a-z\d_.-]+)(:\d+)?(?:[/?#]|$)/;

function secureHostOf(address: string): string | undefined {
  const [, scheme, name, port = ''] = ORIGIN.exec(address.toLowerCase()) ?? [];
  if (scheme === 'https') return port === ':443' ? name : name + port;
  return name === 'localhost' || name === '127.0.0.1' ? name + port : undefined;
}

/** Whether the session token may go to that address: one of our own hosts, over https. */
export function isServiceHost(address: string): boolean {
  const host = secureHostOf(address);
  if (!host) return false;
  return (
    host === secureHostOf(apiClient.defaults.baseURL ?? '') ||
    servicePageHosts.some((listed) => listed.toLowerCase() === host)
  );
}

/** Whether the page is ours, and not a stranger's that a link leads to. */
export function isOwnPage(address: string): boolean {
  const host = secureHostOf(address);
  const sites = [publicSiteBaseURL, staticPageBaseURL].map(secureHostOf);
  return isServiceHost(address) || (host !== undefined && sites.includes(host));
}
