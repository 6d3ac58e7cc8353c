/*
 * Shows one month's sales report: a header with the month, a card of sums and the tabs of sales
 * rows. The chosen month comes from the store; useReport loads its figures back into the store,
 * where the tabs read them, so little but the load's state passes through here. This component
 * owns the two things that can lie over the page, the month picker and the popup, because controls
 * in several children have to close the popup. A failed report replaces the card and the tabs but
 * leaves the header, so another month can still be picked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Icon } from '@/components/ui/icons/Icon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { monthLabelOf } from '@/i18n/dates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedMonth } from '@/store/slices/shopPerformance';
import { colors } from '@/theme/colors';

import { Card, type Popup } from './Card';
import { MonthPickerModal } from './MonthPickerModal';
import { ShopPerformanceLoader } from './ShopPerformanceLoader';
import { TabView } from './TabView';
import { useMonths, useReport } from './useReport';

export function ShopPerformance() {
  const t = useT();
  const { goBack } = useAppNavigation();
  const selectedMonth = useAppSelector(selectSelectedMonth);
  const months = useMonths();
  // The month is what this load depends on, so a new choice in the store is enough to fetch its
  // report.
  const report = useReport(selectedMonth);
  const [isPicking, setPicking] = useState(false);
  // Undefined means that no popup is open. One value for the whole card also means that two can't
  // be open together.
  const [popup, setPopup] = useState<Popup>();
  const label = monthLabelOf(selectedMonth);
  const closePopup = () => setPopup(undefined);

  // Months that failed to load are asked for again at this tap, as the picker has no list without
  // them. The event carries the label of the month shown before any new choice.
  function togglePicker() {
    closePopup();
    setPicking(!isPicking);
    if (months.hasFailed) months.reload();
    trackEvent(SHOP_PERFORMANCE_EVENTS.MONTH_SELECTED_CLICKED, { Old_Selected_Month: label });
  }

  // Has to stay below the hooks, since React needs the same hooks to run in each render.
  if (report.isLoading) return <ShopPerformanceLoader />;

  return (
    <View
      // Asked only when no control has taken the tap.
      onStartShouldSetResponder={() => popup !== undefined}
      onResponderRelease={closePopup}
      style={styles.page}
    >
      <View style={styles.header}>
        <BackButton tintColor={colors.white} onPress={goBack} alwaysEnable />
        <Typography role="heading" variant="subtitle_16" style={[styles.white, styles.title]}>
          {t('screens/ShopPerformance/index/shopPerformance')}
        </Typography>
        <Touchable testID={TestIds.month_selected} onPress={togglePicker} style={styles.month}>
          <Typography variant="body_text_2" style={styles.white}>
            {label}
          </Typography>
          <Icon name="chevronDown" size={16} color={colors.white} strokeWidth={2.5} />
        </Touchable>
      </View>
      {report.hasFailed ? (
        <FailedLoad onRetry={report.reload} />
      ) : (
        <>
          <View style={styles.summary}>
            <Card popup={popup} setPopup={setPopup} />
          </View>
          <TabView closePopup={closePopup} />
        </>
      )}
      <MonthPickerModal visible={isPicking} setVisible={setPicking} month={label} />
    </View>
  );
}

/**
 * The summary's zIndex keeps what hangs out of the card above the tabs, which come later and would
 * be painted over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.reportHeader,
  },
  white: { color: colors.white },
  title: { flex: 1 },
  month: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12, paddingLeft: 6 },
  summary: { zIndex: 1, backgroundColor: colors.reportHeader },
});
