/*
 * Draws the circle and the device's position over the app's own map. Both are placed through the
 * same viewport as the ground, so they stay on their spot as it moves.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import type { Coordinates } from '@/platform/location/types';
import { colors, designColors } from '@/theme/colors';

import { mapColors } from './mapColors';
import { placeOf, unitsPerMetre, type Viewport } from './projection';
import type { MapProps } from './types';

type Props = Pick<MapProps, 'circle' | 'devicePosition'> & { viewport: Viewport };

export function MapMarks({ viewport, circle, devicePosition }: Props) {
  const { width, height } = viewport;
  // Gives the place under the names that an SVG circle takes, ready to be spread.
  function centreAt(point: Coordinates) {
    const { x, y } = placeOf(point, viewport);
    return { cx: x, cy: y };
  }

  // The area's radius is in metres and grows with the zoom: 500 metres at 0.1 units each are drawn
  // 50 wide from the centre. The device's dot keeps its radius of 7, and comes last so that the
  // area does not cover it.
  return (
    <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
      {circle && (
        <Circle
          testID="served-area"
          {...centreAt(circle.center)}
          r={circle.radius * unitsPerMetre(circle.center, viewport)}
          fill={mapColors.servedArea}
          stroke={mapColors.servedArea}
        />
      )}
      {devicePosition && (
        <Circle
          {...centreAt(devicePosition)}
          r={7}
          fill={designColors.skyBlue1}
          stroke={colors.white}
          strokeWidth={2}
        />
      )}
    </Svg>
  );
}
