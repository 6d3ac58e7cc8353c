import type { EffectGroup } from './handlers';

export const ordersWatchers: EffectGroup = [];
