/*
 * Covers the whole ladder screen with a notice for a blocked leader. It has no state for closing
 * itself: the parent decides whether it is visible, and the back key leaves the screen beneath.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Icon } from '@/components/ui/icons/Icon';
import { Modal } from '@/components/ui/modals/Modal';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

/**
 * Common start of the text keys used below.
 */
const TEXTS = 'components/LGL/BlackListedModal';

export function BlackListedModal({ visible }: { visible: boolean }) {
  const t = useT();
  const { goBack } = useAppNavigation();
  // The modal reaches under the status bar, so the page needs this inset to keep its header clear
  // of it.
  const { top } = useSafeAreaInsets();

  return (
    <Modal visible={visible} statusBarTranslucent onRequestClose={goBack}>
      <View style={[styles.page, { paddingTop: top }]}>
        <ScreenHeader headertitle={t(`${TEXTS}/blockedDirector`)} />
        <EmptyView
          picture={
            <View style={styles.disc}>
              <Icon name="lock" size={72} color={colors.primary} />
            </View>
          }
          title={t(`${TEXTS}/youreBlackListed`)}
          message={t(`${TEXTS}/contactSupport`)}
        />
      </View>
    </Modal>
  );
}

/**
 * The disc is round because its radius is half its size: 72 of icon and twice 36 of padding make
 * 144.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  disc: { marginBottom: 20, padding: 36, borderRadius: 72, backgroundColor: colors.commissionTint },
});
