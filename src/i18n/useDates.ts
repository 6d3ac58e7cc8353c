import { useSyncExternalStore } from 'react';

import { appState } from '@/platform/appState';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';

import { dateLabels, DAY_MS, dayNumber } from './dates';

export const readToday = () => dayNumber(new Date());

/** Calls back at midnight, and whenever the app comes or goes. */
export function watchDay(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function waitForMidnight() {
    clearTimeout(timer);
    timer = setTimeout(check, new Date().setHours(24, 0, 0, 0) - Date.now());
  }
  function check() {
    waitForMidnight();
    onChange();
  }
  waitForMidnight();
  // Timers stand still while the phone sleeps.
  const stopWatching = appState.subscribe(check);
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}

/** Today's `dayNumber`, which changes at midnight. */
export const useToday = () => useSyncExternalStore(watchDay, readToday);

/** The first day of this month, as "YYYY-MM-DD". It changes with the month. */
export const useThisMonth = () =>
  `${new Date(useToday() * DAY_MS).toISOString().slice(0, 'YYYY-MM'.length)}-01`;

/** The date labels for components: other functions for another language, and on another day. */
export function useDates() {
  const language = useAppSelector(selectLanguage);
  const today = useToday();
  return dateLabels(
    () => language,
    () => today,
  );
}
