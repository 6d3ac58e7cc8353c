import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { SystemToastHost } from '@/components/ui/feedback/SystemToastHost';
import { AlertHost } from '@/components/ui/modals/AlertHost';
import { hearTouches } from '@/components/ui/press/lastPress';

import { AppContainer } from './AppContainer';
import { useScreenOverlays } from './connectScreens';
import { SnackbarHost } from './overlays/SnackbarHost';
import { UpdateAppModal } from './updates/UpdateAppModal';

export function AppOverlays() {
  const screenOverlays = useScreenOverlays();

  return (
    <SafeAreaProvider>
      <View style={styles.window} {...hearTouches}>
        <AppContainer />
        <SnackbarHost />
        {screenOverlays}
        <UpdateAppModal />
        <SystemToastHost />
        <AlertHost />
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
