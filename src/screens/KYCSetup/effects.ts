import { type EffectGroup, every } from '@/effects/handlers';
import { discardCopies } from '@/platform/photos/copies';
import { KYC_KEYS } from '@/platform/storage';
import { removeJson } from '@/platform/storage/json';
import { resetRedux } from '@/store/storeActions';

export const removeLocalCopies = () => KYC_KEYS.forEach(removeJson);

/** Every sign-out ends in the reset: the menu's, and that of a refused token. */
export const kycWatchers: EffectGroup = [
  every(resetRedux, removeLocalCopies),
  every(resetRedux, () => discardCopies()),
];
