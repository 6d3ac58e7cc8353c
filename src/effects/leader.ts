import type { EffectGroup } from './handlers';

export const leaderWatchers: EffectGroup = [];
