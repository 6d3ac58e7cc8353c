import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

const SIZE = normalize(56);
const BOTTOM = 60;

/** The room that a list leaves at its end, so that the last row scrolls clear of the button. */
export const FAB_REACH = BOTTOM + SIZE;

export function Fab({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={label} style={styles.fab} onPress={onPress}>
      <Icon name="plus" size={28} color={colors.white} strokeWidth={2.5} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fab: {
    position: 'absolute',
    right: 20,
    bottom: BOTTOM,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
});
