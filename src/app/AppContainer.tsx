import { ToastHost } from '@/components/ui/ToastHost';
import { RootNavigator } from '@/navigation/RootNavigator';

import { NetworkIndicator } from './overlays/NetworkIndicator';

export function AppContainer() {
  return (
    <>
      <RootNavigator />
      <NetworkIndicator />
      <ToastHost />
    </>
  );
}
