import type { EffectGroup } from './handlers';

export const fetchMeWatchers: EffectGroup = [];
