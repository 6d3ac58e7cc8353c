import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

type Props = {
  /** Evenly spread, from the top. */
  stops: readonly { color: string; opacity?: number }[];
  /** From the top left corner to the bottom right one. */
  diagonal?: boolean;
};

/** Fills its parent, behind the children that follow it. */
export function Gradient({ stops, diagonal }: Props) {
  const id = useId();
  return (
    <View aria-hidden style={styles.ground}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1={0} y1={0} x2={diagonal ? 1 : 0} y2={1}>
            {stops.map(({ color, opacity = 1 }, index) => (
              <Stop
                key={index}
                offset={index / (stops.length - 1)}
                stopColor={color}
                stopOpacity={opacity}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
