import type { EffectGroup } from '@/effects/handlers';

export const lglWatchers: EffectGroup = [];
