/*
 * Exports an empty group of watchers, so it starts no effects.
 */
import type { EffectGroup } from '@/effects/handlers';

export const pcfpWatchers: EffectGroup = [];
