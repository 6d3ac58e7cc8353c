import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AlertHost } from '@/components/ui/AlertHost';
import { SystemToastHost } from '@/components/ui/SystemToastHost';
import { ToastHost } from '@/components/ui/ToastHost';
import { RootNavigator } from '@/navigation/RootNavigator';

export function AppOverlays() {
  return (
    <SafeAreaProvider>
      <RootNavigator />
      <ToastHost />
      <SystemToastHost />
      <AlertHost />
    </SafeAreaProvider>
  );
}
