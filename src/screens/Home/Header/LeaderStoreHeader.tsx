import { StyleSheet, View } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import { DISCOVERY_FLOW_EVENTS } from '@/analytics/eventGroups';
import { SECOND_ROW_INSETS } from '@/components/homeHeader/headerSizes';
import { SearchBox } from '@/components/homeHeader/SearchBox';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { LeaderStoreSideHeader } from './LeaderStoreSideHeader';

type Props = { showOtherSections: boolean; trackEvent: TrackEvent };

/** The header's second row: a search box, or the leader's shop once that has moved up. */
export function LeaderStoreHeader({ showOtherSections, trackEvent }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();

  function search() {
    trackEvent(DISCOVERY_FLOW_EVENTS.PRODUCT_SEARCH_ICON);
    navigate('Search');
  }

  return (
    <View style={[styles.row, showOtherSections && styles.overFeed]}>
      {showOtherSections ? (
        <LeaderStoreSideHeader />
      ) : (
        <SearchBox
          placeholder={t('components/LeaderStoreHeader/searchItems')}
          testID={TestIds.Tap_Home_Screen}
          onPress={search}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...SECOND_ROW_INSETS, zIndex: 1, backgroundColor: colors.white },
  overFeed: { boxShadow: `0 1px 0 ${colors.lighterBlack}` },
});
