/*
 * Shows a remote image when the settings give an address for one, and otherwise a drawn town. The
 * town has three layers: a map with shop pins, a ring that grows and fades with one looped value,
 * and the main pin on top. Both variants fill the same frame.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { Spinner } from '@/components/ui/feedback/Spinner';
import { DrawnPin } from '@/components/ui/map/DrawnPin';
import { useLoop } from '@/components/ui/motion/useLoop';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { locationPictureURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

/**
 * Shared by the two drawings, so that a point lies at the same place in both. The size 360 by 250
 * is repeated in the background and in the frame's ratio, and they have to change together.
 */
const VIEW_BOX = '0 0 360 250';
/**
 * A layout size, not view-box units: the ring is a native view and does not scale with the
 * drawing.
 */
const RING = 150;
/**
 * The x and y of each shop in view-box units. The x is also the React key, so no two shops may
 * share one.
 */
const SHOPS = [
  [52, 78],
  [138, 54],
  [292, 66],
  [318, 176],
  [236, 214],
  [70, 196],
] as const;

/** A town with its shops, and a signal that spreads from the pin in the middle. */
function TownDrawing() {
  const progress = useLoop(2200);
  // Runs on the same value as the scale: at 0.5 the ring is 75 wide with opacity 0.2. At 1 it is
  // full size but invisible, so a restart from 0 does not show.
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.4, 0] });

  return (
    <>
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={VIEW_BOX}
        style={StyleSheet.absoluteFill}
      >
        <Rect width={360} height={250} fill={colors.askLocationBg} />
        <Path
          d="m14 112 70-10 10 52-80 12zM226 14l92-4-6 74-80 10zM130 186l70-8 6 62h-70z"
          fill={colors.veryLightGreen}
        />
        <Path
          d="M250-10c-10 70 60 110 30 170s10 80 10 100"
          fill="none"
          stroke={colors.veryLightSkyBlue}
          strokeWidth={18}
        />
        <Path
          d="M0 44 210 22M40 0l4 106M0 218l116-10m38-208 10 92m50 70 146 46M330 0l-6 86m-160 6 8 80"
          fill="none"
          stroke={colors.white}
          strokeWidth={3}
        />
        <Path
          d="M-10 104 370 84M-10 180l380-44M88-10l36 270M208-10l12 270"
          fill="none"
          stroke={colors.white}
          strokeWidth={9}
        />
        {SHOPS.map(([x, y]) => (
          <DrawnPin key={x} x={x} y={y} height={28} color={colors.orange} />
        ))}
      </Svg>
      <Animated.View style={[styles.ring, { opacity, transform: [{ scale: progress }] }]} />
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={VIEW_BOX}
        style={StyleSheet.absoluteFill}
      >
        <DrawnPin x={180} y={125} height={62} />
      </Svg>
    </>
  );
}

function RemotePicture() {
  // Starts true, so the spinner shows from the first render until the image reports the end of its
  // load.
  const [isLoading, setLoading] = useState(true);
  return (
    <>
      <CachedImage
        source={{ uri: locationPictureURL }}
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && <Spinner color={colors.plain_red} />}
    </>
  );
}

export function CitiesPicture() {
  return (
    <View style={styles.frame}>{locationPictureURL ? <RemotePicture /> : <TownDrawing />}</View>
  );
}

/**
 * Centring puts the ring in the middle of the frame, and the pin's 180, 125 is the middle of the
 * view box, so the two meet at any width.
 */
const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: 360 / 250,
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { width: RING, height: RING, borderRadius: RING / 2, backgroundColor: colors.primary },
});
