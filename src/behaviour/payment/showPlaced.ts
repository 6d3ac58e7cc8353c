import type { Id } from '@/api/reply';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import type { SentParams } from '@/routes/params';

import { sayOfOrder } from './alerts';
import type { EndedOrder } from './purchase';

/** The success screen takes the place of the order's page. It covers nothing that she has gone on to. */
export function showPlaced(
  { isOnView }: EndedOrder<unknown>,
  receipt: SentParams<'PlaceOrderSuccess'>,
  customerId?: Id,
) {
  if (isOnView) return NavigationService.replace('PlaceOrderSuccess', receipt);
  void sayOfOrder(customerId, t('screens/PlaceOrderSuccess/PlaceOrderSuccess/orderPlacedMsg'), [
    {
      text: t('screens/PlaceOrderSuccess/OrderDetailsSection/viewOrderDetails'),
      onPress: () =>
        NavigationService.push('PlaceOrderSuccess', { ...receipt, isFromMessage: true }),
    },
    { text: t('common/ok') },
  ]);
}
