/*
 * Turns a CMS entity into the name of the widget that draws it. Types with a fixed widget are
 * looked up in a table, while BANNER and SKU_LIST are decided in code, because their widget
 * depends on other fields of the entity. A missing or unlisted type gives undefined, so the caller
 * must be ready to draw nothing.
 */
import type { CmsEntityType } from '@/api/records/entity';

import type { WidgetName, WidgetProps } from './types';

/**
 * The Record type demands an entry for each type left after the Exclude, so a type added to the
 * union won't compile until it has a widget here or is excluded and handled below.
 */
const BY_TYPE: Record<Exclude<CmsEntityType, 'BANNER' | 'SKU_LIST'>, WidgetName> = {
  LIST_SHARE_ITEM: 'ListShareItem',
  WEB_ENTITY: 'WebEntity',
  BANNER_CAROUSEL: 'BannerCarousel',
  BANNER_LIST: 'BannerList',
  CATEGORIES: 'Categories',
  PAGE: 'CmsPage',
  GROUP_BUY: 'GroupBuy',
  REFER_CARD: 'LeaderReferLink',
  ADD_OFFERS_ON_WA: 'AddOffersOnWa',
  BANNER_LIST_HORIZONTAL: 'BannerListHorizontal',
  NxM_GRID: 'NxMGrid',
  DELIVERY_TIMELINE: 'DeliveryTimeline',
  DELIVERY_BANNER: 'DeliveryBanner',
  SELF_ORDER_BANNER: 'SelfOrderBanner',
  SELF_ORDER_BANNER_ONLY: 'SelfOrderBannerOnly',
  AGENT_CONTACT_CARD: 'AgentContactCard',
  CMS_STORIES: 'CmsStories',
  STORE_INFO_CARD: 'ShareLeaderStore',
  RRD_OVERVIEW: 'RRDInfoCard',
  CONTACT_SYNC_CARD: 'ContactSyncCard',
  SHOP_SHARE: 'ShopShareCard',
  PL_FILL_PROFILE_CARD: 'ProfileCompletionCard',
  GENERAL_SETTINGS_CARD: 'GeneralSettingsCard',
  PL_TASKS_BANNER: 'PlTaskHomeBanner',
  PL_NON_INVENTORY_SKU_LIST: 'NonInventorySkuList',
  PZOCXCARD: 'PzoCxWidget',
};

function bannerName(banner: WidgetProps): WidgetName {
  const { allow_fullscreen = true, fromBannerListHorizontal, fromTrainingVideoListing } = banner;
  const isMessage = banner.sub_type === 'whatsapp_msg_banner';

  // The order decides: a whatsapp_msg_banner with allow_fullscreen false becomes VideoBanner,
  // since the sub_type is read last outside a horizontal list.
  if (banner.fromNxM) return 'NxMBannerTile';
  if (fromBannerListHorizontal) return isMessage ? 'WhatsappMsgBanner' : 'BannerListHorizontalItem';
  if (fromTrainingVideoListing) return 'VideoListingItem';
  if (!allow_fullscreen) return 'VideoBanner';
  if (banner.sub_type === 'header_banner') return 'HeaderBanner';
  return isMessage ? 'WhatsappMsgBanner' : 'Banner';
}

/** Which widget draws an entity; none for a type that this build doesn't know. */
export function widgetNameOf(entity: WidgetProps): WidgetName | undefined {
  const type = entity.type ?? '';
  if (type === 'BANNER') return bannerName(entity);
  if (type === 'SKU_LIST') return entity.isRoot ? 'ProductList' : 'SkuListPage';
  // Only own keys count, or a type such as 'toString' would find a member inherited by the object.
  return Object.hasOwn(BY_TYPE, type) ? BY_TYPE[type as keyof typeof BY_TYPE] : undefined;
}
