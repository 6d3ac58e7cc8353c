/*
 * Draws a picture in the browser as an `img` that fills a clipping View, and turns the element's
 * events into the caller's callbacks. A layout effect reports the start for each new `picture`;
 * then a load calls `onLoad`, a failure `onError`, and both end with `onLoadEnd`. The
 * `PicturesWait` context chooses between lazy and eager loading.
 */
import { use, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FILLING_ITS_BOX } from './fillingItsBox';
import { FITS, type PictureElementProps } from './PictureElement.types';
import { PicturesWait } from './picturesWait';

export function PictureElement(props: PictureElementProps) {
  const { picture, priority, resizeMode = 'cover', fadeDuration, blurRadius } = props;
  const waits = use(PicturesWait);

  // Before the first paint: a picture from the cache could otherwise end before it has begun.
  const reportStart = useEffectEvent(() => props.onLoadStart?.());
  // The effect event calls the latest `onLoadStart`, so a new callback alone reports no second
  // start.
  useLayoutEffect(() => {
    reportStart();
  }, [picture]);

  return (
    <View style={[styles.box, props.style]} testID={props.testID}>
      <img
        // A recycled row must not show its former picture while the new one loads.
        key={picture}
        loading={waits ? 'lazy' : 'eager'}
        src={String(picture)}
        alt={props.accessibilityLabel ?? ''}
        fetchPriority={priority === 'high' ? 'high' : 'auto'}
        style={{
          ...FILLING_ITS_BOX,
          pointerEvents: 'none',
          objectFit: FITS[resizeMode],
          filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
        }}
        onLoad={({ currentTarget: image }) => {
          // Without a duration, or with 0, the picture shows at once.
          if (fadeDuration) image.animate({ opacity: [0, 1] }, fadeDuration);
          props.onLoad?.({ width: image.naturalWidth, height: image.naturalHeight });
          props.onLoadEnd?.();
        }}
        onError={({ currentTarget: image }) => {
          // Hides the browser's sign for a broken picture. Another `picture` has another key, and
          // so gets a new, visible element.
          image.style.visibility = 'hidden';
          props.onError?.();
          props.onLoadEnd?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
