/*
 * Draws a picture of a given height, if asked with a second one laid over it, and covers it with a
 * placeholder until it has loaded. With an overlay both pictures stand in a `CapturableView`,
 * whose ref the caller passes in as `card` and uses later to capture them.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { type Capturable, CapturableView } from '@/components/ui/pictures/CapturableView';
import type { PicturePriority } from '@/components/ui/pictures/PictureElement.types';
import { readPictureAddress } from '@/components/ui/pictures/pictures';

import { ProductPlaceholder } from './ProductPlaceholder';

type Props = {
  image_link: unknown;
  height: number;
  borderRadius?: number;
  priority?: PicturePriority;
  /** A picture with transparent parts, laid over the first. `card` captures the two as one. */
  overlay?: { address?: string | null; card: Ref<Capturable> };
};

/** An entity's picture, as wide as its parent, under a placeholder until its load ends. */
export function EntityPicture({ image_link, height, borderRadius, priority, overlay }: Props) {
  // Goes from true to false once and not back, so a changed `image_link` doesn't bring the
  // placeholder back. The overlay's own load isn't waited for.
  const [isLoading, setLoading] = useState(true);
  const { address, card } = overlay ?? {};
  const picture = (
    <CachedImage
      source={{ uri: readPictureAddress(image_link), priority }}
      style={{ height }}
      onLoadEnd={() => setLoading(false)}
    />
  );

  // The placeholder and the frame's rounded corners stay outside the captured view, so neither
  // becomes part of the capture.
  return (
    <View style={[styles.frame, { height, borderRadius }]}>
      {overlay ? (
        <CapturableView ref={card}>
          {picture}
          <CachedImage
            source={{ uri: address }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        </CapturableView>
      ) : (
        picture
      )}
      {isLoading && <ProductPlaceholder height={height} styles={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
