/*
 * Shows a product's pictures as the pages of a pager, each with a spinner until its loading ends.
 * With an `onPress` every page becomes a button that passes on its index. Without pictures a
 * `ProductPicture` fills a slide of the same height, so the page below keeps its place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProductPicture } from '@/components/product/ProductPicture';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Pager } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

type Props = { pictures: readonly string[]; faded?: boolean; onPress?: (index: number) => void };

function Slide({ picture }: { picture: string }) {
  // Starts as true and is never set back, so only a newly mounted slide shows the spinner.
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.slide}>
      <CachedImage
        source={picture}
        resizeMode="contain"
        onLoadEnd={() => setLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <Spinner size="small" />}
    </View>
  );
}

export function PictureSlider({ pictures, faded, onPress }: Props) {
  const t = useT();

  // Keys are indexes, so the same address may appear twice. Labels count from 1: index 0 is read
  // out as picture 1.
  const slides = pictures.map((picture, index) =>
    onPress ? (
      <Pressable
        key={index}
        role="button"
        aria-label={t('components/GalleryModal/picture', { number: index + 1 })}
        onPress={() => onPress(index)}
      >
        <Slide picture={picture} />
      </Pressable>
    ) : (
      <Slide key={index} picture={picture} />
    ),
  );

  // The pager's key is the first address. Another first picture therefore mounts a new pager, with
  // fresh loading states.
  return (
    <View testID="picture-slider" style={[styles.slider, faded && styles.faded]}>
      {slides.length > 0 ? (
        <Pager key={pictures[0]} dots={slides.length > 1}>
          {slides}
        </Pager>
      ) : (
        <View style={styles.slide}>
          <ProductPicture size={140} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: colors.shadow },
  faded: { opacity: 0.5 },
  slide: { height: normalize(250), alignItems: 'center', justifyContent: 'center' },
});
