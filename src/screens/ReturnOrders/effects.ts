import type { EffectGroup } from '@/effects/handlers';

export const returnOrdersWatchers: EffectGroup = [];
