import type { EffectGroup } from './handlers';

export const authWatchers: EffectGroup = [];
