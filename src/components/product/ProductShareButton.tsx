/*
 * Draws the outlined WhatsApp button that shares a product, with or without its text. It holds no
 * share logic: the press goes through useFirstPress to the caller's onPress, while width and lower
 * margin come from the props.
 */
import { StyleSheet } from 'react-native';

import { useFirstPress } from '@/behaviour/useFirstPress';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';
import { normalize } from '@/theme/windowMetrics';

import { BAND_BELOW, CONTROL_REACH, controlStyles } from './controlStyles';
import { ProductTexts } from './hindi';

type Props = { width?: number; showCTA?: boolean; paddingBottom?: number; onPress?: () => void };

const WIDTH = normalize(100);

export function ProductShareButton(props: Props) {
  // Defaults replace only undefined, so a paddingBottom of 0, as VariantRow passes, really removes
  // the band below.
  const { width = WIDTH, showCTA = true, paddingBottom = BAND_BELOW, onPress } = props;
  const press = useFirstPress(onPress);
  // The aria-label is needed when showCTA is false: the icon then stands alone, and screen readers
  // have no text to read.
  return (
    <Pressable
      role="button"
      aria-label={ProductTexts.share}
      hitSlop={CONTROL_REACH}
      onPress={press}
      style={({ pressed }) => [
        controlStyles.row,
        styles.button,
        { width, marginBottom: paddingBottom },
        pressed && controlStyles.pressed,
      ]}
    >
      <Icon name="whatsApp" size={18} color={colors.whatsAppGreen} />
      {showCTA && (
        <Typography style={[controlStyles.label, styles.label]}>{ProductTexts.share}</Typography>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { gap: 6, borderColor: colors.whatsAppGreen },
  label: { fontFamily: fontFamily.bold, fontSize: normalize(13), color: colors.mediumBlack },
});
