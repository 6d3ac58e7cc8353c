/*
 * Describes the data that the app receives at its start and what Home loads afterwards.
 * `BootParams` is the whole of the first, and `BootConfig` the part of it that is kept unchanged
 * in the store. The category types nest in three levels, from category through sub-category to
 * product type. Nearly every field is optional and nothing here checks a value at run time, so
 * readers must cope with gaps.
 */
import type { Id, OpenRecord } from '../reply';
import type { SearchTags } from './category';
import type { CmsEntity } from './entity';
import type { EarlyJourney, LeaderUser } from './leader';
import type { DeliveryRatingTemplate, LabelledReason } from './rating';
import type { TodayDailyTasks } from './task';
import type { VacationCards } from './vacation';

export type SlidePicture = { image?: string; width?: number; height?: number };

export type AppSettings = {
  headerTitle?: string | null;
  HOMESCREEN_BACKGROUND_IMAGE?: string | null;
  SHOW_SKIP_BUTTON_ON_ADDRESS?: boolean;
  SHOW_ADDRESS_FORM_DURING_SIGNUP?: boolean;
  WA_NUMBER_TO_SAVE_PHONE?: string;
  WA_NUMBER_TO_SAVE_NAME?: string;
  NUM_TIMES_WA_NUMBER_PROMPT_VISIBLE?: number;
  unavailableMarkingSheet?: { spreadsheetId?: string; pizzlyAuthId?: string };
  NUM_TIMES_SHOW_OB_VIDEO?: number;
  OB_VIDEO_URL?: string;
  /**
   * The value type includes undefined, so the compiler makes a reader handle a key that has no id.
   */
  cmsPoweredEntities?: Record<string, Id | undefined>;
  MULTILANG_DISABLED?: string[];
  ENABLE_WALL_SESSION_TRACKING?: boolean;
  /**
   * Separate from the switch above it: either can be present without the other, and each number
   * inside can be missing too.
   */
  WALL_SESSION_TRACKING?: { interval?: number; threshold?: number; pollingThreshold?: number };
  LEADER_STATE_MESSAGES?: Record<string, unknown>;
  SHOW_SIGNUP_CODE?: boolean;
  /**
   * An entry is either one picture or a list of pictures, so a reader has to tell them apart, for
   * example with `Array.isArray`.
   */
  WALKTHROUGH?: { images?: (SlidePicture | SlidePicture[])[] };
  SHOW_TIMELINE?: boolean;
  /**
   * Null is possible as well as a missing value, so a test against undefined alone isn't enough; 0
   * is a number of its own.
   */
  INVITE_FRIENDS_EXPIRES_IN_DAY?: number | null;
  INVITE_FRIENDS_PERMISSION_DENIED?: string | null;
  PL_CART_SHARE?: string;
  LEADER_TO_LEADER_REFERRAL?: { REFERRAL_MODAL?: string | null } | null;
};

export type OfferRecord = { id?: Id; promotion_type?: string; is_shown_on_homepage?: boolean };

/**
 * The fields that categories and sub-categories share. A product type has other names for its
 * title and address, so code written for a shelf can't read one.
 */
type Shelf = { c_id?: Id; name_hi?: string; c_img?: string | null; c_url?: string };

export type ProductType = { c_id?: Id; producttype_name_hi?: string; producttype_url?: string };

export type BootSubCategory = Shelf & { producttype?: ProductType[] };

export type BootCategory = Shelf & { sub_categories?: BootSubCategory[] };

export type AllCategories = { categories?: BootCategory[]; sharingLink?: string };

/** The boot parameters that the `configReducer` slice keeps as they come. */
export type BootConfig = {
  appSettings?: AppSettings;
  allOffers?: OfferRecord[] | null;
  /**
   * Three steps can be absent here: the card, its `data` and the address inside.
   */
  businessCard?: { data?: { transparent_url?: string | null } | null };
  ratingCheck?: OpenRecord;
  version?: { versionId?: number; versionName?: string };
  homePage?: CmsEntity;
  /**
   * Typed as unknown, so it must be narrowed before any field of it can be read.
   */
  checkPlOrderRating?: unknown;
  banners?: OpenRecord;
  oosSku?: unknown[];
  onboardingSupportNumber?: unknown[];
  currentMonthStats?: OpenRecord;
  whatsAppMsg?: { msg?: string };
  ReplaceReasons?: LabelledReason[];
  ReturnReasons?: LabelledReason[];
  walkthrough?: OpenRecord;
  juspayPrefetchData?: OpenRecord | null;
  juspayInitiateData?: OpenRecord | null;
  earlyJourney?: EarlyJourney;
};

/**
 * Fits wherever a `BootConfig` is expected, but the fields added here are not part of that type.
 */
export type BootParams = BootConfig & {
  meResponse?: LeaderUser;
  fullCategoryList?: { result?: BootCategory[] };
  categoryList?: SearchTags;
  feedStaleDelayMs?: number;
  todayDailyTasks?: TodayDailyTasks;
  /**
   * Null, false and a missing value are all possible, and all of them are falsy.
   */
  enableWallPolls?: boolean | null;
  showVacationModal?: boolean;
  vacationDetails?: VacationCards;
  minimumPostViewTime?: number;
};

/** What Home asks for once it stands. */
export type DelayedData = {
  deliveryRatingDetails?: {
    shouldShowDeliveryRatingModal?: boolean;
    deliveryRatingTemplate?: DeliveryRatingTemplate | null;
  } | null;
  /**
   * `overall_rating` may come as a text, so convert it before calculating or comparing.
   */
  plRating?: { overall_rating?: number | string | null; rating?: number } | null;
  checkOrderRating?: unknown;
  inAppRating?: { show_app_rating_modal?: boolean };
  /** Home asks only whether there is one. */
  nudge?: Nudge | boolean | null;
};

/** A line on Home whose button opens the route `navigateTo`. */
export type Nudge = { text?: string; ctaText?: string; navigateTo?: string };
