import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { HoldModals } from '@/components/ui/modals/modalHold';
import { loadTexts } from '@/i18n';
import { clearAppSetup, invokeAppSetup } from '@/store/slices/configReducer';

import { AppOverlays } from './AppOverlays';
import { persistor, store } from './appStore';
import { ErrorBoundary } from './ErrorBoundary';
import { CodePushModal } from './updates/CodePushModal';
import { useOverTheAirUpdates } from './updates/useOverTheAirUpdates';

// If it doesn't arrive, Hindi stands in.
const textsFirst = () => loadTexts().catch(() => {});

export function AppRoot() {
  const { isUpdating, ...download } = useOverTheAirUpdates(store, persistor);

  useEffect(() => {
    store.dispatch(invokeAppSetup());
    return () => void store.dispatch(clearAppSetup());
  }, []);

  return (
    <Provider store={store}>
      <PersistGate persistor={persistor} onBeforeLift={textsFirst}>
        <ErrorBoundary>
          <CodePushModal {...download} />
          {isUpdating && <HoldModals />}
          <AppOverlays />
        </ErrorBoundary>
      </PersistGate>
    </Provider>
  );
}
