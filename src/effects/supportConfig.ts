import type { EffectGroup } from './handlers';

export const supportConfigWatchers: EffectGroup = [];
