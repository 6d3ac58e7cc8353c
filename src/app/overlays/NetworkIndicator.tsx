import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Modal } from '@/components/ui/modals/Modal';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { STATE_STATUS } from '@/store/actionTypes';
import { tellChanged } from '@/store/changes';
import { selectSyncStatus, syncUser } from '@/store/slices/configReducer';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';

import { NoInternetPicture } from './NoInternetPicture';
import { watchReachability } from './watchReachability';

function NoInternetScreen({ onRetry }: { onRetry: () => unknown }) {
  const t = useT();

  return (
    <Modal visible animationType="fade" onRequestClose={() => {}}>
      <StatusBar barStyle="dark-content" backgroundColor={colors.white} />
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <NoInternetPicture />
        <Typography role="heading" variant="title_20" style={styles.title}>
          {t('components/NetworkIndicator/noInternet')}
        </Typography>
        <Typography variant="body_text_1" style={styles.message}>
          {t('components/NetworkIndicator/noInternetMsg')}
        </Typography>
        <Button
          btnText={t('components/NetworkIndicator/tryAgain')}
          buttonWidth={220}
          borderRadius={25}
          onPress={onRetry}
        />
      </ScrollView>
    </Modal>
  );
}

/** Also a start that failed for want of a network: it need not sit out its pause. */
function askAgain() {
  tellChanged('retry');
  if (selectSyncStatus(store.getState()) === STATE_STATUS.FETCH_FAILED) store.dispatch(syncUser());
}

export function NetworkIndicator() {
  const [connected, setConnected] = useState(true);
  const watch = useRef<ReturnType<typeof watchReachability>>(null);

  const hear = useEffectEvent((isReachable: boolean) => {
    if (isReachable && !connected) askAgain();
    setConnected(isReachable);
  });

  useEffect(() => {
    watch.current = watchReachability((isReachable) => hear(isReachable));
    return watch.current.stop;
  }, []);

  // Mounted only now, so that it lies above every modal that is open already.
  return connected ? null : <NoInternetScreen onRetry={() => watch.current?.ask()} />;
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { marginTop: 24, textAlign: 'center', color: colors.mediumBlack },
  message: { marginTop: 8, marginBottom: 32, textAlign: 'center', color: colors.lightBlack },
});
