import type { Action } from '@reduxjs/toolkit';
import { act } from '@testing-library/react-native';

import { delayedDataWatchers } from '@/effects/delayedData';
import { successSyncUser, type SyncUserPayload } from '@/store/slices/configReducer';

import { outbox } from './outbox';
import { withWidgets } from './pages';
import { renderScreen } from './screen';
import { withLocalService } from './service';

/** At the top of a test file: the local service, with an English leader signed in, and her Home. */
export function withHome() {
  const remote = withLocalService();
  withWidgets();
  beforeEach(() => remote.signIn({ language: 'en' }));

  const quiet = () => act(() => remote.quiet());

  /** Creates Home after the boot parameters, with a feed that ends where the test's pages do. */
  async function openHome(boot: SyncUserPayload = {}, after: Action[] = []) {
    await remote.answer({ method: 'GET', path: '/cms/home-page-2', body: {}, times: 10 });
    const store = await renderScreen('Home', {
      after: [successSyncUser({ homePage: { list_items: [null] }, ...boot }), ...after],
      effects: [delayedDataWatchers],
    });
    await quiet();
    return store;
  }

  return { remote, openHome, quiet };
}

export const eventNames = () => outbox('event').map(({ name }) => name);
