import { StyleSheet, View } from 'react-native';

import { CachedImage, type CachedImageProps } from './CachedImage';

type Props = CachedImageProps & { /** False shows the colours. */ greyed?: boolean };

/** A picture without its colours: what is locked, or over. */
export function GreyedImage({ greyed = true, style, ...picture }: Props) {
  return (
    <View style={[styles.box, style, greyed && styles.greyed]}>
      <CachedImage {...picture} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  greyed: { filter: 'grayscale(1)' },
});
