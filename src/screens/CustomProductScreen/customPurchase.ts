/*
 * Describes to the payment flow how a custom product is ordered and what follows each ending.
 * customOrder builds the request for one attempt, with the details the endings need later;
 * customPurchase holds the steps common to all attempts. The flow calls create first and,
 * depending on how the payment ends, complete with onCompleted or onRefused, or else onNotPaid.
 * These functions run outside any component, hence the global t and NavigationService.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { completeLeaderPayment, createLeaderPayment } from '@/api/leaderPayments';
import { bodyOf } from '@/api/outcome';
import { formatMoney, roundToPaise } from '@/api/records/money';
import type { CustomSkuRecord } from '@/api/records/product';
import { listOf } from '@/api/reply';
import { sayNotPaid, sayNotPlaced } from '@/behaviour/payment/alerts';
import { isPaidOnline } from '@/behaviour/payment/completions';
import type { EndedOrder, OrderRequest, Purchase } from '@/behaviour/payment/purchase';
import { showPlaced } from '@/behaviour/payment/showPlaced';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { availablePaymentMethods, juspayStatus } from '@/platform/paymentGateway/constants';
import { NavigationService } from '@/routes/NavigationService';

/**
 * Fixed when the order is made, because the page resets its quantity once an order is completed or
 * unconfirmed.
 */
type CustomOrder = { quantity: number; total: number; photos: string[] };

/**
 * Rounded after multiplying, since decimals pick up noise: 0.1 × 3 is 0.30000000000000004 in
 * floating point. For 249.50 and 2 the total is 499.
 */
export const totalOf = ({ payable_amount }: CustomSkuRecord, quantity: number) =>
  roundToPaise(Number(payable_amount) * quantity);

export const customOrder = (
  product: CustomSkuRecord,
  quantity: number,
): OrderRequest<CustomOrder> => ({
  method: availablePaymentMethods.juspay,
  details: {
    quantity,
    total: totalOf(product, quantity),
    photos: [...listOf(product.product_images)],
  },
  // The event goes out before the request, so it also counts orders the service then turns down.
  // The total is not sent; it serves the success page.
  create() {
    trackEvent('Payment Widget Clicked', { source: 'homepage' });
    return createLeaderPayment({
      sku_id: product.sku_id,
      sku_type: product.sku_type,
      total_quantity: quantity,
      language: 'hi',
      paymentMethod: availablePaymentMethods.juspay,
      groupBuy: false,
      fromCart: true,
      removeUnavailable: false,
      trackingInfo: {},
    });
  },
});

/**
 * The receipt is not used: everything shown comes from the details kept with the order and from
 * its completion. One product makes one split order, so num_items is 1 whatever the quantity.
 */
function onCompleted(_receipt: unknown, order: EndedOrder<CustomOrder>) {
  const { quantity, total, photos } = order.details;
  const { order_id } = order.completion;
  trackEvent('SKU Payment Done');
  showPlaced(order, {
    inventoryOrder: true,
    splitOrders: [
      { order_id, edd: null, num_items: 1, num_quantity: quantity, item_photos: photos },
    ],
    billingDetails: [
      { text: t('screens/CustomProductScreen/Price'), value: formatMoney(total) },
      { text: t('screens/CustomProductScreen/Delivery'), value: 'free', amountGreen: true },
    ],
  });
}

function onRefused(order: EndedOrder<CustomOrder>) {
  const { quantity } = order.details;
  // Judged by how the order ended, not by the method it began with: every order starts as juspay,
  // but the payment page can turn it into cash. Event and message both follow from this.
  const isPaid = isPaidOnline(order.completion);
  const payment_method = availablePaymentMethods[isPaid ? 'juspay' : 'cod'];
  trackEvent(ORDER_FLOW_EVENTS.ORDER_CANCELLED, {
    payload: { payment_method, total_quantity: quantity, total_items: quantity },
  });
  if (isPaid) sayNotPaid(order);
  else sayNotPlaced(order);
}

function onNotPaid(status: unknown) {
  // A timeout leaves the payment open, so the message says it is still processing; any other
  // status counts as failed. Both lead to the list of own orders after OK.
  const reason = status === juspayStatus.timeout ? 'paymentStillProcessing' : 'paymentFailed';
  showAlert('', t(`screens/PlaceOrder/PlaceOrderView/${reason}`), [
    { text: 'OK', onPress: () => NavigationService.navigate('OtherOrdersList') },
  ]);
}

export const customPurchase: Purchase<CustomOrder, unknown> = {
  name: 'create-custom-order',
  outlastsTimeOut: true,
  // Passes on just the body of the reply, which becomes the receipt given to onCompleted.
  complete: async (completion, manner) => bodyOf(await completeLeaderPayment(completion, manner)),
  onCompleted,
  onRefused,
  onNotPaid,
};
