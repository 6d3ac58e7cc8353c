import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { colors } from '@/theme/colors';

type Props = { height?: DimensionValue; styles?: StyleProp<ViewStyle> };

/** Stands in for a picture while it loads. */
export function ProductPlaceholder({ height = 220, styles: extra }: Props) {
  return (
    <View testID="product-placeholder" style={[styles.box, { height }, extra]}>
      <Icon name="parcel" size={64} strokeWidth={1} color={colors.lighterBlack} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    // A mouse press is lost with the element that it began on, and this one goes at any moment.
    pointerEvents: 'none',
    backgroundColor: colors.placeholderBg,
    boxShadow: `0 1px 2px ${colors.shadow}`,
  },
});
