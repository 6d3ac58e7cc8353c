import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/theme/colors';

import { FadeIn } from './FadeIn';
import { Backdrop, FrameContent, type FrameProps } from './ModalFrame';

/** A white sheet that rises from the bottom of the dimmed window, as high as its content. */
export function BottomSheet(props: FrameProps) {
  const { visible, onClose, closeOnBackdrop } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <Backdrop
      visible={visible}
      onClose={onClose}
      closeOnBackdrop={closeOnBackdrop}
      style={styles.stage}
    >
      <FadeIn
        rise={160}
        duration={250}
        testID={props.testID}
        style={[styles.sheet, { paddingBottom: bottom }, props.style]}
      >
        <FrameContent {...props} />
      </FadeIn>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  stage: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxHeight: '90%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
