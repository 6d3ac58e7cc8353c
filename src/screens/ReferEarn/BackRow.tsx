import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/ui/buttons/BackButton';
import { useAppNavigation } from '@/routes/useAppNavigation';

/** The head of a page without a title. Its child stands at the far end. */
export function BackRow({ tintColor, children }: PropsWithChildren<{ tintColor?: string }>) {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.row}>
      <BackButton onPress={goBack} tintColor={tintColor} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 66,
    paddingRight: 12,
  },
});
