import { StyleSheet, View } from 'react-native';

import { listOf } from '@/api/reply';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/** A row of the first `max` product pictures, and the number of those left out. */
export function showLimitedImages(images?: readonly (string | null | undefined)[] | null, max = 3) {
  const all = listOf(images);
  if (all.length === 0 || max <= 0) return null;

  return (
    <View style={styles.row}>
      {all.slice(0, max).map((uri, index) => (
        <CachedImage key={index} source={{ uri }} resizeMode="contain" style={styles.picture} />
      ))}
      {all.length > max && <Typography variant="body_text_4">+{all.length - max}</Typography>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: {
    width: 50,
    height: 50,
    marginRight: 15,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.lighterBlack,
  },
});
