import type { CmsEntity } from '../../src/api/records/entity';
import { WHOLE_SHOP_LIST } from '../../service/pages/catalogue';
import { orderIds } from '../../service/trade/firstDay/orders';
import type { Visits } from './types';

export const homeVisits: Visits = {
  Home: { isFirstScreen: true },
  DynamicCMSListing: { params: { entityId: WHOLE_SHOP_LIST } },
  ImageModal: {
    async params({ get }) {
      const { products } = await get<CmsEntity>(`/cms/item?id=${WHOLE_SHOP_LIST}`);
      return {
        imageList: products?.slice(0, 2).map((product) => ({ url: product?.product_image })),
        imageIndex: 0,
      };
    },
  },
  OTPVerification: { params: { action: 'confirmDelivery', id: orderIds.needsCode } },
};
