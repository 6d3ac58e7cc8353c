import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/theme/colors';

import { FadeIn } from '../motion/FadeIn';
import { Backdrop, FrameContent, type FrameProps } from './ModalFrame';
import { useDragDown } from './useDragDown';

type Props = FrameProps & {
  /** A drag down calls `onClose` too. */
  closeOnDrag?: boolean;
  /** The cross calls this in place of `onClose`. */
  onCross?: () => void;
  dimColor?: string;
};

function Draggable({ onClose, children }: PropsWithChildren<Pick<Props, 'onClose'>>) {
  const drag = useDragDown(() => onClose?.());
  return (
    <Animated.View {...drag.handlers} style={[styles.dragged, drag.style]}>
      {children}
      {/* The click with which a mouse ends its drag must not press what it held. */}
      {drag.isDragged && <View style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}

/** A white sheet that rises from the bottom of the dimmed window, as high as its content. */
export function BottomSheet(props: Props) {
  const { visible, onClose, closeOnBackdrop, closeOnDrag, onCross = onClose } = props;
  const { bottom } = useSafeAreaInsets();
  const sheet = (
    <FadeIn
      rise={160}
      duration={250}
      testID={props.testID}
      style={[styles.sheet, { paddingBottom: bottom }, props.style]}
    >
      <FrameContent {...props} onClose={onCross} />
    </FadeIn>
  );

  return (
    <Backdrop
      visible={visible}
      onClose={onClose}
      closeOnBackdrop={closeOnBackdrop}
      dimColor={props.dimColor}
      style={styles.stage}
    >
      {closeOnDrag ? <Draggable onClose={onClose}>{sheet}</Draggable> : sheet}
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  stage: { justifyContent: 'flex-end' },
  dragged: { flex: 1, width: '100%', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    width: '100%',
    maxHeight: '90%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
