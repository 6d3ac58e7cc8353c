import type { EffectGroup } from './handlers';

export const navigateWatchers: EffectGroup = [];
