import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { HoldModals } from '@/components/ui/modals/modalHold';
import { clearAppSetup, invokeAppSetup } from '@/store/slices/configReducer';

import { AppOverlays } from './AppOverlays';
import { persistor, store } from './appStore';
import { ErrorBoundary } from './ErrorBoundary';
import { CodePushModal } from './updates/CodePushModal';
import { useOverTheAirUpdates } from './updates/useOverTheAirUpdates';

export function AppRoot() {
  const { isUpdating, ...download } = useOverTheAirUpdates(store, persistor);

  useEffect(() => {
    store.dispatch(invokeAppSetup());
    return () => void store.dispatch(clearAppSetup());
  }, []);

  return (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <ErrorBoundary>
          <CodePushModal {...download} />
          {isUpdating && <HoldModals />}
          <AppOverlays />
        </ErrorBoundary>
      </PersistGate>
    </Provider>
  );
}
