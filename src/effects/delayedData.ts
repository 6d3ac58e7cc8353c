import type { EffectGroup } from './handlers';

export const delayedDataWatchers: EffectGroup = [];
