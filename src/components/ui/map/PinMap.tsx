import { StyleSheet, View } from 'react-native';

import { MapSurface } from './MapSurface';
import type { MapProps } from './types';
import { YouAreHere } from './YouAreHere';

const PIN = 32;

/** A map that fills its parent, under a pin whose tip stays on the centre. */
export function PinMap(props: MapProps) {
  return (
    <View style={StyleSheet.absoluteFill}>
      <MapSurface {...props} />
      <View style={styles.pin}>
        <YouAreHere size={PIN} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pin: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    marginLeft: -PIN / 2,
    marginTop: -PIN,
    pointerEvents: 'none',
  },
});
