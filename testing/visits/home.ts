/*
 * Supplies the home screens and the pages opened from them. Some params are fixed ids of seeded
 * pages, while the story, web page and image visits are functions, since they need the running
 * service's content or its origin.
 */
import { pageAddress } from '../../service/media/addresses';
import { WHOLE_SHOP_LIST } from '../../service/pages/catalogue';
import { GREETINGS_PAGE } from '../../service/pages/greetings';
import { STORY_ROW } from '../../service/pages/stories';
import { courseId } from '../../service/pages/training';
import { orderIds } from '../../service/trade/firstDay/orders';
import type { CmsEntity } from '../../src/api/records/entity';
import type { Visits } from './types';

export const homeVisits: Visits = {
  Home: { isFirstScreen: true },
  DynamicCMSListing: { params: { entityId: WHOLE_SHOP_LIST } },
  DailyGreetings: { params: { entityId: GREETINGS_PAGE } },
  TrainingVideoListing: { params: { cms_item_id: courseId(0) } },
  Story: {
    async params({ get }) {
      const { list_items } = await get<CmsEntity>(`/cms/item?id=${STORY_ROW}`);
      // `id` comes after the spread, so the list's own `cms_item_id` replaces any `id` inside
      // `data`.
      const cmsIds = list_items?.map((list) => ({ ...list?.data, id: list?.cms_item_id }));
      return { cmsIds, list_position: 0 };
    },
  },
  WebView: {
    params: ({ origin }) => ({
      url: pageAddress(origin, 'tip-en'),
      title: 'Tip of the day',
      showHeader: 'true',
    }),
  },
  ImageModal: {
    async params({ get }) {
      const { products } = await get<CmsEntity>(`/cms/item?id=${WHOLE_SHOP_LIST}`);
      // Takes at most two product images and starts at index 0, the first of them.
      return {
        imageList: products?.slice(0, 2).map((product) => ({ url: product?.product_image })),
        imageIndex: 0,
      };
    },
  },
  OTPVerification: { params: { action: 'confirmDelivery', id: orderIds.needsCode } },
};
