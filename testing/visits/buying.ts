/*
 * Opens the product, cart and order screens with something to show. The product screens need only
 * params, while the cart screens first put goods into the customer's cart on the service. The
 * success screen goes furthest: it fills the cart, creates an order and completes it, then passes
 * on what the service answered.
 */
import { skuBySlug } from '../../service/catalogue/shelves';
import type { CompletedOrder } from '../../src/api/checkout';
import type { CreatedOrder } from '../../src/api/records/payment';
import type { CustomSkuRecord } from '../../src/api/records/product';
import type { Scene, Visits } from './types';

const ATTA = 'sunehri-chakki-atta-5kg';

const chosen = { user_id: 70001, user_name: 'Asha Mehta' };
const userId = chosen.user_id;

/**
 * Adds one of each product, one request after the other. The result is an empty object because the
 * goods lie in the service's cart, not in the screen's params.
 */
async function fillCart({ post }: Scene) {
  for (const slug of [ATTA, 'kolhu-desi-ghee-500ml']) {
    await post('/leader/add-to-cart', { userId, skuId: skuBySlug(slug)?.id, quantity: 1 });
  }
  return {};
}

export const buyingVisits: Visits = {
  ProductDetails: { params: { slug: ATTA } },
  CustomProductDetails: {
    async params({ post }) {
      const { skus } = await post<{ skus: CustomSkuRecord[] }>(
        '/leader/get-leader-custom-sku-list',
      );
      return { data: skus[0] };
    },
  },
  ConfirmOrder: { chosen, params: fillCart },
  CouponScreen: { chosen, params: fillCart },
  PlaceOrderSuccess: {
    // The steps build on each other: the order is created from the filled cart, and its `order_id`
    // is needed to complete it.
    async params(scene) {
      await fillCart(scene);
      const { order_id } = await scene.post<CreatedOrder>('/leader/create-order-2', { userId });
      const { orders, billingDetails, commission } = await scene.post<CompletedOrder>(
        '/leader/complete-order-3',
        { order_id, is_cod: 'YES' },
      );
      return { splitOrders: orders, billingDetails, commission, orderId: order_id };
    },
  },
};
