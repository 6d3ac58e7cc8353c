/*
 * Shows a card's current size and, if the product comes in several, a way to pick another. With
 * one variant or none it looks like a plain label, takes no focus and has no chevron, but it still
 * catches the press and does nothing with it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { ProductVariant } from '@/api/records/product';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors, designColors } from '@/theme/colors';

import { CONTROL_REACH, controlStyles } from './controlStyles';

type Props = {
  grammage?: string | null;
  variants: ProductVariant[];
  /**
   * Called just when there is more than one variant.
   */
  onPress: () => void;
  /**
   * Comes last in the style list, so it wins over the box's own styles.
   */
  style?: StyleProp<ViewStyle>;
};

export function VariantChooser({ grammage, variants, onPress, style }: Props) {
  const hasChoice = variants.length > 1;
  return (
    // Not `disabled`: the press would then reach the card beneath.
    <Pressable
      role="button"
      accessible={hasChoice}
      tabIndex={hasChoice ? 0 : -1}
      hitSlop={CONTROL_REACH}
      onPress={() => hasChoice && onPress()}
      style={[controlStyles.row, styles.box, hasChoice ? styles.choice : styles.single, style]}
    >
      <Typography numberOfLines={1} style={[controlStyles.label, styles.size]}>
        {grammage}
      </Typography>
      {hasChoice && <Icon name="chevronDown" size={14} color={colors.primary} strokeWidth={2.5} />}
    </Pressable>
  );
}

/**
 * `single` drops the border that controlStyles.row draws; `size` takes the free width and so
 * pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 8 },
  choice: { borderColor: designColors.gray3, backgroundColor: colors.white },
  single: { borderWidth: 0, backgroundColor: colors.lighterBlack },
  size: { flex: 1, color: colors.mediumBlack },
});
