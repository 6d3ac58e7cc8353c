import type { EffectGroup } from './handlers';

export const rrdInfoWatchers: EffectGroup = [];
