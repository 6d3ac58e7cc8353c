import { applinksBaseUrl, applinksKey, applinksSecret } from '@/platform/settings';

import { createHttp, failureOf } from './http';
import type { Reply } from './reply';

export const attributionClient = createHttp({
  baseURL: applinksBaseUrl,
  headers: { 'x-applinks-key': applinksKey, 'x-applinks-secret': applinksSecret },
  // Only what most likely never arrived, so that a purchase isn't counted twice.
  mayRepeat: ({ reason, response }) =>
    reason === 'noConnection' || response?.status === 502 || response?.status === 503,
});

async function report<Body>(address: string, body: object): Promise<Reply<Body>> {
  try {
    const { status, data } = await attributionClient.post<Body>(address, body);
    return { status, data };
  } catch (error) {
    throw failureOf(error);
  }
}

/** `code` is "INSTALL" or "REINSTALL" when this start of the app is to be reported as one. */
export const applinksOpen = (body: { idfa?: string; user_data: object }) =>
  report<{ code?: string }>('open', body);

export const postApplinkEvent = (body: object) => report<unknown>('event', body);
