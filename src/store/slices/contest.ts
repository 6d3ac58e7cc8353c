/*
 * Keeps the contest lists, one contest's details and its customers, each as an entry with data and
 * request state. `followRequests` ties the five entries to their request creators. The three that
 * hold one contest at a time also have a pending case of their own, which notes the request in
 * `asked` and decides whether the held data may stay while the new answer is awaited. A change of
 * leader empties everything.
 */
import type { ContestCustomer, ContestRecord } from '@/api/records/contest';
import type { Id } from '@/api/reply';

import { contestType } from '../actionTypes';
import { followRequests, pendingEntity } from '../entities';
import {
  actionCreator,
  type ApiEntity,
  apiFetchedState,
  asyncActionCreator,
  type RequestAction,
} from '../requestState';
import { entitySlice } from '../slice';
import { leaderChanged } from '../storeActions';
import type { ContestDetailsView, ContestSection } from './contestViews';

/**
 * Both customer entries have this shape. The counts are optional, and `contestCxOrdered` starts
 * without them, so a reader can't rely on a number.
 */
export type CustomerPages = {
  contestLeaderCustomers: ContestCustomer[];
  orderedCx?: number;
  totalCx?: number;
  /** How many customers the latest page has added. */
  lastAdded?: number;
};

export type ContestRequest = {
  contest_id?: Id;
  limit?: number;
  offset?: number;
  /** The rows stay until as many new ones have come. */
  replace?: boolean;
};

/** The entries that hold one contest at a time, for all screens. */
export type OfOneContest = 'contestDetails' | 'myCustomers' | 'contestCxOrdered';

export type ContestState = {
  liveUpcoming: ApiEntity<ContestSection[]>;
  pastContest: ApiEntity<ContestRecord[]>;
  contestDetails: ApiEntity<Partial<ContestDetailsView>>;
  myCustomers: ApiEntity<CustomerPages>;
  contestCxOrdered: ApiEntity<CustomerPages>;
  /**
   * Set by an action of its own and not by the entry's request state, so the sender must also turn
   * it off again.
   */
  moreCustomerLoading: boolean;
  moreOrderedCustLoading: boolean;
  /** The latest request of each: it says whose contest the entry holds. */
  asked: { [Entry in OfOneContest]?: ContestRequest };
};

/**
 * `asking` takes the empty data from here when the contest changes, so each entry needs a value
 * that its readers can use at once: both customer entries start with an array, not with undefined.
 */
const initialState: ContestState = {
  liveUpcoming: pendingEntity([]),
  pastContest: pendingEntity([]),
  contestDetails: pendingEntity({}),
  myCustomers: pendingEntity({ contestLeaderCustomers: [], orderedCx: 0, totalCx: 0 }),
  contestCxOrdered: pendingEntity({ contestLeaderCustomers: [] }),
  moreCustomerLoading: false,
  moreOrderedCustLoading: false,
  asked: {},
};

/**
 * A stem needs four keys in `contestType`: the stem itself, and the stem with `_SUCCESS`, `_ERROR`
 * and `_FETCHED`.
 */
type Stem =
  | 'GET_LIVE_UPCOMING'
  | 'GET_PAST_CONTEST'
  | 'GET_CONTEST_DETAILS'
  | 'GET_MY_CUSTOMERS'
  | 'GET_CONTEST_CX_ORDERED';

/**
 * Looks up all four action types from one stem, so that a request can't mix the types of two. For
 * 'GET_MY_CUSTOMERS' the second key is 'GET_MY_CUSTOMERS_SUCCESS'. The arguments go by position,
 * so their order matters.
 */
const request = <Data, Request = object>(stem: Stem) =>
  asyncActionCreator<Data, Request>(
    contestType[stem],
    contestType[`${stem}_SUCCESS`],
    contestType[`${stem}_ERROR`],
    contestType[`${stem}_FETCHED`],
  );

