import type { EffectGroup } from '@/effects/handlers';

export const vacationWatchers: EffectGroup = [];
