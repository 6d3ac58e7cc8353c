/*
 * Fetches the root support list when its action is dispatched, and leaves storing the reply to the
 * shared `load` helper.
 */
import { getSupportItemOrList } from '@/api/support';
import { getSupportConfigs, ROOT_SUPPORT_LIST, setSupportConfigs } from '@/store/slices/support';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

export const supportConfigWatchers: EffectGroup = [
  latest(getSupportConfigs, () =>
    load({
      ask: () => getSupportItemOrList({ type: 'LIST', id: ROOT_SUPPORT_LIST, item_id: '' }),
      loaded: setSupportConfigs,
    }),
  ),
];
