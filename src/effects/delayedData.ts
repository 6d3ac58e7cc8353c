import { getDelayedData } from '@/api/startUp';
import {
  failedFetchDelayedData,
  fetchDelayedData,
  fetchedDelayedData,
} from '@/store/slices/delayedDataReducer';

import { latest, type EffectGroup } from './handlers';
import { load } from './load';

export const delayedDataWatchers: EffectGroup = [
  latest(fetchDelayedData, () =>
    load({ ask: getDelayedData, loaded: fetchedDelayedData, failed: failedFetchDelayedData }),
  ),
];
