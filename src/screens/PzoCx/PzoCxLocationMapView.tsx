/*
 * Shows one place on a map that fills the screen, with a back button over it. The coordinates come
 * from the route and are checked before the map's region is built.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { PinMap } from '@/components/ui/map/PinMap';
import { regionAround } from '@/components/ui/map/types';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

const CITY_CENTRE = { latitude: 28.4595, longitude: 77.0266 };

/**
 * Text that is no number gives NaN, which fails the comparison and becomes 0, as does a value out
 * of range. The caller takes 0 as missing: a latitude of '95' ends up as 28.4595. Each coordinate
 * falls back on its own.
 */
function degreesOf(sent: unknown, most: number) {
  const degrees = Number.parseFloat(String(sent));
  return Math.abs(degrees) <= most ? degrees : 0;
}

/** One place, on a map that stands still. */
export function PzoCxLocationMapView() {
  const t = useT();
  const { goBack } = useAppNavigation();
  const params = useRouteParams<'PzoCxLocationMapView'>();
  const region = regionAround({
    latitude: degreesOf(params.latitude, 90) || CITY_CENTRE.latitude,
    longitude: degreesOf(params.longitude, 180) || CITY_CENTRE.longitude,
  });

  return (
    <View style={styles.screen}>
      <PinMap region={region} mapType="terrain" />
      <IconButton name="back" label={t('common/back')} style={styles.back} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
