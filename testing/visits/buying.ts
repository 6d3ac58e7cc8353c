import type { CompletedOrder } from '../../src/api/checkout';
import type { CreatedOrder } from '../../src/api/records/payment';
import type { CustomSkuRecord } from '../../src/api/records/product';
import { skuBySlug } from '../../service/catalogue/shelves';
import type { Scene, Visits } from './types';

const ATTA = 'sunehri-chakki-atta-5kg';

/** While no customer is chosen, the cart is the leader's own. */
async function fillOwnCart({ post }: Scene) {
  for (const slug of [ATTA, 'kolhu-desi-ghee-500ml']) {
    await post('/leader/add-to-cart', { skuId: skuBySlug(slug)?.id, quantity: 1 });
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
  ConfirmOrder: { params: fillOwnCart },
  CouponScreen: { params: fillOwnCart },
  PlaceOrderSuccess: {
    async params(scene) {
      await fillOwnCart(scene);
      const { order_id } = await scene.post<CreatedOrder>('/leader/create-order-2');
      const { orders, billingDetails, commission } = await scene.post<CompletedOrder>(
        '/leader/complete-order-3',
        { order_id, is_cod: 'YES' },
      );
      return { splitOrders: orders, billingDetails, commission, orderId: order_id };
    },
  },
};
