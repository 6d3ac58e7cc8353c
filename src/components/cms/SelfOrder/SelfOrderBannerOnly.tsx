/*
 * Shows the self-order invitation as one pressable picture, with the same action as the larger
 * banner but its own event name and no trial check.
 */
import { useWindowDimensions } from 'react-native';

import { SELF_ORDER_BANNER_ONLY } from '@/analytics/eventGroups';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress, safeRatio } from '@/components/ui/pictures/pictures';
import { Pressable } from '@/components/ui/press/Pressable';

import { cmsStyles } from '../cmsStyles';
import { CmsTexts } from '../hindi';
import type { WidgetProps } from '../types';
import { useSelfOrder } from './useSelfOrder';

/** The invitation to order for oneself, as one picture. */
export function SelfOrderBannerOnly(banner: WidgetProps) {
  const { width } = useWindowDimensions();
  const orderForSelf = useSelfOrder(banner, SELF_ORDER_BANNER_ONLY.PLACE_ORDER);
  // The height follows from the current window width. With the fallback ratio of 360 / 240 = 1.5,
  // a window 360 wide gives a picture 240 high, and turning the device recalculates it.
  const ratio = safeRatio(banner.image_dimension_width, banner.image_dimension_height, 360 / 240);

  return (
    <Pressable
      role="button"
      aria-label={banner.pl_title || CmsTexts.orderForYourself}
      onPress={orderForSelf}
      style={cmsStyles.entityContainer}
    >
      <CachedImage
        source={{ uri: readPictureAddress(banner.image_link) }}
        resizeMode="contain"
        style={{ height: width / ratio }}
      />
    </Pressable>
  );
}
