import type { EffectGroup } from '@/effects/handlers';

export const contestWatchers: EffectGroup = [];
