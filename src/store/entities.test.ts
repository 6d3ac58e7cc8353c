/*
 * Checks that a request's actions change the one entity they belong to, with the right flags. Each
 * row gives actions to `stateAfter`, and the slice that results is compared with a literal. The
 * first table takes a single contest entity through its cycle of asking, reply, end and failure;
 * the second repeats a short success-then-error run for many entities, which catches a request
 * wired to the wrong field.
 */
import { stateAfter } from '../../testing/state';
import { getBrownLogisticsType } from './slices/brown';
import { contestActions as contests } from './slices/contest';
import { dailyTaskActions as tasks } from './slices/plTask';
import { getVacationDetails } from './slices/vacation';

/**
 * `toEqual` ignores undefined keys, so a row names `askedAt` just where it has a value.
 */
const idle = { pending: false, success: false, error: false, fetched: false };
const { pending, success, error, fetched } = contests.getContestDetailsContest;
const data = { contest_name: 'Diwali' };

// Without any action the entity is already pending. `fetched()` switches `success` off again, and
// from then on `fetched` stays true through a new request or a failure.
test.each([
  [[], { data: {}, api: { ...idle, pending: true } }],
  [[success(data)], { data, api: { ...idle, success: true } }],
  [[success(data), fetched()], { data, api: { ...idle, fetched: true } }],
  [
    [success(data), fetched(), pending()],
    { data, api: { ...idle, pending: true, fetched: true, askedAt: 0 } },
  ],
  [
    [success(data), fetched(), error({ err: 1 })],
    { data, api: { ...idle, error: true, fetched: true } },
  ],
])('an entity after %j', (actions, entity) => {
  expect(stateAfter(...actions).contest.contestDetails).toEqual(entity);
});

test.each([
  ['vacation', 'vacationDetails', getVacationDetails],
  ['brown', 'config', getBrownLogisticsType],
  ['contest', 'liveUpcoming', contests.getLiveUpcomingContest],
  ['contest', 'pastContest', contests.getPastContest],
  ['contest', 'myCustomers', contests.getMyCustomersContest],
  ['contest', 'contestCxOrdered', contests.getContestCxOrderedContest],
  ['plTask', 'todayDailyTasks', tasks.getTodayDailyTasks],
  ['plTask', 'taskSummary', tasks.getPlTaskSummary],
  ['plTask', 'abandonedCartData', tasks.getAbandonedCartData],
  ['plTask', 'abandonedBusinessTips', tasks.getAbandonedBusinessTips],
  ['plTask', 'abandonedFeedback', tasks.getAbandonedFeedback],
  ['plTask', 'walletCartData', tasks.getWalletData],
  ['plTask', 'walletBusinessTips', tasks.getWalletBusinessTips],
  ['plTask', 'walletFeedback', tasks.getWalletFeedback],
  ['plTask', 'promotionCartData', tasks.getPromotionData],
  ['plTask', 'promotionBusinessTips', tasks.getPromotionBusinessTips],
] as const)(
  '%s.%s is filled by its own request, and outlives its failure',
  (slice, field, request) => {
    // The failure comes second, so the data of the success must still be there afterwards.
    const state = stateAfter(request.success(data as never), request.error());
    // Comparing the whole slice with its initial state also shows that no neighbouring field has
    // moved.
    expect(state[slice]).toEqual({
      ...stateAfter()[slice],
      [field]: { data, api: expect.objectContaining({ error: true, success: false }) },
    });
  },
);
