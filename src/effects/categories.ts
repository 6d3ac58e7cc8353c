import type { EffectGroup } from './handlers';

export const categoriesWatchers: EffectGroup = [];
