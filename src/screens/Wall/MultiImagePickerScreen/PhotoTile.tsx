import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

const BADGE = 22;

type Props = {
  uri: string;
  label: string;
  /** In the choice, from 1. It is 0 for a photo that is not chosen. */
  place: number;
  onPress: () => void;
  onLongPress: () => void;
};

export function PhotoTile({ uri, label, place, ...presses }: Props) {
  const isChosen = place > 0;
  return (
    <Touchable
      role="checkbox"
      aria-label={label}
      aria-checked={isChosen}
      {...presses}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <CachedImage source={uri} resizeMode="cover" style={styles.photo} />
      <View style={[styles.badge, isChosen && styles.filled]}>
        {isChosen && (
          <Typography variant="caption_1" style={styles.place}>
            {place}
          </Typography>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { aspectRatio: 1, margin: 1, backgroundColor: colors.placeholderBg },
  chosen: { borderWidth: 2, borderColor: colors.plain_red },
  photo: { flex: 1 },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: 2,
    borderColor: colors.fadedWhite,
  },
  filled: { borderWidth: 0, backgroundColor: colors.primary },
  place: { color: colors.white },
});
