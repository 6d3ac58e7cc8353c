import { createAppStore } from '@/store/createAppStore';

import { connectApi } from './connectApi';
import { connectScreens } from './connectScreens';
import { connectWidgets } from './connectWidgets';
import { rootEffect } from './rootEffect';

// Before the store: its effects start at once.
connectApi();
connectWidgets();

export const { store, persistor, runEffect } = createAppStore(rootEffect);

connectScreens(runEffect);
