import type { Amount } from '@/api/records/money';
import type { BillingLine, SplitOrder } from '@/api/records/payment';
import type { Id, OpenRecord } from '@/api/reply';

export type CartParams = {
  CouponScreen: { cart_value: Amount; cart_items: OpenRecord[] };
  PlaceOrderSuccess: {
    splitOrders: SplitOrder[];
    billingDetails: BillingLine[];
    commission: Amount;
    orderId: Id;
    inventoryOrder: boolean;
    /** She was busy with something else, and goes back to it. */
    isFromMessage: boolean;
  };
};
