/*
 * Draws a picture that opens the deliveries page, or nothing when there is no positive count to
 * show it for.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { safeRatio } from '@/components/ui/pictures/pictures';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { metrics } from '@/theme/metrics';

import { EntityPicture } from './EntityPicture';
import type { WidgetProps } from './types';

/**
 * The 30 is the banner's two side margins of 15, so both have to change together.
 */
const WIDTH = metrics.screenWidth - 30;

/** Leads to the deliveries, if any were waiting when it was first drawn. */
export function DeliveryBanner(banner: WidgetProps) {
  const t = useT();
  const { navigate } = useAppNavigation();
  // State keeps the first count, so later props neither hide nor reveal the banner.
  const [count] = useState(banner.extra_data?.count);
  // A count that comes as text, such as "3", also draws nothing.
  if (typeof count !== 'number' || count <= 0) return null;

  // On a screen 390 wide, a ratio of 3 gives 360 / 3 = 120.
  const height = WIDTH / safeRatio(banner.image_dimension_width, banner.image_dimension_height);
  return (
    <Touchable
      aria-label={banner.pl_title || t('components/Cards/deliveries')}
      onPress={() => navigate('DeliveryPage')}
      style={styles.banner}
    >
      <EntityPicture image_link={banner.image_link} height={height} borderRadius={10} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ banner: { marginHorizontal: 15, marginVertical: 10 } });
