/*
 * Draws a search icon and a placeholder in a bordered box that acts as a button. It holds no text
 * and knows no route: the caller's onPress decides where a press leads.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { CONTROL_HEIGHT } from './headerSizes';

type Props = {
  placeholder: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Looks like a field, and leads to the screen that has one. */
export function SearchBox({ placeholder, onPress, style, testID }: Props) {
  // The order of styles matters: the caller's style can override the box, and the pressed
  // background comes last so that it shows over either.
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.box, style, pressed && styles.pressed]}
    >
      <Icon name="search" size={18} strokeWidth={2.2} color={colors.lightBlack} />
      <Typography variant="body_text_3" numberOfLines={1} style={styles.placeholder}>
        {placeholder}
      </Typography>
    </Pressable>
  );
}

/**
 * The height is the one that HEADER_HEIGHT reserves for a control, so a different value here would
 * no longer match the header's sum.
 */
const styles = StyleSheet.create({
  box: {
    height: CONTROL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
  },
  pressed: { backgroundColor: colors.searchBg },
  placeholder: { flex: 1, color: colors.lightBlack },
});
