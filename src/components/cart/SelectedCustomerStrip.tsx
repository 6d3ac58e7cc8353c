/*
 * Ties CartBottomStrip to the store. It reads the chosen customer and the cart, has the cart asked
 * for again through useFollow, and turns the strip's presses into the start of a checkout or the
 * dropping of the customer. Both are reported to analytics.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { useFollow } from '@/behaviour/useFollow';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  selectCartAskedAt,
  selectCartDetails,
  selectCartItems,
  selectHasCart,
  viewCartLiteRequest,
} from '@/store/slices/cart';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';

import { CartBottomStrip } from './CartBottomStrip';
import { useHasUnconfirmedOrder } from './cartOrders';

type Props = {
  /** What "Checkout Started" calls the screen. */
  screen: string;
  beforeOrder?: () => void;
};

/** The chosen customer's cart and the way to its checkout; nothing while nobody is chosen. */
export function SelectedCustomerStrip({ screen, beforeOrder }: Props) {
  const dispatch = useDispatch();
  const { push } = useAppNavigation();
  const customer = useAppSelector(selectSelectedContact);
  const hasCart = useAppSelector(selectHasCart);
  const askedAt = useAppSelector(selectCartAskedAt);
  const lines = useAppSelector(selectCartItems);
  const { total } = useAppSelector(selectCartDetails);
  const isUnconfirmed = useHasUnconfirmedOrder(customer?.user_id ?? '');
  // Until the cart has come, it is asked for again by itself.
  useFollow(['cart'], () => dispatch(viewCartLiteRequest(customer || undefined)), {
    askedAt,
    enabled: !!customer && hasCart,
  });
  // The return stands below the hooks, because React needs the same hooks to run on every render.
  if (!customer) return null;

  function startCheckout() {
    // Units are not lines: lines of 2 and 3 pieces are reported as 5, while the strip shows a
    // count of 2.
    const units = lines.reduce((sum, line) => sum + (line.quantity ?? 0), 0);
    // Runs before the push, so what the caller does at once is done before the next page is asked
    // for.
    beforeOrder?.();
    push('ConfirmOrder');
    trackEvent(ORDER_FLOW_EVENTS.CHECKOUT_STARTED, {
      screen,
      cart_value: total ?? 0,
      cart_quantity: hasCart ? units : '',
    });
  }

  function dropCustomer() {
    // False stands for nobody chosen, upon which the strip disappears.
    dispatch(setSelectedContact(false));
    trackEvent(ORDER_FLOW_EVENTS.CX_CANCELLED);
  }

  // The count is withheld until the cart has come. A 0 in its place would disable the order
  // button.
  return (
    <CartBottomStrip
      name={customer.user_name}
      item={hasCart ? lines.length : undefined}
      total={total}
      isUnconfirmed={isUnconfirmed}
      orderClick={startCheckout}
      onCrossClick={dropCustomer}
    />
  );
}
