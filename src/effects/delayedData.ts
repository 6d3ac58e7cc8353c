import { getDelayedData } from '@/api/startUp';
import {
  failedFetchDelayedData,
  fetchDelayedData,
  fetchedDelayedData,
} from '@/store/slices/delayedDataReducer';

import { type EffectGroup, latest } from './handlers';
import { load } from './load';

export const delayedDataWatchers: EffectGroup = [
  latest(fetchDelayedData, () =>
    load({ ask: getDelayedData, loaded: fetchedDelayedData, failed: failedFetchDelayedData }),
  ),
];
