import { select } from 'typed-redux-saga';

import { gteBrownLogisticsConfig } from '@/api/brownLogistics';
import { type EffectGroup, latest } from '@/effects/handlers';
import { loadEntity } from '@/effects/load';
import { getBrownLogisticsType, selectBrownConfig } from '@/store/slices/brown';

function* loadConfig() {
  const held = yield* select(selectBrownConfig);
  yield* loadEntity(getBrownLogisticsType, held, gteBrownLogisticsConfig, (config) => config);
}

export const brownLogisticsWatchers: EffectGroup = [
  latest(getBrownLogisticsType.pending, loadConfig),
];
