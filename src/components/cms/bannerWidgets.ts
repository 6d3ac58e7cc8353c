/*
 * Gathers the banner components into one table keyed by component name. The imports are static, so
 * loading the table loads the code of its components too.
 */
import { BannerCarousel } from './BannerCarousel';
import { BannerList } from './BannerList';
import { BannerListHorizontal } from './BannerListHorizontal/BannerListHorizontal';
import { BannerListHorizontalItem } from './BannerListHorizontal/BannerListHorizontalItem';
import { HeaderBanner } from './HeaderBanner';
import { ListShareItem } from './ListShareItem/ListShareItem';
import { NxMBannerTile } from './NxMGrid/NxMBannerTile';
import { NxMGrid } from './NxMGrid/NxMGrid';
import { SelfOrderBanner } from './SelfOrder/SelfOrderBanner';
import { SelfOrderBannerOnly } from './SelfOrder/SelfOrderBannerOnly';
import type { WidgetTable } from './types';
import { WhatsappMsgBanner } from './WhatsappMsgBanner';

/**
 * The shorthand keys are the lookup names, so renaming an import renames its entry. `satisfies`
 * refuses a key outside `WidgetName`, but lets one be left out.
 */
export const bannerWidgets = {
  BannerCarousel,
  BannerList,
  BannerListHorizontal,
  BannerListHorizontalItem,
  HeaderBanner,
  ListShareItem,
  NxMBannerTile,
  NxMGrid,
  SelfOrderBanner,
  SelfOrderBannerOnly,
  WhatsappMsgBanner,
} satisfies WidgetTable;
