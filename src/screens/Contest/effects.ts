import { put, select } from 'typed-redux-saga';

import {
  contestCxOrdered,
  contestDetails,
  myCustomers,
  pastContest,
  upcomingAndLive,
} from '@/api/contests';
import { ApiFailure } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import type { ContestCustomer, ContestCustomerPage, ContestRecord } from '@/api/records/contest';
import { type Answer, recordsIn } from '@/api/reply';
import { withPage } from '@/api/withPage';
import { type EffectGroup, latest } from '@/effects/handlers';
import { loadEntity } from '@/effects/load';
import { t } from '@/i18n';
import type { RequestAction } from '@/store/requestState';
import {
  contestActions,
  contestCxOrderedSelector,
  contestDetailsSelector,
  type ContestRequest,
  type CustomerPages,
  liveUpcomingDataSelector,
  moreCustLoadingSelector,
  moreOrderedCustLoadingSelector,
  myCustomersSelector,
  pastContestSelector,
  selectContest,
} from '@/store/slices/contest';
import type { ContestSection } from '@/store/slices/contestViews';

import { detailsViewOf } from './detailsView';
import { isAhead } from './times';

const ALL_CONTESTS = { limit: 50, offset: 0 };

export const PAGE_SIZE = 10;

/** What each of the two customer lists is asked with, and where it is held. */
export const CUSTOMER_LISTS = {
  myCustomers: {
    operation: myCustomers,
    request: contestActions.getMyCustomersContest,
    selectEntity: myCustomersSelector,
    setLoadingMore: contestActions.updateMoreCustomerLoading,
    selectLoadingMore: moreCustLoadingSelector,
  },
  contestCxOrdered: {
    operation: contestCxOrdered,
    request: contestActions.getContestCxOrderedContest,
    selectEntity: contestCxOrderedSelector,
    setLoadingMore: contestActions.updateMoreOrderedCustLoading,
    selectLoadingMore: moreOrderedCustLoadingSelector,
  },
};

export type CustomerListName = keyof typeof CUSTOMER_LISTS;

function requiredList<Row>(list: Row[] | null | undefined) {
  if (!Array.isArray(list)) throw new ApiFailure('noValue');
  return recordsIn(list);
}

function sectionsOf(body: ContestRecord[]) {
  const contests = requiredList(body);
  const upcoming = contests.filter(({ start_time }) => isAhead(start_time));
  const live = contests.filter((contest) => !upcoming.includes(contest));
  const sections: ContestSection[] = [
    { title: t('screens/Contest/live'), icon: 'LIVE', type: 'Live', data: live },
    { title: t('screens/Contest/upcoming'), icon: 'UPCOMING', type: 'Upcoming', data: upcoming },
  ];
  return sections.filter(({ data }) => data.length > 0);
}

function* loadLiveUpcomingContests() {
  const held = yield* select(liveUpcomingDataSelector);
  const ask = () => upcomingAndLive(ALL_CONTESTS);
  yield* loadEntity(contestActions.getLiveUpcomingContest, held, ask, sectionsOf);
}

function* loadPastContests() {
  const held = yield* select(pastContestSelector);
  const ask = () => pastContest(ALL_CONTESTS);
  yield* loadEntity(contestActions.getPastContest, held, ask, requiredList);
}

function* loadContestDetails({ payload }: RequestAction<ContestRequest>) {
  const held = yield* select(contestDetailsSelector);
  const ask = () => contestDetails(payload);
  yield* loadEntity(contestActions.getContestDetailsContest, held, ask, detailsViewOf);
}

const NO_PAGES: CustomerPages = { contestLeaderCustomers: [] };

/** The list with its next page, and with further ones until it has as many rows as are wanted. */
async function grownList(
  { contestLeaderCustomers: held, orderedCx, totalCx }: CustomerPages,
  ask: (offset: number) => Answer<ContestCustomerPage>,
  wanted: number,
): Promise<CustomerPages> {
  async function withNext(rows: ContestCustomer[]): Promise<Required<CustomerPages>> {
    const body = recordOf(await ask(rows.length));
    const page = requiredList(body.contestLeaderCustomers);
    const grown = withPage(rows, page, (one) => one.cx_id ?? one);
    return {
      contestLeaderCustomers: [...grown],
      orderedCx: Number(body.orderedCx) || 0,
      totalCx: Number(body.totalCx) || 0,
      lastAdded: grown.length - rows.length,
    };
  }

  let list = await withNext(held);
  const hasMoved = list.orderedCx !== orderedCx || list.totalCx !== totalCx;
  // Somebody has ordered or joined meanwhile: every place in the list names another customer now.
  if (held.length > 0 && hasMoved) list = await withNext([]);
  while (list.lastAdded > 0 && list.contestLeaderCustomers.length < wanted) {
    list = await withNext(list.contestLeaderCustomers);
  }
  return list;
}

function customerPages(list: CustomerListName) {
  const { operation, request, setLoadingMore } = CUSTOMER_LISTS[list];

  return latest(request.pending, function* ({ payload }) {
    const { contest_id, limit = PAGE_SIZE, offset = 0, replace } = payload ?? {};
    const held = (yield* select(selectContest))[list];
    // A first page takes over from a further one that was on its way.
    if (!offset) yield* put(setLoadingMore(false));

    const heldCount = held.data.contestLeaderCustomers.length;
    const wanted = offset ? heldCount + 1 : replace ? heldCount : 0;
    const ask = async () => ({
      status: 200,
      data: await grownList(
        offset ? held.data : NO_PAGES,
        (from) => operation({ contestId: contest_id, limit, offset: from }),
        wanted,
      ),
    });
    yield* loadEntity(request, held, ask, (data) => data);
    if (offset) yield* put(setLoadingMore(false));
  });
}

export const contestWatchers: EffectGroup = [
  latest(contestActions.getLiveUpcomingContest.pending, loadLiveUpcomingContests),
  latest(contestActions.getPastContest.pending, loadPastContests),
  latest(contestActions.getContestDetailsContest.pending, loadContestDetails),
  customerPages('myCustomers'),
  customerPages('contestCxOrdered'),
];
