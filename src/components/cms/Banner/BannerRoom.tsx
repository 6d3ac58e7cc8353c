import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { cmsStyles } from '../cmsStyles';
import { ProductPlaceholder } from '../ProductPlaceholder';

/** Keeps the place of a banner of that shape, width over height, so that nothing below it slides. */
export function BannerRoom({ shape }: { shape: number }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.room}>
      <ProductPlaceholder height={(width - 40) / shape} styles={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    marginTop: cmsStyles.entityContainer.marginTop,
    paddingHorizontal: 10,
    paddingBottom: 16,
  },
  picture: { borderRadius: 10 },
});
