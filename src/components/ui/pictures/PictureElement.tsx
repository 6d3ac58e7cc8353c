import { Image } from 'expo-image';

import { FITS, type PictureElementProps } from './PictureElement.types';

export function PictureElement({
  picture,
  resizeMode = 'cover',
  fadeDuration = 0,
  isPrivate,
  onLoad,
  ...rest
}: PictureElementProps) {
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
