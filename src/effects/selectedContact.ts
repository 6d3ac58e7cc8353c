import type { EffectGroup } from './handlers';

export const selectedContactWatchers: EffectGroup = [];
