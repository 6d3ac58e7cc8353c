import { getHomePage } from '@/api/pages';
import * as home from '@/store/slices/home';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

export const homePageWatchers: EffectGroup = [
  latest(home.getHomePage, () =>
    load({
      ask: () => getHomePage({ limit: 10 }),
      loaded: home.getHomePageSuccess,
      failed: () => home.getHomePageFail(),
    }),
  ),
];
