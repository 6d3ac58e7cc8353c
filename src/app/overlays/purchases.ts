import type { Purchases } from '@/behaviour/payment/useStoredOrders';

export const purchases: Purchases = {
  'create-order-2': async () => (await import('@/screens/PlaceOrder/cartPurchase')).cartPurchase,
  'create-custom-order': async () =>
    (await import('@/screens/CustomProductScreen/customPurchase')).customPurchase,
  'make-online-payment': async () =>
    (await import('@/screens/Home/PayNow/payNowPurchase')).payNowPurchase,
  'registration-fee': async () =>
    (await import('@/screens/Home/Payment/Registration/feePurchase')).feePurchase,
};
