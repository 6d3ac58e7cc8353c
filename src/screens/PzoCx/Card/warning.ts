import { differenceInDays } from 'date-fns/differenceInDays';

import { readDate } from '@/i18n/dates';
import { getJsonData, saveJsonData } from '@/platform/storage/json';

const SHOWN_AT = 'pzocxWarningModalShownAt';

/** Before a leader takes on a customer, the duties are told: once in 24 hours. */
export async function isWarningDue() {
  const stored = await getJsonData(SHOWN_AT);
  const shownAt = typeof stored === 'string' && readDate(stored);
  return !shownAt || differenceInDays(new Date(), shownAt) >= 1;
}

export const noteWarning = () => saveJsonData(SHOWN_AT, new Date().toISOString());
