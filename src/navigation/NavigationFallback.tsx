import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Spinner } from '@/components/ui/Spinner';
import { useT } from '@/i18n';

export function NavigationFallback() {
  return (
    <View style={styles.centred}>
      <Spinner />
    </View>
  );
}

export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  return (
    <View style={styles.centred}>
      <Button btnText={t('components/NetworkIndicator/tryAgain')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
