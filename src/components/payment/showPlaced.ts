import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/routes/NavigationService';
import type { SentParams } from '@/routes/params';

import type { EndedOrder } from './purchase';

/** The success screen takes the place of the order's page. It covers nothing that she has gone on to. */
export function showPlaced(
  { isOnView }: EndedOrder<unknown>,
  receipt: SentParams<'PlaceOrderSuccess'>,
) {
  if (isOnView) return NavigationService.replace('PlaceOrderSuccess', receipt);
  showAlert('', t('screens/PlaceOrderSuccess/PlaceOrderSuccess/orderPlacedMsg'), [
    {
      text: t('screens/PlaceOrderSuccess/OrderDetailsSection/viewOrderDetails'),
      onPress: () => NavigationService.push('PlaceOrderSuccess', receipt),
    },
    { text: t('common/ok') },
  ]);
}
