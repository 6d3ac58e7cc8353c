import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** From the back to the front: [fill, outline]. */
const SHAPES = [
  ['#FFF0F4', 'M0 200V96q50-36 104-26q30-52 88-48q52 4 72 44q56-8 96 34v100z'],
  [colors.white, 'M58 98a9 9 0 0 1 16-5a8 8 0 0 1 13 5a5 5 0 0 1 0 10H58a5 5 0 0 1 0-10z'],
  // The neighbours' houses.
  ['#FFD9A8', 'M16 134h74v52H16z'],
  ['#E8834A', 'M9 136l44-28l44 28z'],
  ['#BFE0F2', 'M268 104h66v82h-66z'],
  ['#6FB7D6', 'M264 98h74v8h-74zm44-14h18v14h-18zm-40 56h66v4h-66z'],
  ['#8A5A44', 'M58 186v-28a9 9 0 0 1 18 0v28zm248 0v-32h17v32zm-203 0v-40h4v40z'],
  [colors.white, 'M27 149h18v17H27zm251-34h17v17h-17zm29 0h17v17h-17zm-29 39h17v17h-17z'],
  ['#6DBE82', 'M105 118a14 14 0 0 1 14 15a14 14 0 0 1-14 23a14 14 0 0 1-14-23a14 14 0 0 1 14-15z'],
  ['#6DBE82', 'M330 186a11 11 0 0 1 9-17a11 11 0 0 1 21 4v13z'],
  // The leader's shop, and she herself behind the counter.
  ['#FFE3B8', 'M128 84h122v102H128z'],
  ['#FFF9EE', 'M138 96h102v64H138z'],
  [colors.primary, 'M131 62h116l13 30H118z'],
  [
    colors.primary,
    'M118 91h142v1a14.2 12 0 0 1-28.4 0a14.2 12 0 0 1-28.4 0a14.2 12 0 0 1-28.4 0a14.2 12 0 0 1-28.4 0a14.2 12 0 0 1-28.4 0z',
  ],
  [
    '#FFC2D2',
    'M154.2 62h23.2l-2.6 30a14.2 12 0 0 1-28.4 0zm46.4 0h23.2l7.8 30a14.2 12 0 0 1-28.4 0z',
  ],
  ['#3B2A2A', 'M177 124a12 13 0 1 1 24 0a6 6 0 1 1-3 10h-18z'],
  ['#11998E', 'M170 160q0-21 19-21t19 21z'],
  ['#FFB800', 'M197 140l6 4l-16 16h-10z'],
  ['#E9AE82', 'M179.5 125q7-2 9.5-8q3 6 9.5 8q0 9-6 11.5v3q-3.5 4-7 0v-3q-6-2.5-6-11.5z'],
  ['#F25700', 'M145 153a5 5 0 1 1 9-3a5 5 0 1 1 9 3z'],
  ['#6DBE82', 'M215 153a5 5 0 1 1 9-3a5 5 0 1 1 9 3z'],
  ['#B9803F', 'M142 152h24l-2 8h-20zm70 0h24l-2 8h-20zm-88 8h130v6H124z'],
  ['#EDB873', 'M128 166h122v20H128z'],
  ['#F9D5DF', 'M0 186h360v14H0z'],
] as const;

/** A leader's shop between her neighbours' houses, as wide as the page. */
export function StreetPicture() {
  return (
    <View aria-hidden style={styles.frame}>
      <Svg width="100%" height="100%" viewBox="0 0 360 200">
        <Circle cx={286} cy={56} r={22} fill={colors.lightOrange} />
        {SHAPES.map(([fill, outline]) => (
          <Path key={outline} fill={fill} d={outline} />
        ))}
        <Path
          d="M185 127v1m8-1v1m-7 3.5q3 2.5 6 0"
          fill="none"
          stroke="#3B2A2A"
          strokeWidth={1.4}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', aspectRatio: 360 / 200 } });
