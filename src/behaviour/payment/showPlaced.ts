import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import type { SentParams } from '@/routes/params';

import { sayOfOrder } from './alerts';
import type { EndedOrder } from './purchase';

/** The success screen takes the place of the order's page. It covers nothing that she has gone on to. */
export function showPlaced(order: EndedOrder<unknown>, receipt: SentParams<'PlaceOrderSuccess'>) {
  if (order.isOnView) return NavigationService.replace('PlaceOrderSuccess', receipt);
  const placed = t('screens/PlaceOrderSuccess/PlaceOrderSuccess/orderPlacedMsg');
  void sayOfOrder(order, placed, [
    {
      text: t('screens/PlaceOrderSuccess/OrderDetailsSection/viewOrderDetails'),
      onPress: () =>
        NavigationService.push('PlaceOrderSuccess', { ...receipt, isFromMessage: true }),
    },
    { text: t('common/ok') },
  ]);
}
