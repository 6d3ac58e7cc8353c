import { StyleSheet, View } from 'react-native';

import { HEADER_HEIGHT } from '@/components/homeHeader/headerSizes';
import { HeaderWordmark } from '@/components/ui/pictures/HeaderWordmark';

/** Keeps the header's place until the boot parameters are here. */
export function WaitingHeader() {
  return (
    <View style={styles.header}>
      <HeaderWordmark width={147} height={36} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
