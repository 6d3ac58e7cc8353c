import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { PictureElement } from './PictureElement';
import type { PictureLook, PicturePriority } from './PictureElement.types';

export type CachedImageProps = PictureLook & {
  /** A picture from the network, or what `require` gives for one shipped with the app. */
  source: { uri?: string | null; priority?: PicturePriority } | number | string | null | undefined;
};

/** For no address: keeps the picture's place, and reports a failed load, so that nobody waits. */
function MissingPicture({ style, testID, onError, onLoadEnd }: PictureLook) {
  const fail = useEffectEvent(() => {
    onError?.();
    onLoadEnd?.();
  });
  useEffect(() => fail(), []);
  return <View style={style} testID={testID} />;
}

/** The app's picture element. Its size comes from `style`, never from the picture. */
export function CachedImage({ source, ...look }: CachedImageProps) {
  const { uri, priority } =
    source && typeof source === 'object' ? source : { uri: source, priority: undefined };
  if (!uri) return <MissingPicture {...look} />;
  return <PictureElement {...look} picture={uri} priority={priority} />;
}

CachedImage.priority = { normal: 'normal', high: 'high' } as const;
CachedImage.resizeMode = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'stretch',
  center: 'center',
} as const;