/**
 * The creators typed with `ContestRequest` are those whose payload `asking` keeps: its
 * `contest_id` later tells whose data the entry holds.
 */
export const contestActions = {
  getLiveUpcomingContest: request<ContestSection[]>('GET_LIVE_UPCOMING'),
  getPastContest: request<ContestRecord[]>('GET_PAST_CONTEST'),
  getContestDetailsContest: request<Partial<ContestDetailsView>, ContestRequest>(
    'GET_CONTEST_DETAILS',
  ),
  getMyCustomersContest: request<CustomerPages, ContestRequest>('GET_MY_CUSTOMERS'),
  getContestCxOrderedContest: request<CustomerPages, ContestRequest>('GET_CONTEST_CX_ORDERED'),
  updateMoreCustomerLoading: actionCreator<boolean>(contestType.MORE_CUSTOMERS_LOADING),
  updateMoreOrderedCustLoading: actionCreator<boolean>(contestType.MORE_ORDERED_CUSTOMERS_LOADING),
};

/**
 * Compares the ids as text, so the number 12 and the text '12' are the same contest. Two missing
 * ids are equal as well, since both become 'undefined'.
 */
export const isSameContest = (one?: ContestRequest, other?: ContestRequest) =>
  String(one?.contest_id) === String(other?.contest_id);

/** A request for another contest empties the entry: its failure must not show the former one. */
const asking =
  (entry: OfOneContest) =>
  (state: ContestState, { payload, askedAt }: RequestAction<ContestRequest>): ContestState => ({
    ...state,
    asked: { ...state.asked, [entry]: payload },
    [entry]: {
      data: (isSameContest(state.asked[entry], payload) ? state : initialState)[entry].data,
      api: apiFetchedState({ pending: true, askedAt }, state[entry].api),
    },
  });

/**
 * With contest 5 held, another request for 5 keeps its data while it is pending, and one for 6
 * starts from the empty data. The comparison reads `state.asked` as it was before this request,
 * and the request state is built on the former `api` in both cases. The two loading flags accept
 * nothing but true: a missing payload turns them off.
 */
export const contest = entitySlice(initialState, (builder) =>
  followRequests(builder, {
    liveUpcoming: contestActions.getLiveUpcomingContest,
    pastContest: contestActions.getPastContest,
    contestDetails: contestActions.getContestDetailsContest,
    myCustomers: contestActions.getMyCustomersContest,
    contestCxOrdered: contestActions.getContestCxOrderedContest,
  })
    .addCase(contestActions.getContestDetailsContest.pending, asking('contestDetails'))
    .addCase(contestActions.getMyCustomersContest.pending, asking('myCustomers'))
    .addCase(contestActions.getContestCxOrderedContest.pending, asking('contestCxOrdered'))
    .addCase(contestActions.updateMoreCustomerLoading, (state, { payload }) => ({
      ...state,
      moreCustomerLoading: payload === true,
    }))
    .addCase(contestActions.updateMoreOrderedCustLoading, (state, { payload }) => ({
      ...state,
      moreOrderedCustLoading: payload === true,
    }))
    .addCase(leaderChanged, () => initialState),
);

type Root = { contest: ContestState };

export const selectContest = (state: Root) => state.contest;
export const liveUpcomingDataSelector = (state: Root) => state.contest.liveUpcoming;
export const pastContestSelector = (state: Root) => state.contest.pastContest;
/**
 * Gives the entry whichever contest it holds; `asked.contestDetails` has the request to compare
 * with, by `isSameContest`.
 */
export const contestDetailsSelector = (state: Root) => state.contest.contestDetails;
export const myCustomersSelector = (state: Root) => state.contest.myCustomers;
export const contestCxOrderedSelector = (state: Root) => state.contest.contestCxOrdered;
export const moreCustLoadingSelector = (state: Root) => state.contest.moreCustomerLoading;
export const moreOrderedCustLoadingSelector = (state: Root) => state.contest.moreOrderedCustLoading;
