import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { viewCartLite } from '@/api/cart';
import { type CompletedOrder, completePayment, placeOrder } from '@/api/checkout';
import type { Manner } from '@/api/client';
import { recordOf } from '@/api/outcome';
import type { Contact } from '@/api/records/contact';
import type { OrderCompletion } from '@/api/records/payment';
import { type Id, isRecord, type OpenRecord } from '@/api/reply';
import { whatsAppOpt } from '@/api/signIn';
import {
  noteCustomer,
  sayFailedUnlessLeft,
  sayNotPaid,
  sayNotPlaced,
} from '@/behaviour/payment/alerts';
import { isPaidOnline } from '@/behaviour/payment/completions';
import type { EndedOrder, OrderRequest, Purchase } from '@/behaviour/payment/purchase';
import { showPlaced } from '@/behaviour/payment/showPlaced';
import { lookUntilAnswered } from '@/behaviour/sendOnce';
import { CART_ORDERS } from '@/components/cart/cartOrders';
import { t } from '@/i18n';
import { availablePaymentMethods } from '@/platform/paymentGateway/constants';
import { showLongToast } from '@/platform/toast';
import { changesSoFar } from '@/store/changes';
import { getUserDetailsByTokenRequest, selectLeaderId, selectUser } from '@/store/slices/auth';
import {
  getAddedProductListIds,
  resetCart,
  selectCart,
  selectCartItems,
  selectHasCart,
  viewCartLiteSuccess,
} from '@/store/slices/cart';
import { selectSelectedContact, setSelectedContact } from '@/store/slices/customer';
import { getAllOrdersReq } from '@/store/slices/orders';
import { silentRefresh } from '@/store/slices/refresh';
import { store } from '@/store/store';

import { readTrackingInfo } from './trackingInfo';

export type OrderChoices = { customerId: Id; paymentMethod: string; isWhatsappOpted: boolean };

/** `cart` is what the order's events say of it. With `removeUnavailable`, the service's cart keeps what is sold out. */
type CartOrder = OrderChoices & { cart: OpenRecord; removeUnavailable: boolean };

function describeCart() {
  const cart = selectCart(store.getState());
  const units = cart.cartItems.reduce((sum, line) => sum + (line.quantity ?? 0), 0);
  return {
    total_quantity: units || '',
    total_items: cart.cartItems.length || '',
    ...getAddedProductListIds(cart),
  };
}

export function cartOrder(
  choices: OrderChoices,
  removeUnavailable: boolean,
): OrderRequest<CartOrder> {
  const customer = selectSelectedContact(store.getState());
  if (customer) noteCustomer(customer);
  return {
    method: choices.paymentMethod,
    details: { ...choices, cart: describeCart(), removeUnavailable },
    create: async () =>
      placeOrder({
        userId: choices.customerId,
        language: 'hi',
        paymentMethod: choices.paymentMethod,
        groupBuy: false,
        fromCart: true,
        removeUnavailable,
        trackingInfo: await readTrackingInfo(),
      }),
  };
}

const summaryOf = ({ completion, details }: EndedOrder<CartOrder>) => ({
  payment_method: availablePaymentMethods[isPaidOnline(completion) ? 'juspay' : 'cod'],
  ...details.cart,
});

async function complete(completion: OrderCompletion, manner: Manner) {
  const receipt = recordOf(await completePayment(completion, manner));
  if (!isRecord(receipt.eventPayload)) throw new Error('complete-order-3 brought no eventPayload');
  return receipt;
}

/** Something lies in the store's cart that was not ordered. */
function hasMore({ details }: EndedOrder<CartOrder>) {
  const hasChanged = JSON.stringify(describeCart()) !== JSON.stringify(details.cart);
  return hasChanged && selectCartItems(store.getState()).length > 0;
}

function letCustomerGo() {
  store.dispatch(resetCart());
  store.dispatch(setSelectedContact(false));
}

/** The customer is let go, unless something was added since the order went out: it waits for the next. */
async function leaveCart(order: EndedOrder<CartOrder>) {
  const { customerId } = order.details;
  const isOthers = (chosen?: Contact) => chosen && String(chosen.user_id) !== String(customerId);
  const state = store.getState();
  const customer = selectSelectedContact(state);
  if (isOthers(customer)) return;
  const isOver = selectHasCart(state) && !hasMore(order);
  if (isOver) letCustomerGo();
  if (!customer || (isOver && order.details.removeUnavailable)) return;

  const askedAt = changesSoFar();
  const cart = await lookUntilAnswered(() =>
    viewCartLite({ userId: customerId }, { isQuiet: true }).then(recordOf),
  );
  const now = store.getState();
  const chosen = selectSelectedContact(now);
  const hasLeft = selectLeaderId(now) !== selectLeaderId(state);
  if (!cart || hasLeft || isOthers(chosen)) return;
  store.dispatch(viewCartLiteSuccess(cart, customerId, askedAt));
  if (selectCartItems(store.getState()).length > 0) store.dispatch(setSelectedContact(customer));
  else if (!chosen || chosen === customer) letCustomerGo();
}

function onCompleted(receipt: CompletedOrder, order: EndedOrder<CartOrder>) {
  const { payment_method, amount_after_discount, cart_value, ...payload } =
    receipt.eventPayload ?? {};
  trackEvent(ORDER_FLOW_EVENTS.ORDER_COMPLETE, {
    ...summaryOf(order),
    ...payload,
    payment_status: payment_method,
    payable_amount: amount_after_discount,
    total_cart_value: cart_value,
  });
  if (selectUser(store.getState()).whatsapp_opted_in !== true)
    void whatsAppOpt(order.details.isWhatsappOpted).catch(() => {});

  store.dispatch(silentRefresh());
  store.dispatch(getAllOrdersReq({ offset: 0, limit: 10, replace: true, orderCompleted: true }));
  store.dispatch(getUserDetailsByTokenRequest());
  // She is about to order what she has added.
  if (order.isUnasked && order.isOnView && hasMore(order)) {
    showLongToast(t('screens/PlaceOrderSuccess/PlaceOrderSuccess/orderPlacedMsg'));
  } else {
    showPlaced(order, {
      splitOrders: receipt.orders ?? [],
      billingDetails: receipt.billingDetails ?? [],
      commission: receipt.commission,
      orderId: payload.order_id ?? '',
    });
  }
  // Not awaited: the next order may go out meanwhile.
  void leaveCart(order);
}

function onRefused(order: EndedOrder<CartOrder>) {
  trackEvent(ORDER_FLOW_EVENTS.ORDER_CANCELLED, { payload: summaryOf(order) });
  if (order.details.paymentMethod === availablePaymentMethods.cod) sayNotPlaced(order);
  else sayNotPaid(order);
}

export const cartPurchase: Purchase<CartOrder, CompletedOrder> = {
  ...CART_ORDERS,
  customerOf: ({ customerId }) => customerId,
  complete,
  onCompleted,
  onRefused,
  onNotPaid: sayFailedUnlessLeft,
};
