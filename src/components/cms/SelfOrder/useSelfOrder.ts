/*
 * Builds the press handler shared by both self-order banners: it reports the event, selects the
 * leader as customer and opens the banner's link.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { useChooseCustomer } from '@/components/customers/useChooseCustomer';
import { openLink } from '@/routes/openLink';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { CmsTexts } from '../hindi';
import { usePageRoute } from '../pageRoute';
import type { WidgetProps } from '../types';

/** Gives the step that makes the leader their own customer and then follows the banner's link. */
export function useSelfOrder({ link, link_type }: WidgetProps, eventName: string) {
  const chooseCustomer = useChooseCustomer();
  const { routeName } = usePageRoute();
  const user_id = useAppSelector((state) => selectUser(state)?.user_id) ?? '';

  return function orderForSelf() {
    trackEvent(eventName, { screen: routeName });
    // The customer is changed before the link opens, so the page behind it starts with the leader
    // selected instead of the previous customer.
    chooseCustomer({ user_id, user_name: CmsTexts.forYourself });
    openLink(link, link_type);
  };
}
