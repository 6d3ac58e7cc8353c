/*
 * Draws one tab of a set; the parent holds which one is selected and passes it in. `Touchable`
 * supplies the press handling and the dimming.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

import { Typography } from '../text/Typography';
import { Touchable } from './Touchable';

type Props = {
  title: string;
  selected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function TabButton({ title, selected, onPress, style }: Props) {
  // The selected style comes after the caller's, so its border and background win over theirs.
  return (
    <Touchable
      role="tab"
      goesOn
      aria-selected={selected}
      style={[styles.tab, style, selected && styles.selected]}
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
 * `flex: 1` shares the row equally among its tabs, and a radius of 22 makes round ends at the
 * minimum height of 44.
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
