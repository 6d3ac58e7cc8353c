/*
 * Draws one tab as a pill that changes its border, fill and text colour when selected. The parent
 * keeps the selection, and aria-selected passes it on to screen readers.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/Touchable';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/colors';

type Props = { title: string; selected: boolean; onPress: () => void };

export function TabButton({ title, selected, onPress }: Props) {
  return (
    <Touchable
      role="tab"
      aria-selected={selected}
      style={[styles.tab, selected && styles.selected]}
      onPress={onPress}
    >
      <Typography
        variant="body_text_4"
        style={{ color: selected ? colors.primary : colors.mediumBlack }}
      >
        {title}
      </Typography>
    </Touchable>
  );
}

/**
 * The radius is half the minimum height of 44, which makes the ends round. The selected style
 * comes second in the list, so its colours win.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.shadowLighter,
    backgroundColor: colors.mercury,
  },
  selected: { borderColor: colors.primary, backgroundColor: colors.commissionTint },
});
