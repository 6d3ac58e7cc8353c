/*
 * Draws the side menu: the header, the entries the leader may see, the public pages and the
 * log-out row. A hook filters the fixed list of entries by leave rights and app settings, and the
 * component turns the rest into rows. Presses on ordinary entries and pages go through
 * openDrawerItem, which closes the drawer and reports the tap, while the location entry has a
 * wrapped row with its own way to navigate. The drawer itself holds one piece of state, whether
 * the rating tips are open.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { listOf } from '@/api/reply';
import { debounce } from '@/behaviour/debounce';
import { withGetLocationAndNavigate } from '@/components/location/withGetLocationAndNavigate';
import { PlRatingTipsModal } from '@/components/plRating/PlRatingTipsModal';
import { useMayTakeLeave } from '@/components/profile/useMayTakeLeave';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { appVersion, publicSiteBaseURL } from '@/platform/settings';
import { NavigationService } from '@/routes/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';
import { selectPlRating } from '@/store/slices/delayedDataReducer';
import { colors } from '@/theme/colors';

import { DRAWER_INFO_PAGES, DRAWER_MENU_ITEMS, LogoutIcon } from './entries';
import { MenuHeader } from './MenuHeader';
import { signOutFromDrawer } from './signOut';
import { useOpenDrawerItem } from './useOpenDrawerItem';

type Entry = { icon: ReactNode; label: string };

function MenuItem({ icon, label, ...press }: Entry & { onPress: () => void; testID?: string }) {
  return (
    <Touchable {...press} style={styles.row}>
      {icon}
      <Typography variant="body_text_1" style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * Made once for the module, because a debounce created during a render would be a new one each
 * time and couldn't join taps from different renders. The step is an argument, as
 * getLocationAndNavigate reaches the row only through its props.
 */
const afterLastTap = debounce((step: () => unknown) => step(), 400);

/**
 * Wrapped outside WalletDrawer so that the component type stays the same; a type created in a
 * render would remount the row each time. The injected function is taken out of the props, and the
 * rest goes on to MenuItem.
 */
const LocationMenuItem = withGetLocationAndNavigate<Entry>(
  ({ getLocationAndNavigate, ...entry }) => (
    <MenuItem {...entry} onPress={() => afterLastTap(getLocationAndNavigate)} />
  ),
  { fromSignUp: false, fromProfile: false, fromDrawer: true },
);

/**
 * Filtering keeps the order of DRAWER_MENU_ITEMS. Leave depends on the leader alone, and the
 * language entry goes when the setting lists this very app version: [appVersion] hides it, null
 * leaves it in place.
 */
function useShownItems() {
  const mayTakeLeave = useMayTakeLeave();
  const oneLanguageVersions = useAppSelector((root) => selectAppSettings(root).MULTILANG_DISABLED);
  return DRAWER_MENU_ITEMS.filter(({ route }) => {
    if (route === 'Vacation') return mayTakeLeave;
    return route !== 'LanguageSelection' || !listOf(oneLanguageVersions).includes(appVersion);
  });
}

/** The side menu. */
export function WalletDrawer() {
  const t = useT();
  const items = useShownItems();
  const rating = useAppSelector(selectPlRating)?.overall_rating;
  const openDrawerItem = useOpenDrawerItem();
  const [showsTips, setShowsTips] = useState(false);

  // Closing the drawer doesn't reset showsTips; the modal receives the setter so that it can close
  // itself.
  function showTips() {
    trackEvent(SHOP_PERFORMANCE_EVENTS.RATING_VIEWED, { screen: 'Hamburger menu Pl Rating' });
    setShowsTips(true);
    NavigationService.closeDrawer();
  }

  // The flags are the strings 'false' and 'true', not booleans. As the page opens through
  // openDrawerItem, the tap is reported under the route, so each of these pages counts as
  // 'WebView'.
  function openPage(title: string, path: string) {
    const url = publicSiteBaseURL + path;
    openDrawerItem('WebView', { useToken: 'false', title, showHeader: 'true', url });
  }

  // The drawer closes before the service has answered, so it's closed even when signing out fails.
  function logOut() {
    NavigationService.closeDrawer();
    return signOutFromDrawer();
  }

  return (
    <>
      <ScrollView testID={TestIds.hamburger_drawer_view}>
        <MenuHeader onRatingPress={showTips} />
        <View style={styles.group}>
          {items.map(({ text, route, icon }) => {
            // The entry's text is the last part of a dictionary key: 'orders' is looked up as
            // 'screens/Wallet/WalletDrawer/orders'.
            const entry = { icon, label: t(`screens/Wallet/WalletDrawer/${text}`) };
            // This row doesn't call openDrawerItem, so the events sent there aren't sent for it.
            return route === 'LocationViaAddress' ? (
              <LocationMenuItem key={route} {...entry} />
            ) : (
              <MenuItem
                key={route}
                {...entry}
                testID={`${route}-${TestIds.tab}`}
                onPress={() => openDrawerItem(route)}
              />
            );
          })}
        </View>
        <View style={styles.group}>
          {DRAWER_INFO_PAGES.map(({ title, path }) => (
            <Touchable
              key={path}
              testID={`${title}-${TestIds.tab}`}
              onPress={() => openPage(title, path)}
              style={styles.row}
            >
              <Typography variant="body_text_3" style={styles.page}>
                {title}
              </Typography>
            </Touchable>
          ))}
        </View>
        <Touchable onPress={logOut} style={[styles.row, styles.logOut]}>
          <Typography variant="body_text_2" style={styles.label}>
            Log out
          </Typography>
          <LogoutIcon />
        </Touchable>
      </ScrollView>
      <PlRatingTipsModal visible={showsTips} setVisible={setShowsTips} rating={rating} />
    </>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: 6, borderBottomWidth: 1, borderBottomColor: colors.lighterBlack },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 44,
    paddingHorizontal: 20,
  },
  label: { flex: 1, color: colors.mediumBlack },
  page: { color: colors.lightBlack },
  logOut: { minHeight: 56 },
});
