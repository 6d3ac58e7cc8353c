import type { EffectGroup } from './handlers';

export const deepLinkWatchers: EffectGroup = [];
