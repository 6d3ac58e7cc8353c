import type { ContestDetailsResponse } from '@/api/records/contest';
import { recordsIn } from '@/api/reply';
import type {
  ContestDetailsView,
  ContestItems,
  ContestWidgetItem,
} from '@/store/slices/contestViews';

import { buildJourneySteps } from './journeySteps';
import { countdownTo } from './times';

const when = <Type extends keyof ContestItems>(
  isSet: unknown,
  type: Type,
  item: ContestItems[Type],
) => (isSet ? [{ type, item }] : []);

/** How far the leader has come, and at the end what came of it. */
function progressItems(details: ContestDetailsResponse): ContestWidgetItem[] {
  const contest = details.contest ?? {};
  const contest_ended = !!contest.contest_ended;
  const counts = { ordered_cx: details.ordered_cx ?? 0, total_cx: details.total_cx ?? 0 };
  const slabs = recordsIn(contest.slabs);
  const reached = Number(details.current_slab_index ?? -1);
  const result = { customers: counts.ordered_cx, reward: slabs[reached]?.payout ?? 0 };
  // On the journey, a leader without a level stands at the first one.
  const current_slab_index = Math.max(reached, 0);

  return [
    ...when(contest_ended, 'CONTEST_UPDATE', {
      payout_time: contest.payout_time ?? '',
      payout_done: !!details.payout_done,
      payout_amount: details.payout_amount ?? 0,
    }),
    ...when(counts.total_cx, 'YOUR_TASK', { ...counts, contest_type: contest.contest_type ?? '' }),
    ...when(contest_ended, 'MY_PERFORMANCE', {
      rewards_earned: result.reward,
      customers_made: result.customers,
      level_reached: reached + 1,
      contest_result_viewed: !!details.contest_result_viewed,
      performance: details.performance ?? '',
    }),
    ...when(contest_ended, 'ORDERS_PLACED_CARD', { ...counts, contest_id: contest.id ?? '' }),
    ...when(contest.slabs, 'YOUR_JOURNEY', {
      current_slab_index,
      formatted_slabs: buildJourneySteps(
        slabs,
        current_slab_index,
        contest_ended ? result : undefined,
      ),
      actual_slab_count: slabs.length - 1,
      contest_ended,
    }),
  ];
}

/** A contest's page: its widgets in their order, and what decides which of them show. */
export function detailsViewOf(details: ContestDetailsResponse): ContestDetailsView {
  const contest = details.contest ?? {};
  const banners = [
    ...when(contest.contest_banner, 'CONTEST_BANNER', {
      contest_banner: contest.contest_banner ?? '',
    }),
    ...when(details.can_only_view && details.tl_id, 'ELIGIBILITY_BANNER', {
      can_only_view_banner: details.can_only_view_banner ?? '',
    }),
  ];
  const advice = [
    ...when(contest.contest_rules_cms_item_id, 'CONTEST_RULES', {
      contest_rules_cms_item_id: contest.contest_rules_cms_item_id ?? '',
      contest_type: contest.contest_type ?? '',
    }),
    ...when(contest.tips_banner, 'TIPS_BANNER', { tips_banner: contest.tips_banner ?? '' }),
  ];
  const progress = progressItems(details);

  return {
    contest_name: contest.contest_name ?? '',
    contest_ended: !!contest.contest_ended,
    can_only_view: !!details.can_only_view,
    contest_start_date: countdownTo(contest.start_time),
    list_items: contest.show_task_on_top
      ? [...banners, ...advice, ...progress]
      : [...banners, ...progress, ...advice],
  };
}
