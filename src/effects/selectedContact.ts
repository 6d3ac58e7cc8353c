import { setData } from '@/platform/storage';
import { setSelectedContact } from '@/store/slices/customer';

import { latest, type EffectGroup } from './handlers';

export const selectedContactWatchers: EffectGroup = [
  latest(setSelectedContact, ({ payload }) => setData('selectedContact', payload)),
];
