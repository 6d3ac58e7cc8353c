import type { EffectGroup } from '@/effects/handlers';

export const brownLogisticsWatchers: EffectGroup = [];
