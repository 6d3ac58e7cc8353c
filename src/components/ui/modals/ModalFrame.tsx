import type { PropsWithChildren, ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { IconButton } from '../buttons/IconButton';
import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';
import { Modal } from './Modal';

export type FrameProps = PropsWithChildren<{
  visible: boolean | undefined;
  /** Called by the back key, the backdrop and the cross. Leave it out while nothing may close. */
  onClose?: () => void;
  closeOnBackdrop?: boolean;
  /** Gives a heading row, with a cross if there is an `onClose`. May be empty. */
  title?: string;
  /** Stays beneath the scrolling content. */
  footer?: ReactNode;
  /** False for content that brings its own list. */
  scrolls?: boolean;
  /** Laid over the white card's style. */
  style?: StyleProp<ViewStyle>;
  /** Laid over the style of the content, whose sides are inset by 20. */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  backdropTestID?: string;
}>;

type BackdropProps = Pick<
  FrameProps,
  'visible' | 'onClose' | 'closeOnBackdrop' | 'backdropTestID' | 'children'
> & {
  dimColor?: string;
  animationType?: 'fade' | 'none';
  style?: StyleProp<ViewStyle>;
};

/** Dims the window and lays out its children clear of the status bar and the keyboard. */
export function Backdrop({ visible, onClose, closeOnBackdrop = true, ...rest }: BackdropProps) {
  const { top } = useSafeAreaInsets();
  const close = () => onClose?.();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={rest.animationType ?? 'fade'}
      visible={!!visible}
      onRequestClose={close}
    >
      <Pressable
        aria-hidden
        tabIndex={-1}
        testID={rest.backdropTestID ?? 'backdrop'}
        style={[styles.dim, !!rest.dimColor && { backgroundColor: rest.dimColor }]}
        onPress={() => closeOnBackdrop && close()}
      />
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.stage, { paddingTop: top }, rest.style]}
      >
        {rest.children}
      </KeyboardAvoidingView>
    </Modal>
  );
}

function Heading({ title, onClose }: Pick<FrameProps, 'title' | 'onClose'>) {
  const t = useT();
  return (
    <View style={styles.heading}>
      <Typography role="heading" variant="title_18_semi" style={styles.title}>
        {title}
      </Typography>
      {onClose && <IconButton name="close" label={t('common/close')} onPress={onClose} />}
    </View>
  );
}

/** What stands on the card of a dialog or a sheet. */
export function FrameContent({ title, footer, scrolls = true, children, ...rest }: FrameProps) {
  const hasHeading = title !== undefined;
  const contentStyle = [styles.content, hasHeading && styles.underHeading, rest.contentStyle];
  return (
    <>
      {hasHeading && <Heading title={title} onClose={rest.onClose} />}
      {scrolls ? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={contentStyle}>
          {children}
        </ScrollView>
      ) : (
        <View style={[styles.fitting, contentStyle]}>{children}</View>
      )}
      {!!footer && <View style={styles.footer}>{footer}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  dim: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.modalBackground,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  heading: { flexDirection: 'row', minHeight: 52, paddingTop: 8, paddingLeft: 20, paddingRight: 8 },
  title: { flex: 1, paddingVertical: 8, color: colors.mediumBlack },
  content: { padding: 20 },
  underHeading: { paddingTop: 4 },
  fitting: { flexGrow: 1, flexShrink: 1 },
  footer: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 16 },
});
