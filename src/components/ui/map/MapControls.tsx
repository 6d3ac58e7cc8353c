/*
 * Turns drags, wheel and button presses into new regions for a map drawn by the app itself. It
 * keeps no region: each move starts from `props.region` and is handed to `onSettle`, so the map
 * moves only when the owner passes the new region back.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/i18n';

import { MapButton } from './MapButton';
import { zoomed } from './projection';
import { useMapTouches } from './useMapTouches';
import { useMapWheel } from './useMapWheel';

/** The clear sheet over the own map that takes the hand's moves, with the two zoom buttons. */
export function MapControls(props: Parameters<typeof useMapTouches>[0]) {
  const t = useT();
  const sheet = useRef<View>(null);
  const touches = useMapTouches(props);
  // Buttons and wheel share this one way to zoom. The buttons pass 2 and 0.5, so one undoes the
  // other's factor.
  const zoom = (factor: number) => props.onSettle(zoomed(props.region, props.size, factor));
  useMapWheel(sheet, zoom);

  return (
    <>
      <View ref={sheet} testID="map-sheet" style={StyleSheet.absoluteFill} {...touches} />
      <View style={styles.zoom}>
        <MapButton name="plus" label={t('location/zoomIn')} onPress={() => zoom(2)} />
        <MapButton name="minus" label={t('location/zoomOut')} onPress={() => zoom(0.5)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  zoom: { position: 'absolute', top: '50%', right: 16, marginTop: -48, gap: 8 },
});
