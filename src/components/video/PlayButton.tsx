/*
 * Draws a round icon button with one of three faces, each of which brings its icon and its spoken
 * label. The look of the face is fixed here, while `style` comes after the disc's own and can
 * override it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * The keys also end the translation keys of the labels, so a new face needs a text of the same
 * name.
 */
const FACES = {
  play: { name: 'play', filled: true },
  pause: { name: 'pause', filled: true },
  playAgain: { name: 'refresh', strokeWidth: 2.4 },
} as const;

type Props = {
  face?: keyof typeof FACES;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The white disc in the middle of a video or of its cover. */
export function PlayButton({ face = 'play', style, ...button }: Props) {
  const t = useT();
  return (
    <IconButton
      {...button}
      {...FACES[face]}
      label={t(`components/Video/${face}`)}
      color={colors.primary}
      style={[styles.disc, style]}
    />
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: colors.white,
    boxShadow: `0 2px 6px ${colors.extraLightBlack}`,
  },
});
