/*
 * Copies the selected contact into the device's storage whenever the store is given one.
 */
import { setData } from '@/platform/storage';
import { setSelectedContact } from '@/store/slices/customer';

import { type EffectGroup, latest } from './handlers';

export const selectedContactWatchers: EffectGroup = [
  latest(setSelectedContact, ({ payload }) => setData('selectedContact', payload)),
];
