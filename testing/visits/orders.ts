/*
 * Opens the order screens on two seeded orders, one to deliver and one returnable. Only product
 * selection has to ask the service first, because it needs a whole item and not just an id.
 */
import { orderIds } from '../../service/trade/firstDay/orders';
import type { OrderReturnData } from '../../src/api/records/orderDetails';
import type { Scene, Visits } from './types';

/**
 * Gives the first item of the returnable order, or undefined when the answer has no items.
 */
const returnableProduct = async ({ get }: Scene) =>
  (await get<OrderReturnData>(`/leader/rvp/order-v2/${orderIds.returnable}`)).items?.[0];

export const orderVisits: Visits = {
  OrderDetails: { params: { order_id: orderIds.toDeliver } },
  SelectProduct: { params: async (scene) => ({ rvpData: await returnableProduct(scene) }) },
  OrderSupport: { params: { isFrom: 'return', quantity: 1 } },
  ReturnCompleteOrder: { params: { order_id: orderIds.toDeliver } },
  RateOrder: { params: { for_order: true, order_id: orderIds.returnable, rating_pl: 3 } },
};
