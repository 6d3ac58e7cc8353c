/*
 * Shows cached images, two pagers and the full-screen viewer, all fed by the same three generated
 * banners. The sample words become picture addresses, which serve as image sources, as slide keys
 * and as the viewer's list.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Pager } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { localOrigin } from '@/platform/settings';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { samplePicture } from '../samplePicture';
import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

export function Pictures() {
  const sample = useSample();
  const { navigate } = useAppNavigation();
  // Each object becomes the query of one address, with its title, motif and colours. The titles
  // are translated, so another language can give other addresses and therefore other slides.
  const banners = [
    { title: sample('groceries'), motif: 'basket', colours: 'saffron' },
    { title: sample('vegetables'), motif: 'vegetables', colours: 'leaf' },
    { title: sample('diwali'), motif: 'lamp', colours: 'plum' },
  ].map(samplePicture);
  // The address serves as key, so it has to be unique; the three motifs see to that. Both pagers
  // render this same array.
  const slides = banners.map((uri) => (
    <CachedImage key={uri} source={{ uri }} style={styles.slide} />
  ));

  // Opens a list of three with index 1 rather than the first picture, so the starting position can
  // be seen to work.
  const openViewer = () =>
    navigate('ImageModal', {
      imageList: banners.map((url) => ({ url })),
      imageIndex: 1,
      // Adds 1 for people who count from one: index 0 is announced as picture 1. The banners here
      // stay as they are.
      deleteImageCallback: (index: number) => showShortToast(`Deleted picture ${index + 1}`),
    });

  return (
    <>
      <Specimen name="CachedImage: cover, contain, blurred, failed" row>
        <CachedImage source={{ uri: banners[0] }} style={styles.tile} />
        <CachedImage source={{ uri: banners[0] }} style={styles.tile} resizeMode="contain" />
        <CachedImage source={{ uri: banners[0] }} style={styles.tile} blurRadius={5} />
        <CachedImage source={{ uri: `${localOrigin}/media/missing.png` }} style={styles.tile} />
      </Specimen>
      <Specimen name="Pager">
        <Pager dots testID="pager">
          {slides}
        </Pager>
      </Specimen>
      <Specimen name="Pager: turning by itself">
        <Pager autoplayMs={3000} dots={{ row: styles.dotsOver, dot: styles.dot }} testID="carousel">
          {slides}
        </Pager>
      </Specimen>
      <Specimen name="ImageModal (sign in first)">
        <Button btnText="Open the viewer" onPress={openViewer} />
      </Specimen>
    </>
  );
}

/**
 * `dotsOver` takes the dots out of the flow and lays them over the slide's lower edge, where `dot`
 * makes them white.
 */
const styles = StyleSheet.create({
  tile: { width: 70, height: 70, borderRadius: 8, backgroundColor: colors.searchBg },
  slide: { aspectRatio: 2, borderRadius: 10 },
  dotsOver: { position: 'absolute', bottom: 6 },
  dot: { backgroundColor: colors.white },
});
