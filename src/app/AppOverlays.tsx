import { SafeAreaProvider } from 'react-native-safe-area-context';

import { SuspensionModal } from '@/components/suspension/SuspensionModal';
import { AlertHost } from '@/components/ui/AlertHost';
import { PaymentPageHost } from '@/components/ui/PaymentPageHost';
import { SystemToastHost } from '@/components/ui/SystemToastHost';

import { AppContainer } from './AppContainer';
import { FloatingSupportButton } from './overlays/FloatingSupportButton';
import { OpenSettings } from './overlays/OpenSettings';
import { SnackbarHost } from './overlays/SnackbarHost';
import { UpdateAppModal } from './updates/UpdateAppModal';

export function AppOverlays() {
  return (
    <SafeAreaProvider>
      <AppContainer />
      <SnackbarHost />
      <OpenSettings />
      <FloatingSupportButton />
      <SuspensionModal />
      <PaymentPageHost />
      <UpdateAppModal />
      <SystemToastHost />
      <AlertHost />
    </SafeAreaProvider>
  );
}
