/*
 * Tells a leader that the area is not served and offers to change the location. Opening it reports
 * a landing and puts the back key under the exit question. The button reports its own event, then
 * opens the map with the params this screen was given.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { NON_SERVICEABLE_EVENTS } from '@/analytics/eventGroups';
import { withGetLocationAndNavigate } from '@/components/location/withGetLocationAndNavigate';
import { Button } from '@/components/ui/buttons/Button';
import { HeaderWordmark } from '@/components/ui/pictures/HeaderWordmark';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useExitOnSecondBack } from '@/routes/exitQuestion';
import type { RouteParams } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { fontFamily, fontSize } from '@/theme/typography';

import { ServiceNotAvailable } from './ServiceNotAvailable';

/**
 * Prefix of the screen's text keys, as in
 * 'screens/LocationServiceablity/NotServiceable/notHereYet'. Changing it changes them all at once,
 * so the translations have to change with it.
 */
const TEXTS = 'screens/LocationServiceablity/NotServiceable';

function NotServiceablePage() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const origin: RouteParams = useRouteParams<'NotServicable'>();
  // The first back press is only counted and the second asks whether to exit; a visit to the map
  // does not reset the count.
  useExitOnSecondBack(TEXTS);
  // The empty list reports the landing once per mount, not on each render.
  useEffect(() => trackEvent(NON_SERVICEABLE_EVENTS.LANDING), []);

  function changeLocation() {
    trackEvent(NON_SERVICEABLE_EVENTS.CHANGE_LOCATION);
    // Passes the origin on, so { fromSupport: true } reaches the map as it came.
    navigate('LocationViaAddress', { ...origin });
  }

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={styles.logo}>
        <HeaderWordmark width={120} height={25} emblemColor={colors.primary} />
      </View>
      <View style={styles.middle}>
        <ServiceNotAvailable />
        <Typography role="heading" variant="title_20" style={styles.title}>
          {t(`${TEXTS}/notHereYet`)}
        </Typography>
        <Typography variant="body_text_1" style={styles.hint}>
          {t(`${TEXTS}/shopElsewhere`)}
        </Typography>
        <Button
          btnText={t(`${TEXTS}/changeLocation`)}
          fontFamily={fontFamily.semiBold}
          fontSize={fontSize.xl}
          buttonWidth="100%"
          height={56}
          borderRadius={12}
          containerStyle={styles.button}
          onPress={changeLocation}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The options take the form of route params: the screen's test passes fromDrawer this way and
 * finds it among the params of 'LocationViaAddress'.
 */
export const NotServiceable = withGetLocationAndNavigate(NotServiceablePage, {
  fromNotServiceable: true,
});

/**
 * flexGrow on the page and on its middle centres the message on a tall phone, and still lets it
 * scroll on a short one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flexGrow: 1 },
  logo: { paddingHorizontal: 12, paddingTop: 32, paddingBottom: 8 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  title: { marginTop: 20, marginHorizontal: 24, textAlign: 'center', color: colors.mediumBlack },
  hint: { marginTop: 8, marginHorizontal: 24, textAlign: 'center', color: colors.lightBlack },
  button: { margin: 20, marginTop: 40 },
});
