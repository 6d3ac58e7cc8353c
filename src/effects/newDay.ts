import { readToday, watchDay } from '@/i18n/useDates';
import { tellChanged } from '@/store/changes';

import type { EffectGroup } from './handlers';

/** Figures and lists "of today" load again at midnight, or when the app comes back after it. */
export const newDayWatchers: EffectGroup = [
  function* () {
    let today = readToday();
    watchDay(() => {
      if (today === readToday()) return;
      today = readToday();
      tellChanged('day');
    });
  },
];
