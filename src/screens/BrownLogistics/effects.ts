import { select } from 'typed-redux-saga';

import { gteBrownLogisticsConfig } from '@/api/brownLogistics';
import { latest, type EffectGroup } from '@/effects/handlers';
import { load } from '@/effects/load';
import { getBrownLogisticsType, selectBrownConfig } from '@/store/slices/brown';

const { pending, success, error, fetched } = getBrownLogisticsType;

function* loadConfig() {
  const { api } = yield* select(selectBrownConfig);
  yield* load({
    ask: gteBrownLogisticsConfig,
    loaded: (config) => (api.fetched ? success(config) : [success(config), fetched()]),
    failed: (err) => error({ err }),
  });
}

export const brownLogisticsWatchers: EffectGroup = [latest(pending, loadConfig)];
