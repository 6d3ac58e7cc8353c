/*
 * Offers one map component under one name and chooses between the system's map and the app's own.
 * The choice is made once, when the module loads, so a mounted map never changes its kind. Both
 * take the same `MapProps`, and callers need not know which they have.
 */
import { StyleSheet } from 'react-native';
import MapView, { Circle, PROVIDER_GOOGLE } from 'react-native-maps';

import { hasMapsKey } from '@/platform/settings';

import { mapColors } from './mapColors';
import { OwnMap } from './OwnMap';
import { type MapProps, MAX_ZOOM, MIN_ZOOM } from './types';

/**
 * With a `coveredEdge` of 120, a map 600 high keeps 360 free, whose middle is still at 300.
 * Padding one edge alone would move it to 240 or 360.
 */
function SystemMap({ region, onSettle, circle, mapType, coveredEdge = 0, testID }: MapProps) {
  // Without `onSettle` nobody would hear of a move, so the map then stands still.
  const isMovable = onSettle !== undefined;
  return (
    <MapView
      testID={testID}
      style={styles.map}
      provider={PROVIDER_GOOGLE}
      mapType={mapType}
      region={region}
      onRegionChangeComplete={(settled) => onSettle?.(settled)}
      minZoomLevel={MIN_ZOOM}
      maxZoomLevel={MAX_ZOOM}
      // The same above as below, so that the centre stays under the pin.
      mapPadding={{ top: coveredEdge, bottom: coveredEdge, left: 0, right: 0 }}
      scrollEnabled={isMovable}
      zoomEnabled={isMovable}
      zoomTapEnabled={isMovable}
      pitchEnabled={isMovable}
      rotateEnabled={false}
      showsUserLocation
      showsMyLocationButton={false}
    >
      {circle && (
        <Circle
          {...circle}
          strokeWidth={1}
          strokeColor={mapColors.servedArea}
          fillColor={mapColors.servedArea}
        />
      )}
    </MapView>
  );
}

// Without its key the system's map takes the whole app down.
export const MapSurface = hasMapsKey ? SystemMap : OwnMap;

const styles = StyleSheet.create({ map: { flex: 1 } });
