import { StyleSheet, View } from 'react-native';

import { colors, designColors } from '@/theme/colors';

import { Typography } from '../text/Typography';

type Props = { word: string; /** A straight band within a line of text. */ inline?: boolean };

/** A green band across the top left corner of the card that it stands in. */
export function NewCustomerRibbon({ word, inline }: Props) {
  const band = (
    <View style={[styles.band, inline ? styles.straight : styles.slanted]}>
      <Typography variant="caption_1" numberOfLines={1} style={styles.word}>
        {word}
      </Typography>
    </View>
  );
  return inline ? band : <View style={styles.corner}>{band}</View>;
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 44,
    height: 44,
    zIndex: 1,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  band: { alignItems: 'center', backgroundColor: designColors.green2 },
  slanted: {
    position: 'absolute',
    top: 7,
    left: -20,
    width: 70,
    transform: [{ rotate: '-45deg' }],
  },
  straight: { paddingHorizontal: 6, borderRadius: 4 },
  word: { fontSize: 10, lineHeight: 16, color: colors.white },
});
