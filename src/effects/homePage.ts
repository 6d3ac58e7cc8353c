import type { EffectGroup } from './handlers';

export const homePageWatchers: EffectGroup = [];
