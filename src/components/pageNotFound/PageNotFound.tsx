import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { Button } from '@/components/ui/buttons/Button';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { EmptyBoxPicture } from './EmptyBoxPicture';

const WAYS_OUT = {
  Home: 'screens/PageNotFound/goToHome',
  ShopPerformance: 'screens/PageNotFound/goToShopPerf',
} as const;

function Apology({ wayOut }: { wayOut: keyof typeof WAYS_OUT }) {
  const t = useT();
  const { navigate } = useAppNavigation();

  return (
    <View testID="page-not-found" style={styles.page}>
      <View style={styles.message}>
        <EmptyBoxPicture />
        <AppText bold center style={styles.apology}>
          {t('screens/PageNotFound/apology')}
        </AppText>
        <AppText
          center
          style={styles.reason}
        >{` ${t('screens/PageNotFound/productNotAvailable')}`}</AppText>
      </View>
      <Button
        btnText={t(WAYS_OUT[wayOut])}
        buttonWidth="100%"
        containerStyle={styles.wayOut}
        onPress={() => navigate(wayOut)}
      />
    </View>
  );
}

export function PageNotFound() {
  const { navigate } = useAppNavigation();
  const [openedWith] = useState(useRouteParams<'PageNotFound'>());
  const wayOut = openedWith.previousScreen === 'ShopPerformance' ? 'ShopPerformance' : 'Home';

  useEffect(() => trackEvent('Not found screen', openedWith), [openedWith]);
  useBackKey(() => {
    navigate(wayOut);
    return true;
  });

  return <Apology wayOut={wayOut} />;
}

/** For a route that no family gives a screen. It may be Home itself, so it leaves the back key alone. */
export function MissingScreen() {
  return <Apology wayOut="Home" />;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 70,
    paddingHorizontal: 20,
  },
  apology: { marginTop: normalize(10), fontSize: normalize(16) },
  reason: { marginTop: normalize(5), fontSize: normalize(16) },
  wayOut: { width: '85%', marginBottom: normalize(20) },
});
