import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { ShopPicture } from '@/components/ui/pictures/ShopPicture';
import { quizRingPictureURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

const RING = { cx: 60, cy: 60, r: 50, strokeWidth: 10, stroke: colors.plain_green };
const CIRCUMFERENCE = 2 * Math.PI * RING.r;

const Arc = Animated.createAnimatedComponent(Circle);

type Props = { percentage: number; afterClickPercentage: number };

/** The shop in the middle grows clearer from question to question. */
export function QuestionProgressRing({ percentage, afterClickPercentage }: Props) {
  const [shown] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = Animated.timing(shown, {
      toValue: percentage,
      duration: 800,
      useNativeDriver: false,
    });
    run.start();
    return () => run.stop();
  }, [shown, percentage]);

  const offset = shown.interpolate({
    inputRange: [0, 100],
    outputRange: [CIRCUMFERENCE, 0],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.ring}>
      <Svg aria-hidden width={100} height={100} viewBox="0 0 120 120">
        <Circle {...RING} fill={colors.white} strokeOpacity={0.05} />
        <Arc
          {...RING}
          fill="none"
          strokeDasharray={CIRCUMFERENCE}
          strokeDashoffset={offset}
          transform="rotate(-90 60 60)"
        />
      </Svg>
      <View style={[styles.centre, { opacity: afterClickPercentage / 100 }]}>
        {quizRingPictureURL ? (
          <CachedImage source={{ uri: quizRingPictureURL }} style={StyleSheet.absoluteFill} />
        ) : (
          <ShopPicture size={45} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  centre: { position: 'absolute', width: 45, height: 45 },
});
