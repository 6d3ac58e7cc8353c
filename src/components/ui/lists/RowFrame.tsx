import { use, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';

import { metrics } from '@/theme/metrics';

import { PicturesWait } from '../pictures/picturesWait';
import { type RowFrameProps, ScrolledTo } from './RowFrame.types';

const NEAR = 3 * metrics.screenHeight;

/** A far row lets its pictures go, and keeps all else: coming back, it has its state and asks nothing. */
export function RowFrame({ isAhead, children }: RowFrameProps) {
  const scrolledTo = use(ScrolledTo);
  const [place, setPlace] = useState<LayoutRectangle>();
  const isFar = place
    ? place.y > scrolledTo + NEAR || place.y + place.height < scrolledTo - NEAR
    : isAhead;

  return (
    <View onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)}>
      <PicturesWait value={isFar}>{children}</PicturesWait>
    </View>
  );
}
