import type { EffectGroup } from '@/effects/handlers';

export const plTaskWatchers: EffectGroup = [];
