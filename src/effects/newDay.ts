import { readToday, watchDay } from '@/i18n/useDates';
import { appState } from '@/platform/appState';
import { tellChanged } from '@/store/changes';

import type { EffectGroup } from './handlers';

const LONG_AWAY_MS = 10 * 60_000;

/**
 * Figures and lists load again at midnight, or when the app comes back after it. A return after ten
 * minutes away counts as a new day, too: orders have moved on meanwhile.
 */
export const newDayWatchers: EffectGroup = [
  function* () {
    let today = readToday();
    let leftAt: number | undefined;
    watchDay(() => {
      const isInFront = appState.current() === 'active';
      const wasLongAway = isInFront && Date.now() - (leftAt ?? Infinity) >= LONG_AWAY_MS;
      leftAt = isInFront ? undefined : (leftAt ?? Date.now());
      if (today === readToday() && !wasLongAway) return;
      today = readToday();
      tellChanged('day');
    });
  },
];
