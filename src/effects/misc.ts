import type { EffectGroup } from './handlers';

export const miscWatchers: EffectGroup = [];
