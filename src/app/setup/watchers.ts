import type { EffectGroup } from '@/effects/handlers';

export const appSetupWatchers: EffectGroup = [];
