/*
 * Gives the app's icon button the look it has on a map.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

import { IconButton, type IconButtonProps } from '../buttons/IconButton';

/** A round white button that floats over a map. */
export function MapButton({ style, ...button }: IconButtonProps) {
  // `size` stands before the spread and the own style before the caller's, so a caller can
  // override either.
  return <IconButton size={22} {...button} style={[styles.button, style]} />;
}

const styles = StyleSheet.create({
  button: {
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.extraLightBlack}`,
  },
});
