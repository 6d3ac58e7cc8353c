/*
 * Lays a card over a `Backdrop` and fills it with `FrameContent`. The content receives all the
 * props, the backdrop just those for showing and closing, so both share one `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { Backdrop, FrameContent, type FrameProps } from './ModalFrame';

/** A white card in the middle of the dimmed window. */
export function Dialog(props: FrameProps) {
  const { visible, onClose, closeOnBackdrop } = props;
  return (
    <Backdrop
      visible={visible}
      onClose={onClose}
      closeOnBackdrop={closeOnBackdrop}
      backdropTestID={props.backdropTestID}
    >
      <View testID={props.testID} style={[styles.card, props.style]}>
        <FrameContent {...props} />
      </View>
    </Backdrop>
  );
}

/**
 * On a narrow window the 94% limit wins over the normalized width.
 */
const styles = StyleSheet.create({
  card: {
    width: normalize(328),
    maxWidth: '94%',
    maxHeight: '90%',
    borderRadius: normalize(10),
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
