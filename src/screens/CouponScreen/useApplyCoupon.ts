/*
 * Sends a coupon code for the given customer, and on acceptance records the choice, reloads the
 * cart and leaves the page. List, sheet and typed field all pass through the same apply step, and
 * through one useOneAtATime, whose busy flag is handed to the page.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { COUPON_FLOW_EVENTS } from '@/analytics/eventGroups';
import { applyCouponCode } from '@/api/cart';
import type { CouponRecord } from '@/api/records/cartPage';
import type { Id, OpenRecord } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { asCartChange } from '@/components/cart/cartChanges';
import { chosenCustomerId } from '@/components/cart/chosenCustomer';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { getAllCartItems, toggleCartFetching } from '@/store/slices/cart';

/** The three ways to apply a coupon differ only in what their events say. */
export function useApplyCoupon(user_id: Id) {
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const { cart_items = '', cart_value = '' } = useRouteParams<'CouponScreen'>();
  const { run, isBusy } = useOneAtATime();
  const about = { user_id, cart_items, cart_value };

  async function apply(couponCode: string | undefined, eventFields: OpenRecord) {
    // A refusal ends here: no "selected" event, no reload, and the page stays open.
    if (!(await ifAccepted(asCartChange(applyCouponCode({ couponCode, user_id }))))) return;
    trackEvent(COUPON_FLOW_EVENTS.COUPON_SELECTED, { ...about, ...eventFields });
    // The leader may have gone on to another customer, whose cart the store holds by now.
    if (chosenCustomerId() === String(user_id)) {
      dispatch(toggleCartFetching());
      dispatch(getAllCartItems(user_id));
    }
    // Runs even if the customer has changed meanwhile; just the cart reload depends on that.
    goBack();
  }

  // The extra fields are spread last here, and these in turn after "about" in the event, so a
  // caller can override either.
  const select = ({ coupon_code }: CouponRecord, fields?: OpenRecord) =>
    void run(() => apply(coupon_code, { coupon: coupon_code, source: 'Selection', ...fields }));

  return {
    isApplying: isBusy,
    applyFromList: (coupon: CouponRecord) => select(coupon),
    // The blanks replace the cart_items and cart_value from the route, which the list's event does
    // carry.
    applyFromSheet: (coupon: CouponRecord) => select(coupon, { cart_items: '', cart_value: '' }),
    applyTyped: (code: string) =>
      void run(() => {
        const source = 'Manually';
        // Sent before the request, so it also counts codes that are refused. The event after
        // acceptance names the code coupon_name instead of coupon.
        trackEvent(COUPON_FLOW_EVENTS.COUPON_APPLIED, { ...about, coupon: code, source });
        return apply(code, { coupon_name: code, source });
      }),
  };
}
