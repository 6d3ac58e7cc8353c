/*
 * Reads the content pages, banners and offers through the shared client's `get`. Paging and
 * display choices travel in the query, with defaults filled in here, and nothing is checked or
 * reshaped on the way back.
 */
import { get } from './client';
import type { CmsEntity } from './records/entity';
import type { PopUpBanner } from './records/popUp';
import type { Id, Page } from './reply';

/**
 * `id` must be named but may be undefined; it then goes out as an empty "id=".
 */
export type EntityRequest = Page & { id: Id | undefined; root?: boolean; complete?: boolean };

export type GroupBuyItem = {
  gb_id?: Id;
  image_link?: string | null;
  video_link?: string | null;
  cta_text?: string | null;
  share_text?: string | null;
  share_image?: string | null;
  cms_item_id?: Id;
  title_ref?: string | null;
  flatBanner?: boolean;
};

export type GroupBuys = {
  pl_title?: string;
  cx_title?: string;
  items_width?: number;
  items_height?: number;
  /**
   * Entries can be null, so a reader has to skip those before using a field.
   */
  list_items?: (GroupBuyItem | null)[];
};

export type StatusOffers = {
  display_image?: string;
  width?: number;
  height?: number;
  images?: string[];
  text?: string;
  link?: string;
};

/**
 * Picks the fields one by one, so anything else in the request object stays out of the address.
 * With only `id: 7` it asks for
 * "id=7&limit=10&offset=0&app=pl&isRoot=false&bundled=yes&complete=false".
 */
export const getCMSEntityById = ({
  id,
  limit = 10,
  offset = 0,
  root = false,
  complete = false,
}: EntityRequest) =>
  get<CmsEntity>('/cms/item', {
    id,
    limit,
    offset,
    app: 'pl',
    isRoot: root,
    bundled: 'yes',
    complete,
  });

/**
 * The default here is 20 entries, against 10 in `getHomePageNew`, and there is no offset.
 */
export const getHomePage = ({ limit = 20 }: { limit?: number } = {}) =>
  get<CmsEntity>('/cms/home-page', { limit });

export const getHomePageNew = ({ limit = 10, offset = 0 }: Page = {}) =>
  get<CmsEntity>('/cms/home-page-2', { limit, offset });

/** Asked, like `resetPlCache` after it, before the dedicated landing page is read. */
export const getPDG = () => get('/leader/get-pdg');

export const resetPlCache = () => get('/leader/reset-pl-cache');

/** The picture of the leader's business card. */
export const getLeaderBcard = () => get<{ transparent_url?: string }>('/leader/get-bcard');

export const getAllGroupBuysv2 = () => get<GroupBuys>('/leader/all-group-buys-v2');

export const getAllOffersOnWa = () => get<StatusOffers>('/leader/wa-statuses');

export const getAllBanners = () => get<{ data?: (PopUpBanner | null)[] }>('/leader/banners');
