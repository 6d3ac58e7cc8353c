import type { EffectGroup } from './handlers';

export const productsWatchers: EffectGroup = [];
