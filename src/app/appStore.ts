import { createAppStore } from '@/store/createAppStore';

import { connectApi } from './connectApi';
import { rootEffect } from './rootEffect';

// Before the store: its effects start at once.
connectApi();

export const { store, persistor } = createAppStore(rootEffect);
