import type { EffectGroup } from '@/effects/handlers';

export const walletWatchers: EffectGroup = [];
