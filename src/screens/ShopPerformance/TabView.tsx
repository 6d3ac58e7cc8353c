/*
 * Shows the month's sales in three tabs, by customer, product type and item, each with a count in
 * its label and a list below. The rows come from the store and are turned into one common line
 * shape, so a single list component serves all three. Changing the tab, or coming into view,
 * closes the card's popup and reports the tab.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { useOnView } from '@/behaviour/useOnView';
import { TopTabs, type TopTabsHandle } from '@/components/ui/pagers/TopTabs';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useThisMonth } from '@/i18n/useDates';
import { useAppSelector } from '@/store/hooks';
import { selectShopPerformance } from '@/store/slices/shopPerformance';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/scaledStyles';

import { customerLine, itemLine, productTypeLine } from './salesLines';
import { SalesList } from './SalesList';

const TEXTS = 'screens/ShopPerformance';
const REPORT_AFTER_MS = 200;
/**
 * 99 rows read "99", and 100 read "99+", which keeps the badge small.
 */
const LARGEST_COUNT = 99;

/**
 * The name picks the tab's lines and is also sent in the events, so renaming one changes both. The
 * other values are the ends of text keys; counts names the word for what a row's number counts.
 */
const TABS = [
  { name: 'CX', title: 'Customers', counts: 'orders', none: 'CustomerNotOrdered' },
  { name: 'P-type', title: 'ProductType', counts: 'customers', none: 'NotSoldAnyProduct' },
  { name: 'SKU', title: 'Items', counts: 'quantity', none: 'NotSoldAnyItem' },
] as const;

function TabLabel({ title, count, isShown }: { title: string; count: number; isShown: boolean }) {
  return (
    <View style={styles.label}>
      <Typography variant={isShown ? 'body_text_2' : 'body_text_3'} style={isShown && styles.shown}>
        {title}
      </Typography>
      <Typography variant="caption_3" style={[styles.badge, isShown && styles.shownBadge]}>
        {count > LARGEST_COUNT ? `${LARGEST_COUNT}+` : count}
      </Typography>
    </View>
  );
}

export function TabView({ closePopup }: { closePopup: () => void }) {
  const t = useT();
  const tabs = useRef<TopTabsHandle>(null);
  const { selectedMonth, ...report } = useAppSelector(selectShopPerformance);
  // Completes the key of the empty text: for an earlier month 'NotSoldAnyItem' becomes
  // 'NotSoldAnyItemInPrevMonth'. Both forms must exist for each tab.
  const when = selectedMonth === useThisMonth() ? '' : 'InPrevMonth';
  // The keys must match the names in TABS. Only the customer line needs the month, which it puts
  // into its event.
  const lines = {
    CX: report.customerDetails.map((row) => customerLine(row, selectedMonth)),
    'P-type': report.productDetails.map(productTypeLine),
    SKU: report.itemDetails.map(itemLine),
  };

  // The popup closes at once, while the event waits 200 ms. The name is fixed at the call, so a
  // further change of tab in that time doesn't alter it.
  function noteTab(tab_name: string | undefined, type: 'click' | 'swipe') {
    closePopup();
    setTimeout(
      () => trackEvent(SHOP_PERFORMANCE_EVENTS.SHOP_PERFORMANCE_TAB_VIEWED, { tab_name, type }),
      REPORT_AFTER_MS,
    );
  }

  // Coming into view has no press behind it and counts as a swipe. The shown tab is read from the
  // handle at that moment, so a return from a row reports the tab the user had left.
  useOnView(() => noteTab(tabs.current?.shown, 'swipe'));

  return (
    <TopTabs
      ref={tabs}
      indicatorStyle={styles.indicator}
      onChange={(name, by) => noteTab(name, by === 'press' ? 'click' : 'swipe')}
      tabs={TABS.map(({ name, title, counts, none }) => ({
        name,
        // A function, because the label's look depends on whether its tab is the shown one.
        label: (isShown) => (
          <TabLabel
            title={t(`${TEXTS}/TabView/${title}`)}
            count={lines[name].length}
            isShown={isShown}
          />
        ),
        content: (
          <SalesList
            tab={name}
            lines={lines[name]}
            countWord={t(`${TEXTS}/Components/Card/${counts}`)}
            emptyText={t(`${TEXTS}/TabView/${none}${when}`)}
            rowHeight={name === 'SKU' ? 68 : normalize(58)}
            closePopup={closePopup}
          />
        ),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  indicator: { height: 3 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  shown: { color: colors.primary },
  badge: {
    minWidth: 22,
    lineHeight: 22,
    borderRadius: 11,
    textAlign: 'center',
    color: colors.lightBlack,
    backgroundColor: colors.mercury,
  },
  shownBadge: { color: colors.white, backgroundColor: colors.primary },
});
