import { type PropsWithChildren, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useIsInView } from '@/behaviour/useIsInView';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Modal } from '@/components/ui/modals/Modal';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { GetVideoTimeContextProvider } from './videoTime';
import { VideoWithCta, type VideoWithCtaProps } from './VideoWithCta';

type Props = PropsWithChildren<
  VideoWithCtaProps & {
    visible: boolean;
    onClose: () => void;
    closesOnBack?: boolean;
    hideCloseIcon?: boolean;
    testID?: string;
    closeTestID?: string;
  }
>;

function showStatusBar() {
  StatusBar.setHidden(false);
  StatusBar.setBarStyle('dark-content');
}

function OpenWindow(props: Omit<Props, 'visible'>) {
  const { onClose, closesOnBack = true, hideCloseIcon, children, ...rest } = props;
  const { testID, closeTestID, handleCta, ...video } = rest;
  const t = useT();
  const isInView = useIsInView();

  // Not only when it is closed: its screen may be covered or built anew.
  useEffect(() => (isInView ? showStatusBar : undefined), [isInView]);

  // Even when it is opened together with the next screen, where Android would leave only its sound.
  if (!isInView) return null;
  return (
    <Modal transparent animationType="fade" onRequestClose={() => closesOnBack && onClose()}>
      <SafeAreaView style={styles.window} testID={testID}>
        <View style={styles.stage}>
          {children || (
            <GetVideoTimeContextProvider>
              <VideoWithCta {...video} handleCta={handleCta ?? onClose} />
            </GetVideoTimeContextProvider>
          )}
          {!hideCloseIcon && (
            <IconButton
              name="close"
              label={t('common/close')}
              color={colors.white}
              testID={closeTestID}
              onPress={onClose}
              style={styles.cross}
            />
          )}
        </View>
      </SafeAreaView>
    </Modal>
  );
}

/**
 * A black window over the whole app that plays `video_link`, or shows its children instead.
 * The button at the video's end closes it, unless `handleCta` is given.
 */
export function VideoWindow({ visible, ...window }: Props) {
  // Every banner has one, nearly always closed: it needn't follow the screen.
  return visible && <OpenWindow {...window} />;
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.black },
  stage: { flex: 1, justifyContent: 'center' },
  cross: {
    position: 'absolute',
    top: 10,
    right: 13,
    borderRadius: 22,
    backgroundColor: colors.extraLightBlack,
  },
});
