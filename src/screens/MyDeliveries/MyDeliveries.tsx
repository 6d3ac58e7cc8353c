/*
 * Lays out the header and three tabs of deliveries, and reports which tab is seen. Tab changes
 * arrive through the pager's `onChange`, while opening or returning to the screen goes through
 * `useOnView`, which asks the pager for its current tab through a ref. Both paths end in
 * `reportTab`, so the events have one shape. The tab contents load their own data; nothing is
 * handed to them from here.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_DELIVERY_EVENTS } from '@/analytics/eventGroups';
import { useOnView } from '@/behaviour/useOnView';
import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { TopTabs, type TopTabsHandle } from '@/components/ui/pagers/TopTabs';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { ReturnsOrders } from './components/ReturnsOrders';
import { PrevReturnsOrders, UpcomingReturnsOrders } from './components/WeekTabs';

const screen = 'My Delivery';

/**
 * `name` identifies a tab in events and in `tabs.open('upcoming')`, which the notice for a
 * rescheduled day calls, so renaming it affects both. `text` only completes the label's key, which
 * is why `past` can be labelled by `previous`.
 */
const TABS = [
  { name: 'today', text: 'today', Content: ReturnsOrders },
  { name: 'upcoming', text: 'upcoming', Content: UpcomingReturnsOrders },
  { name: 'past', text: 'previous', Content: PrevReturnsOrders },
] as const;

/**
 * `tab` may be undefined because the pager's ref is empty until it has mounted.
 */
const reportTab = (tab: string | undefined, type: 'click' | 'swipe') =>
  trackEvent(MY_DELIVERY_EVENTS.TAB_CLICKED, { screen, tab, type });

function Header() {
  const t = useT();
  const { navigate, toggleDrawer } = useAppNavigation();

  function openAllOrders() {
    trackEvent(MY_DELIVERY_EVENTS.ORDERS_CLICKED, { screen });
    navigate('OrdersList', { screen_name: 'all orders' });
  }

  return (
    <View style={styles.header}>
      <IconButton name="menu" label={t('screens/Home/HomeSearch/menu')} onPress={toggleDrawer} />
      <Typography role="heading" variant="title_20" numberOfLines={1} style={styles.title}>
        {t('screens/MyDeliveries/title')}
      </Typography>
      <Button
        btnText={t('screens/MyDeliveries/allOrdersBtn')}
        buttonColor={colors.white}
        borderColor={colors.primary}
        textColor={colors.primary}
        buttonWidth={normalize(94)}
        height={32}
        borderRadius={8}
        fontSize={13}
        onPress={openAllOrders}
      />
    </View>
  );
}

/** What comes to the leader and what goes back: today, in the coming week and in the past one. */
export function MyDeliveries() {
  const t = useT();
  const tabs = useRef<TopTabsHandle>(null);

  // The ref is read when the screen comes into view, not while rendering, so coming back from the
  // orders reports the tab that was left open. It counts as a swipe because no tab was pressed.
  useOnView(() => reportTab(tabs.current?.shown, 'swipe'));

  return (
    <View style={styles.screen}>
      <Header />
      <TopTabs
        ref={tabs}
        tabs={TABS.map(({ name, text, Content }, index) => ({
          name,
          label: t(`screens/MyDeliveries/${text}`),
          testID: `${index}-tab`,
          content: <Content />,
        }))}
        onChange={(name, by) => reportTab(name, by === 'press' ? 'click' : 'swipe')}
      />
    </View>
  );
}

/**
 * The title takes the width that the menu and the fixed-width button leave, and is cut to one line
 * there.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 4,
    paddingRight: 16,
  },
  title: { flex: 1, color: colors.mediumBlack },
});
