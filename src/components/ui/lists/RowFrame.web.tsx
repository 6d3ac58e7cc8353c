import type { CSSProperties } from 'react';
import { View } from 'react-native';

import { PicturesWait } from '../pictures/picturesWait';
import type { RowFrameProps } from './RowFrame.types';

// What changes in one row, a picture that comes or a clock that ticks, leaves the others alone.
const apart: CSSProperties = { contain: 'content' };

/** The browser itself loads a picture as it comes near, and lets a far one go. */
export function RowFrame({ isAhead, children }: RowFrameProps) {
  return (
    <View style={isAhead && (apart as object)}>
      <PicturesWait value={isAhead}>{children}</PicturesWait>
    </View>
  );
}
