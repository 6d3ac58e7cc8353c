import type { Id, OpenRecord } from '@/api/reply';

export type CartParams = {
  CouponScreen: { cart_value: number };
  PlaceOrderSuccess: {
    splitOrders: OpenRecord[];
    billingDetails: OpenRecord[];
    commission: number | string;
    orderId: Id;
    inventoryOrder: boolean;
  };
};
