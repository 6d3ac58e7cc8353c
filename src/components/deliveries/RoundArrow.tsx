/*
 * Draws a white chevron on a coloured disc, as decoration only: it takes no press, so the parent
 * must handle the tap.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

export function RoundArrow() {
  return (
    <View style={styles.disc}>
      <Icon name="chevronRight" size={16} strokeWidth={2.6} color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
});
