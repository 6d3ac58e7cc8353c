import { createAppStore } from '@/store/createAppStore';

import { rootEffect } from './rootEffect';

export const { store, persistor } = createAppStore(rootEffect);
