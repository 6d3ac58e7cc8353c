import { DAY_MS, readDate } from '@/i18n/dates';
import { getText, setText } from '@/platform/storage';

const KEY = 'SHOW_OTP_ONBOARDING';
const EIGHT_DAYS_MS = 8 * DAY_MS;

function readVisit(json: string | null) {
  try {
    return readDate(JSON.parse(json ?? 'null'));
  } catch {
    return undefined;
  }
}

/** Whether the screen is still new on this phone. The first call starts the week. */
export async function isFirstWeek() {
  const firstVisit = readVisit(await getText(KEY));
  if (firstVisit) return Date.now() - firstVisit.getTime() < EIGHT_DAYS_MS;
  await setText(KEY, JSON.stringify(new Date()));
  return true;
}
