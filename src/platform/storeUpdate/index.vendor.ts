import InAppUpdates, {
  type AndroidStatusEventListener,
  IAUUpdateKind,
} from 'sp-react-native-in-app-updates';

import type { StoreUpdate } from './types';

const updates = new InAppUpdates(false);

export const storeUpdate: StoreUpdate = {
  async needsUpdate(curVersion) {
    // The library would compare the store's version code with our version name. The store decides.
    const answer = await updates.checkNeedsUpdate({ curVersion, customVersionComparator: () => 1 });
    return answer.shouldUpdate;
  },
  startUpdate: (kind) => updates.startUpdate({ updateType: IAUUpdateKind[kind] }),
  onStatus(listener) {
    const hear: AndroidStatusEventListener = (report) => listener(report);
    updates.addStatusUpdateListener(hear);
    return () => updates.removeStatusUpdateListener(hear);
  },
  installUpdate: () => updates.installUpdate(),
};
