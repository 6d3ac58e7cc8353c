import type { EffectGroup } from '@/effects/handlers';

export const postImpressionsWatchers: EffectGroup = [];
