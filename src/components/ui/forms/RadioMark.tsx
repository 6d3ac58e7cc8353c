/*
 * Draws the round mark of a radio option, with a dot when checked; presses are left to the row
 * around it.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

export function RadioMark({ checked }: { checked: boolean }) {
  return (
    <View style={styles.mark}>
      <View style={[styles.ring, checked && styles.checkedRing]}>
        {checked && <View style={styles.dot} />}
      </View>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Within its border the ring has 21 - 2 * 2 = 17, which leaves 3 around the dot of 11.
 */
const styles = StyleSheet.create({
  mark: { ...centred, width: 25, height: 25 },
  ring: {
    ...centred,
    width: 21,
    height: 21,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.lightMediumBlack,
  },
  checkedRing: { borderColor: colors.primary },
  dot: { width: 11, height: 11, borderRadius: 6, backgroundColor: colors.primary },
});
