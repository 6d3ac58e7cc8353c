import type { OpenRecord } from '@/api/reply';
import { getText } from '@/platform/storage';

const CREDITED_MS = 24 * 60 * 60_000;

/** The link that opened the app is credited with a day's orders; the install with all of them. */
export async function readTrackingInfo(): Promise<OpenRecord | undefined> {
  let isUnreadable = false;
  const text = await getText('TRACKING_INFO', () => (isUnreadable = true));
  if (isUnreadable) return undefined;
  try {
    const info: OpenRecord = JSON.parse(text ?? '{}');
    const isRecent = Date.now() - Number(info.time) < CREDITED_MS;
    return isRecent ? info : { installParams: info.installParams };
  } catch {
    return undefined;
  }
}
