import type { Id } from '../reply';
import type { ProductRecord } from './product';
import type { StoryPollData } from './story';

export type CmsEntityType =
  | 'LIST_SHARE_ITEM'
  | 'WEB_ENTITY'
  | 'BANNER_CAROUSEL'
  | 'SKU_LIST'
  | 'BANNER_LIST'
  | 'BANNER'
  | 'CATEGORIES'
  | 'PAGE'
  | 'GROUP_BUY'
  | 'REFER_CARD'
  | 'ADD_OFFERS_ON_WA'
  | 'BANNER_LIST_HORIZONTAL'
  | 'NxM_GRID'
  | 'DELIVERY_TIMELINE'
  | 'DELIVERY_BANNER'
  | 'SELF_ORDER_BANNER'
  | 'SELF_ORDER_BANNER_ONLY'
  | 'AGENT_CONTACT_CARD'
  | 'CMS_STORIES'
  | 'STORE_INFO_CARD'
  | 'RRD_OVERVIEW'
  | 'CONTACT_SYNC_CARD'
  | 'SHOP_SHARE'
  | 'PL_FILL_PROFILE_CARD'
  | 'GENERAL_SETTINGS_CARD'
  | 'PL_TASKS_BANNER'
  | 'PL_NON_INVENTORY_SKU_LIST'
  | 'PZOCXCARD';

export type BannerSubType =
  | 'full_background'
  | 'full_background_without_share'
  | 'contain_background'
  | 'full_background_no_cta'
  | 'full_background_no_cta_direct_share'
  | 'video_card_with_details'
  | 'youtube_video'
  | 'header_banner'
  | 'whatsapp_msg_banner';

/** The service may send a value that this build doesn't know. */
type OrNewer<Known extends string> = Known | (string & {});

type Text = string | null;

export type SharingTemplate = { template?: Text; image_link?: Text };

export type DeliveryTimelineStep = { color?: Text; text?: string; sub_text?: Text };

/** What three cards carry besides: the timeline, the delivery banner and the manager's card. */
type CardFacts = {
  title?: string;
  data?: (DeliveryTimelineStep | null)[];
  count?: number | null;
  full_name?: Text;
  phone_number?: Text;
};

/** One node of a page that the service describes. Any field may be missing or null. */
export type CmsEntity = {
  cms_item_id?: Id | null;
  type?: OrNewer<CmsEntityType> | null;
  sub_type?: OrNewer<BannerSubType> | null;
  pl_title?: Text;
  cx_title?: Text;
  pl_subtitle?: Text;
  /** The name that events carry. */
  title_ref?: Text;
  /** An address or an upload record: read it with `readPictureAddress`. */
  image_link?: Text;
  image_dimension_width?: number | null;
  image_dimension_height?: number | null;
  video_link?: Text;
  link?: Text;
  link_type?: OrNewer<'INTERNAL' | 'EXTERNAL'> | null;
  link_params?: Text;
  list_items?: CmsChild[] | null;
  layout_columns?: number | null;
  /** Present and false, it turns a banner into an inline video. */
  allow_fullscreen?: boolean | number | Text;
  autoscroll?: boolean | null;
  autoscroll_millisecond?: number | null;
  /** False takes away the room above and below a carousel. */
  isPaddingVertical?: boolean;
  overlay_template_name?: OrNewer<'business_card' | 'quotes_card'> | null;
  transparent_url?: Text;
  text_ctx_pl?: Text;
  text_ctx_cx?: Text;
  sharingTemplate?: SharingTemplate | null;
  /** A story's: one for the leaders' app, one for the customers'. */
  sharingTemplates?: { PL?: SharingTemplate | null; CX?: SharingTemplate | null } | null;
  sharingLink?: Text;
  extra_data?: CardFacts | null;
  productDetails?: ProductRecord | null;
  products?: (ProductRecord | null)[] | null;
  productCount?: number | Text;
  shareSkuTemplates?: { PL?: { template?: Text } | null } | null;
  horizontal?: boolean | null;
  show_back_btn_header?: boolean | null;
  margin?: boolean | null;
  fromCX_Detail?: boolean | null;
  poll?: StoryPollData | null;
  poll_id?: Id | null;
};

/** Names a child, whose fields stand under `data`. The item's own fields win over those. */
export type CmsListItem = CmsEntity & { item_limit?: number; data?: CmsEntity | null };

/** A child that was withdrawn is null: it draws nothing, but counts in the offset. */
export type CmsChild = CmsListItem | null;
