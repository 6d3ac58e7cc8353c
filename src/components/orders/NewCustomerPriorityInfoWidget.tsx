/*
 * Draws a green banner of tips that turn over by themselves, with a garland above and, if wanted,
 * hills below. The widget passes the list through recordsIn and draws nothing when no tip is left;
 * otherwise it puts down the decorations first and the carousel over them. The carousel chooses
 * picture size and indent by a slide's position, not by its content.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import type { NewCustomerTip } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { Pager } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

const TURN_MS = 4000;

const sized = (width: number, height: number) => ({
  width: normalize(width),
  height: normalize(height),
});

/**
 * By position: the first slide's picture, then the second's, which at 230 only just fits the
 * slide's height of 240.
 */
const PICTURE_SIZES = [sized(160, 150), sized(140, 230)];
const LATER_PICTURE_SIZE = sized(162, 180);

function NewCustomerCarousel({ tips }: { tips: NewCustomerTip[] }) {
  // While another screen covers this one the pager gets no autoplay interval.
  const isFocused = useIsFocused();
  return (
    <Pager
      autoplayMs={isFocused ? TURN_MS : undefined}
      dots={{ dot: styles.dot, currentDot: styles.currentDot }}
    >
      {tips.map(({ icon, title, description }, index) => (
        <View key={index} style={styles.slide}>
          <CachedImage
            source={{ uri: icon }}
            resizeMode="contain"
            style={PICTURE_SIZES[index] ?? LATER_PICTURE_SIZE}
          />
          <View style={[styles.texts, index === 1 && styles.indented]}>
            <Typography variant="title_20" style={styles.white}>
              {title}
            </Typography>
            <Typography variant="body_text_3" style={styles.white}>
              {description}
            </Typography>
          </View>
        </View>
      ))}
    </Pager>
  );
}

function Garland() {
  return (
    <Svg aria-hidden viewBox="0 0 360 62" style={[styles.trim, styles.garland]}>
      <Path d="M0 4q90 44 180 0 90 44 180 0" fill="none" stroke={colors.fadedWhite} />
      {[30, 60, 90, 120, 150, 210, 240, 270, 300, 330].map((x, index) => {
        // Bulbs hang from the string: each swag of the path follows y = 4 + 88t(1 - t), and a
        // centre 4 lower, the bulb's radius, makes it touch from below. At x = 270 t is 0.5, the
        // string is at 26 and the centre at 30.
        const along = (x % 180) / 180;
        const fill = index % 2 ? colors.white : colors.yellow;
        return <Circle key={x} cx={x} cy={8 + 88 * along * (1 - along)} r={4} fill={fill} />;
      })}
    </Svg>
  );
}

/**
 * Both outlines drop to 75, the foot of the viewBox, before closing: 30 + 45 for the first, 52 +
 * 23 for the second. Moving an end point means changing its drop.
 */
function Hills() {
  return (
    <Svg aria-hidden viewBox="0 0 360 75" style={[styles.trim, styles.hills]}>
      <Path d="M0 40q90-50 180 0t180-10v45H0z" fill={colors.faintWhite} />
      <Path d="M0 62q120-30 220-4t140-6v23H0z" fill={colors.faintWhite} />
    </Svg>
  );
}

type Props = { newCxPriorityInfo?: NewCustomerTip[] | null; showBottomLine?: boolean };

/** Why a customer's first order deserves the leader's best care. */
export function NewCustomerPriorityInfoWidget({ newCxPriorityInfo, showBottomLine = true }: Props) {
  const tips = recordsIn(newCxPriorityInfo);
  if (tips.length === 0) return null;

  return (
    <LinearGradient
      colors={[colors.dark_green, colors.plain_green]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.panel}
    >
      <Garland />
      {showBottomLine && <Hills />}
      <NewCustomerCarousel tips={tips} />
    </LinearGradient>
  );
}

/**
 * The decorations are absolute, so they take no height from the slides, which get 240 of the
 * panel's 260.
 */
const styles = StyleSheet.create({
  panel: { height: normalize(260) },
  trim: { position: 'absolute', width: '100%' },
  garland: { top: 0, height: normalize(62) },
  hills: { bottom: 0, height: normalize(75) },
  slide: {
    height: normalize(240),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
  },
  texts: { flex: 1, maxWidth: normalize(200), gap: 8 },
  indented: { marginLeft: 10 },
  white: { color: colors.white },
  dot: { width: 4, marginHorizontal: 1.5, backgroundColor: colors.fadedWhite },
  currentDot: { width: 16, backgroundColor: colors.white },
});
