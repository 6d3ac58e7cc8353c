/*
 * Supplies an empty effect group, so no watcher comes from here.
 */
import type { EffectGroup } from '@/effects/handlers';

export const myDeliveriesWatchers: EffectGroup = [];
