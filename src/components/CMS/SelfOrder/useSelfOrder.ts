import { trackEvent } from '@/analytics/AnalyticsTracker';
import { openLink } from '@/routes/openLink';
import { useDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { viewCartLiteRequest, viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';

import { usePageRoute } from '../pageRoute';
import type { WidgetProps } from '../types';

export const ORDER_FOR_YOURSELF = 'खुद के लिए आर्डर लगाएं';

/** Gives the step that makes the leader their own customer and then follows the banner's link. */
export function useSelfOrder({ link, link_type }: WidgetProps, eventName: string) {
  const dispatch = useDispatch();
  const { routeName } = usePageRoute();
  const user_id = useAppSelector((state) => selectUser(state)?.user_id) ?? '';

  return function orderForSelf() {
    trackEvent(eventName, { screen: routeName });
    const self = { user_id, user_name: 'खुद के लिए' };
    // Until the leader's own cart has come, the former customer's must not pass for it.
    dispatch(viewCartLiteSuccess({ result: [], cartTotal: {} }, user_id));
    dispatch(viewCartLiteRequest(self));
    dispatch(setSelectedContact(self));
    openLink(link, link_type);
  };
}
