/*
 * Types the parameters of the order, rating and return routes, mixing ids and flags with a record
 * and a callback.
 */
import type { RvpOrderItem } from '@/api/records/orderDetails';
import type { Id } from '@/api/reply';

export type OrdersParams = {
  RateOrder: {
    for_order: boolean;
    rating_pl: number;
    review_pl: Id[];
    order_id: Id;
    /**
     * Either a text or the boolean `true`; a link's "true" is a text.
     */
    delivered_at: string | true;
    modal: boolean;
    /**
     * A callback, so it is absent when a link opens the route.
     */
    refresh: () => void;
  };
  OrdersList: { fromShop: boolean; screen_name: string };
  OrderDetails: {
    order_id: Id;
    goBackScreenName: string;
    fromDeclarationSubmit: boolean;
    screen: string;
  };
  SelectProduct: { rvpData: RvpOrderItem | null; goBackScreenName: string };
  OrderSupport: { isFrom: string; itemId: Id; quantity: number };
  ReturnCompleteOrder: { order_id: Id; goBackScreenName: string };
};
