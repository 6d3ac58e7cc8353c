import { useEffect, useState } from 'react';

import { watchDay } from '@/i18n/useDates';

import { useOnReturn } from './useOnReturn';

/** The time when this was first drawn, or when the leader last came back to it. It moves on at midnight, too. */
export function useClock() {
  const [now, setNow] = useState(Date.now);
  const lookAgain = () => setNow(Date.now());
  useEffect(() => watchDay(lookAgain), []);
  useOnReturn(lookAgain);
  return now;
}
