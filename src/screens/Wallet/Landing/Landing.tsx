import { ScrollView, StyleSheet, View } from 'react-native';

import { trackScreen } from '@/analytics/AnalyticsTracker';
import { SAVLO_SCREEN } from '@/analytics/eventConstants';
import { createScreenTracker } from '@/analytics/screenTracker';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { useAfterEachFocus } from '@/components/location/useAfterOpening';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectPageEntityId } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { WalletView } from './WalletView';

const tracker = createScreenTracker('walletlanding');

export function Landing() {
  const t = useT();
  const pageId = useAppSelector((state) => selectPageEntityId(state, 'SAVLO_PAGE'));
  useAfterEachFocus(() => trackScreen(SAVLO_SCREEN));

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/Wallet/Landing/wallet')} />
      <ScrollView contentContainerStyle={styles.content}>
        <WalletView />
        {pageId != null && <CmsEntityLoader id={pageId} type="PAGE" trackEvent={tracker} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingVertical: 8 },
});
