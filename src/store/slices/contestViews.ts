/*
 * Describes contests in the form that the screens draw: list sections, and a page made of typed
 * widgets. `ContestItems` maps each widget's name to its data, `ContestWidgetItem` turns that map
 * into a union, and `ContestDetailsView` holds a list of its members.
 */
import type { ContestRecord } from '@/api/records/contest';
import type { Amount } from '@/api/records/money';
import type { Id } from '@/api/reply';

export type ContestSection = {
  title: string;
  icon: 'LIVE' | 'UPCOMING';
  /**
   * Names the same two kinds as `icon` but in another letter case, so the two fields can't be
   * compared directly.
   */
  type: 'Live' | 'Upcoming';
  data: ContestRecord[];
};

/** Days until the start, or with `time_flag` the time of a start later today. */
export type ContestStartCountdown = { final_date: number | string; time_flag: true | null };

export type JourneySideEntry = { name: string; count?: number | null };

export type JourneyStep = {
  icon:
    | 'startProgressIcon'
    | 'trophyProgressIcon'
    | 'profileIcon'
    | 'lockProgressIcon'
    | 'finalProgressIcon';
  /**
   * Optional, unlike the right side, so a step may have nothing to draw here.
   */
  left_side_data?: JourneySideEntry;
  right_side_data: JourneySideEntry;
};

/** What each widget of a contest's page draws. */
export type ContestItems = {
  CONTEST_BANNER: { contest_banner: string };
  ELIGIBILITY_BANNER: { can_only_view_banner: string };
  CONTEST_RULES: { contest_rules_cms_item_id: Id; contest_type: string };
  TIPS_BANNER: { tips_banner: string };
  CONTEST_UPDATE: { payout_time: string; payout_done: boolean; payout_amount: Amount };
  YOUR_TASK: { ordered_cx: number; total_cx: number; contest_type: string };
  MY_PERFORMANCE: {
    rewards_earned: number;
    customers_made: number;
    level_reached: number;
    contest_result_viewed: boolean;
    performance: string;
  };
  ORDERS_PLACED_CARD: { ordered_cx: number; total_cx: number; contest_id: Id };
  YOUR_JOURNEY: {
    current_slab_index: number;
    formatted_slabs: JourneyStep[];
    /** The index of the top level. */
    actual_slab_count: number;
    contest_ended: boolean;
  };
};

/**
 * Indexing the mapped type by its own keys gives one member for each widget, so a check of `type`
 * narrows `item` to the matching data. A widget added to `ContestItems` joins the union by itself.
 */
export type ContestWidgetItem = {
  [Type in keyof ContestItems]: { type: Type; item: ContestItems[Type] };
}[keyof ContestItems];

export type ContestDetailsView = {
  contest_name: string;
  contest_ended: boolean;
  can_only_view: boolean;
  contest_start_date: ContestStartCountdown | null;
  list_items: ContestWidgetItem[];
};
