/*
 * Draws a picture with expo-image, or an empty box of the same style and `testID` while
 * `PicturesWait` is truthy.
 */
import { Image } from 'expo-image';
import { use } from 'react';
import { View } from 'react-native';

import { FITS, type PictureElementProps } from './PictureElement.types';
import { PicturesWait } from './picturesWait';

export function PictureElement({
  picture,
  resizeMode = 'cover',
  fadeDuration = 0,
  isPrivate,
  onLoad,
  ...rest
}: PictureElementProps) {
  if (use(PicturesWait)) return <View style={rest.style} testID={rest.testID} />;
  // A changed `recyclingKey` clears the old picture at once, so a reused view doesn't show it
  // until the new one loads.
  return (
    <Image
      {...rest}
      source={typeof picture === 'string' ? { uri: picture } : picture}
      recyclingKey={String(picture)}
      contentFit={FITS[resizeMode]}
      transition={fadeDuration}
      cachePolicy={isPrivate ? 'none' : 'memory-disk'}
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
    />
  );
}
