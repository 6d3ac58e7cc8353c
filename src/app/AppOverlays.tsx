import { SafeAreaProvider } from 'react-native-safe-area-context';

import { SystemToastHost } from '@/components/ui/feedback/SystemToastHost';
import { AlertHost } from '@/components/ui/modals/AlertHost';
import { ChangeGlass } from '@/components/ui/press/ChangeGlass';

import { AppContainer } from './AppContainer';
import { useScreenOverlays } from './connectScreens';
import { SnackbarHost } from './overlays/SnackbarHost';
import { UpdateAppModal } from './updates/UpdateAppModal';

export function AppOverlays() {
  const screenOverlays = useScreenOverlays();

  return (
    <SafeAreaProvider>
      <AppContainer />
      <ChangeGlass />
      <SnackbarHost />
      {screenOverlays}
      <UpdateAppModal />
      <SystemToastHost />
      <AlertHost />
    </SafeAreaProvider>
  );
}
