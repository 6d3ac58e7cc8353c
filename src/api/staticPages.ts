import { staticPageBaseURL } from '@/platform/settings';

/** The address of one of the service's own pages ("/terms"), without the page's heading. */
export const fullURLPath = (path: string) => `${staticPageBaseURL}${path}?header=false`;
