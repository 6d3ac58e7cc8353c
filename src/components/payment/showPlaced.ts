import { t } from '@/i18n';
import { showLongToast } from '@/platform/toast';
import { NavigationService } from '@/routes/NavigationService';
import type { SentParams } from '@/routes/params';

import type { EndedOrder } from './purchase';

/** The success screen, or only a toast for a leader who has not just pressed. */
export function showPlaced(
  { isOnView, isUnasked }: EndedOrder<unknown>,
  receipt: SentParams<'PlaceOrderSuccess'>,
) {
  if (isUnasked) showLongToast(t('screens/PlaceOrderSuccess/PlaceOrderSuccess/orderPlacedMsg'));
  else NavigationService[isOnView ? 'replace' : 'push']('PlaceOrderSuccess', receipt);
}
