import { ToastHost } from '@/components/ui/feedback/ToastHost';
import { RootNavigator } from '@/navigation/RootNavigator';

import { NetworkIndicator } from './overlays/NetworkIndicator';
import { useTextsOfLanguage } from './useTextsOfLanguage';

export function AppContainer() {
  useTextsOfLanguage();

  return (
    <>
      <RootNavigator />
      <NetworkIndicator />
      <ToastHost />
    </>
  );
}
