import type { ComponentType, RefObject } from 'react';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import type { CmsListItem } from '@/api/records/entity';
import type { Id } from '@/api/reply';
import type { Capturable } from '@/components/ui/pictures/CapturableView';

/** What a page or a parent widget adds to an entity's fields. The service sends none of it. */
export type WidgetFlags = {
  id?: Id | null;
  /** The page's event function. A page that hands none sends no click events. */
  trackEvent?: TrackEvent;
  isRoot?: boolean;
  fromCart?: boolean;
  /** Set by the loader only. */
  routeName?: string;
  fromNxM?: boolean;
  columns?: number | null;
  fromBannerListHorizontal?: boolean;
  onlyChild?: boolean;
  listTitle?: string | null;
  fromTrainingVideoListing?: boolean;
  fromVideoTraining?: boolean;
  fromBannerCarousel?: boolean;
  from_banner_list?: boolean;
  flatBanner?: boolean;
  /** A video banner plays at once. */
  fromHome?: boolean;
  /** Replaces the click event of a linked banner. */
  customEvent?: string;
  customEventData?: object;
  /** The part of the page that a self-sharing banner sends as its picture. */
  captureRef?: RefObject<Capturable | null>;
  userPhone?: string | null;
  /** Its next page gets no spinner, whose going would move what stands below. */
  standsAboveMore?: boolean;
};

export type WidgetProps = CmsListItem & WidgetFlags;

export type WidgetName =
  | 'AddOffersOnWa'
  | 'AgentContactCard'
  | 'Banner'
  | 'BannerCarousel'
  | 'BannerList'
  | 'BannerListHorizontal'
  | 'BannerListHorizontalItem'
  | 'Categories'
  | 'CmsPage'
  | 'CmsStories'
  | 'ContactSyncCard'
  | 'DeliveryBanner'
  | 'DeliveryTimeline'
  | 'GeneralSettingsCard'
  | 'GroupBuy'
  | 'HeaderBanner'
  | 'LeaderReferLink'
  | 'ListShareItem'
  | 'NonInventorySkuList'
  | 'NxMBannerTile'
  | 'NxMGrid'
  | 'PlTaskHomeBanner'
  | 'ProductList'
  | 'ProfileCompletionCard'
  | 'PzoCxWidget'
  | 'RRDInfoCard'
  | 'SelfOrderBanner'
  | 'SelfOrderBannerOnly'
  | 'ShareLeaderStore'
  | 'ShopShareCard'
  | 'SkuListPage'
  | 'VideoBanner'
  | 'VideoListingItem'
  | 'WebEntity'
  | 'WhatsappMsgBanner';

/** What a family of widgets exports, for the list in `app/widgets.ts`. */
export type WidgetTable = { [Name in WidgetName]?: ComponentType<WidgetProps> };
