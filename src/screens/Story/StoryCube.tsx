import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from '@/theme/colors';

import { useTurning } from './useTurning';

export type Face = {
  index: number;
  isActive: boolean;
  /** From the start of a drag until the cube has come to rest. */
  isScrolling: boolean;
  onNextList: () => void;
  onPreviousList: () => void;
};

type Props<Content> = {
  faces: Content[];
  first: number;
  /** A step on from the last face. */
  onEnd: () => void;
  children: (content: Content, face: Face) => ReactNode;
};

const ANGLE = Math.atan(2);
/** Android drops a transform's shift in depth: its faces meet with another measure. */
const SPREAD = deviceInfo.os === 'android' ? 1.2 : 2;

function lookOf(offset: Animated.Value, index: number, width: number) {
  const inputRange = [index - 1, index, index + 1];
  const follow = (outputRange: number[] | string[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const reach = width / SPREAD;
  const gap = reach / Math.cos(ANGLE / 2) - reach;

  return {
    shade: follow([0.75, 0, 0.75]),
    transform: [
      { perspective: width },
      { translateX: follow([reach, 0, -reach]) },
      { rotateY: follow([`${ANGLE}rad`, '0rad', `${-ANGLE}rad`]) },
      { translateX: follow([width / 2, 0, -width / 2]) },
      { translateX: follow([-gap, 0, gap]) },
    ],
  };
}

/** Shows one face at a time, and turns like a cube. All faces stay, and so does their state. */
export function StoryCube<Content>({ faces, first, onEnd, children }: Props<Content>) {
  const { width } = useWindowDimensions();
  const count = faces.length;
  const { offset, active, phase, turnTo, dragHandlers } = useTurning({ count, first, width });
  const shared = {
    isScrolling: phase !== 'resting',
    onNextList: () => (active < count - 1 ? turnTo(active + 1) : onEnd()),
    onPreviousList: () => active > 0 && turnTo(active - 1),
  };

  return (
    <View style={styles.stage} testID="story-cube" {...dragHandlers}>
      {faces.map((content, index) => {
        const { shade, transform } = lookOf(offset, index, width);
        const isActive = index === active;
        return (
          <Animated.View key={index} aria-hidden={!isActive} style={[styles.face, { transform }]}>
            {children(content, { ...shared, index, isActive })}
            {/* It also takes the taps on a turned face, and the click that ends a mouse drag. */}
            <Animated.View
              style={[
                styles.shade,
                { opacity: shade },
                isActive && phase !== 'dragged' && styles.open,
              ]}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  face: { position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: colors.black },
  shade: { position: 'absolute', inset: 0, backgroundColor: colors.black },
  open: { pointerEvents: 'none' },
});
