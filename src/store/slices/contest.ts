import type { Id, OpenRecord } from '@/api/reply';

import { contestType } from '../actionTypes';
import { followRequests, pendingEntity } from '../entities';
import { actionCreator, asyncActionCreator, type ApiEntity } from '../requestState';
import { entitySlice } from '../slice';
import { leaderChanged } from '../storeActions';

type CustomerPages = { contestLeaderCustomers: OpenRecord[]; orderedCx?: number; totalCx?: number };

export type ContestState = {
  liveUpcoming: ApiEntity<OpenRecord[]>;
  pastContest: ApiEntity<OpenRecord[]>;
  contestDetails: ApiEntity<OpenRecord>;
  myCustomers: ApiEntity<CustomerPages>;
  contestCxOrdered: ApiEntity<CustomerPages>;
  moreCustomerLoading: boolean;
  moreOrderedCustLoading: boolean;
};

const initialState: ContestState = {
  liveUpcoming: pendingEntity([]),
  pastContest: pendingEntity([]),
  contestDetails: pendingEntity({}),
  myCustomers: pendingEntity({ contestLeaderCustomers: [], orderedCx: 0, totalCx: 0 }),
  contestCxOrdered: pendingEntity({ contestLeaderCustomers: [] }),
  moreCustomerLoading: false,
  moreOrderedCustLoading: false,
};

type Stem =
  | 'GET_LIVE_UPCOMING'
  | 'GET_PAST_CONTEST'
  | 'GET_CONTEST_DETAILS'
  | 'GET_MY_CUSTOMERS'
  | 'GET_CONTEST_CX_ORDERED';
type PageRequest = { contest_id: Id; limit: number; offset: number };

const request = <Data, Request = object>(stem: Stem) =>
  asyncActionCreator<Data, Request>(
    contestType[stem],
    contestType[`${stem}_SUCCESS`],
    contestType[`${stem}_ERROR`],
    contestType[`${stem}_FETCHED`],
  );

export const contestActions = {
  getLiveUpcomingContest: request<OpenRecord[]>('GET_LIVE_UPCOMING'),
  getPastContest: request<OpenRecord[]>('GET_PAST_CONTEST'),
  getContestDetailsContest: request<OpenRecord, { contest_id?: Id }>('GET_CONTEST_DETAILS'),
  getMyCustomersContest: request<CustomerPages, PageRequest>('GET_MY_CUSTOMERS'),
  getContestCxOrderedContest: request<CustomerPages, PageRequest>('GET_CONTEST_CX_ORDERED'),
  updateMoreCustomerLoading: actionCreator<boolean>(contestType.MORE_CUSTOMERS_LOADING),
  updateMoreOrderedCustLoading: actionCreator<boolean>(contestType.MORE_ORDERED_CUSTOMERS_LOADING),
};

export const contest = entitySlice(initialState, (builder) =>
  followRequests(builder, {
    liveUpcoming: contestActions.getLiveUpcomingContest,
    pastContest: contestActions.getPastContest,
    contestDetails: contestActions.getContestDetailsContest,
    myCustomers: contestActions.getMyCustomersContest,
    contestCxOrdered: contestActions.getContestCxOrderedContest,
  })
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

export const selectContest = (state: { contest: ContestState }) => state.contest;
