/*
 * Presents a picture full screen with a heading, a cross and a share button. The owner holds the
 * visibility and reacts to both callbacks; nothing is remembered here, so the sheet stays until
 * the owner changes the visible prop.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { Modal } from '@/components/ui/modals/Modal';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { GreenShareButton } from './GreenShareButton';
import { CmsTexts } from './hindi';

type Props = {
  visible: boolean;
  /**
   * May be missing; it is passed through readPictureAddress before it reaches the image.
   */
  imageUrl: string | null | undefined;
  /** The cross and the back key. A share leaves the sheet open. */
  toggleBanner?: () => void;
  /**
   * Without it the share button is still shown, but a press does nothing.
   */
  handleShare?: () => void;
};

/** Shows a picture as large as it goes, before it is shared. */
export function QuotesShareModal({ visible, imageUrl, toggleBanner, handleShare }: Props) {
  const t = useT();
  // A hidden sheet is not mounted at all, so its picture isn't rendered until the sheet is opened.
  if (!visible) return null;
  // The wrapper around toggleBanner lets a close request pass quietly when the owner gave no
  // handler.
  return (
    <Modal transparent animationType="slide" onRequestClose={() => toggleBanner?.()}>
      <SafeAreaView testID="quote-sheet" style={styles.shade}>
        <View style={styles.sheet}>
          <View style={styles.top}>
            <IconButton
              name="close"
              label={t('common/close')}
              color={colors.white}
              strokeWidth={2.4}
              onPress={toggleBanner}
              style={styles.cross}
            />
            <AppText role="heading" bold center style={styles.title}>
              {CmsTexts.shareWithCustomers}
            </AppText>
          </View>
          <CachedImage
            source={{ uri: readPictureAddress(imageUrl) }}
            resizeMode="contain"
            style={styles.picture}
          />
          <GreenShareButton onPress={() => handleShare?.()} />
        </View>
      </SafeAreaView>
    </Modal>
  );
}

/**
 * The picture takes the height left by the top row and the share button, and "contain" shows it
 * whole inside that space. The negative margin moves the cross towards the screen's edge, out of
 * the sheet's side padding.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: colors.blackout },
  sheet: { flex: 1, gap: 12, paddingVertical: 36, paddingHorizontal: 15 },
  top: { flexDirection: 'row', alignItems: 'center' },
  cross: { marginLeft: -12 },
  title: { flex: 1, fontSize: normalize(24), color: colors.white },
  picture: { flex: 1 },
});
