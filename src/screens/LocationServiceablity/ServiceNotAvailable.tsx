/*
 * Draws a decorative, static picture as SVG. Shapes are painted in source order, later over
 * earlier: background and house, then the van, the barrier and the ground line, so moving one
 * changes what covers what.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { DrawnPin } from '@/components/ui/map/DrawnPin';
import { colors } from '@/theme/colors';

/**
 * Used for both the view box and the frame's ratio. If the two differed, the drawing would leave
 * empty bands in its frame.
 */
const [WIDTH, HEIGHT] = [348, 221];

/** The delivery van before a barrier, and the leader's house beyond it. */
export function ServiceNotAvailable() {
  // The coordinates are view-box units and scale with the frame. House, barrier posts and wheels
  // all end at y 196, where the ground line runs; for a wheel that is 185 + 8 + 3, the 3 being
  // half its stroke.
  return (
    <View style={styles.frame}>
      <Svg aria-hidden width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
        <Path d="M20 196a154 176 0 0 1 308 0z" fill={colors.askLocationBg} />
        <Circle cx={108} cy={72} r={15} fill={colors.lightOrange} />
        <Path d="M146 62a10 10 0 0 1 13-13 15 15 0 0 1 28 2 7 7 0 0 1 3 11z" fill={colors.white} />

        <Rect x={250} y={144} width={58} height={52} fill={colors.white} />
        <Path d="m241 147 38-33 38 33z" fill={colors.plain_amber} />
        <Path d="M260 196v-32h16v32zm25-32h14v14h-14z" fill={colors.darkSkyBlue} />
        <DrawnPin x={279} y={106} height={42} />

        <Rect x={36} y={126} width={72} height={58} rx={6} fill={colors.primary} />
        <Path d="M110 142h20l15 21v21h-35z" fill={colors.orange} />
        <Path d="M116 148h11l10 15h-21z" fill={colors.white} />
        <Path
          d="M59 147h26l-3 20H62zm7 0a6 7 0 0 1 12 0"
          fill="none"
          stroke={colors.white}
          strokeWidth={2.5}
          strokeLinejoin="round"
        />
        <G fill={colors.white} stroke={colors.blueText} strokeWidth={6}>
          <Circle cx={60} cy={185} r={8} />
          <Circle cx={124} cy={185} r={8} />
        </G>

        <Path d="M178 146v50m40-50v50" stroke={colors.blueText} strokeWidth={5} />
        <Rect x={168} y={152} width={60} height={18} rx={2} fill={colors.white} />
        <Path
          d="m170 170 10-18h9l-10 18zm19 0 10-18h9l-10 18zm19 0 10-18h9l-10 18z"
          fill={colors.primary}
        />

        <G stroke={colors.silver} strokeWidth={3} strokeLinecap="round">
          <Path d="M12 197h324" />
          <Path d="M44 211h116" strokeDasharray="16 14" />
        </G>
      </Svg>
    </View>
  );
}

/**
 * The height follows from the width: a parent 358 wide leaves 348 after the margins, which makes
 * the frame 221 high.
 */
const styles = StyleSheet.create({ frame: { marginHorizontal: 5, aspectRatio: WIDTH / HEIGHT } });
