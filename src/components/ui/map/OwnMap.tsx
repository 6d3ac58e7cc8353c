/*
 * Draws the map from two pieces of local state: the measured size of its box, and the latest
 * region that a move has led to. Ground and marks wait for a size; then both draw from one
 * viewport, made of region and size, so they cannot drift apart. The controls, present only with
 * `onSettle`, get the same region and send each move back through `moveTo`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Size } from '@/platform/display/types';
import { mapTileCredit } from '@/platform/settings';
import { colors } from '@/theme/colors';

import { Typography } from '../text/Typography';
import { MapControls } from './MapControls';
import { MapGround } from './MapGround';
import { MapMarks } from './MapMarks';
import { viewportOf } from './projection';
import type { MapProps, Region } from './types';

/** The map that needs no key and no network. */
export function OwnMap({ region: given, onSettle, mapType = 'terrain', ...props }: MapProps) {
  const [size, setSize] = useState<Size>();
  // A move counts only while the parent still passes the very `region` object from which it began.
  // Another object wins even if its numbers are equal, so a parent that builds one on each render
  // undoes every move.
  const [move, setMove] = useState<{ from: Region; to: Region }>();
  const region = move?.from === given ? move.to : given;
  const viewport = size && viewportOf(region, size);
  const moveTo = (to: Region) => setMove({ from: given, to });

  return (
    <View
      testID={props.testID}
      style={styles.map}
      onLayout={({ nativeEvent: { layout } }) => {
        // A screen that another covers measures nothing in the browser.
        if (layout.width > 0) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {viewport && <MapGround viewport={viewport} mapType={mapType} />}
      {viewport && (
        <MapMarks viewport={viewport} circle={props.circle} devicePosition={props.devicePosition} />
      )}
      {!!mapTileCredit && (
        <Typography variant="caption_3" style={[styles.credit, { bottom: props.coveredEdge ?? 0 }]}>
          {mapTileCredit}
        </Typography>
      )}
      {size && onSettle && (
        <MapControls
          region={region}
          size={size}
          onMove={moveTo}
          onSettle={(to) => {
            // A double tap in `useMapTouches` settles without any `onMove` before it, so the end
            // is stored here as well.
            moveTo(to);
            onSettle(to);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden' },
  credit: {
    position: 'absolute',
    left: 0,
    paddingHorizontal: 4,
    color: colors.lightBlack,
    backgroundColor: colors.modalBg,
  },
});
