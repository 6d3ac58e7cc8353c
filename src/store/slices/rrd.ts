import { createAction } from '@reduxjs/toolkit';

import type { RrdOverview, RrdPage } from '@/api/records/delivery';

import { FETCH_RRD_INFO, SET_RRD_INFO } from '../actionTypes';
import { changesSoFar } from '../changes';
import { classicSlice } from '../slice';
import { type Mark, withMark } from './rrdMark';

/** The refunds, return pickups and deliveries that the leader has to mark. */
export type RrdInfo = {
  overviewData?: RrdOverview;
  deliveryReturnData?: RrdPage;
  refundsData?: RrdPage;
  /** Absent once the last load has brought all three parts. */
  load?: 'unasked' | 'asking' | 'failed';
  /** The count of changes when it was asked for, while it is. */
  askedAt?: number;
};

const initialState: RrdInfo = {
  overviewData: {},
  deliveryReturnData: {},
  refundsData: {},
  load: 'unasked',
};

export const fetchRRDInfo = createAction(FETCH_RRD_INFO, () => ({
  payload: undefined,
  meta: { askedAt: changesSoFar() },
}));
export const setRRDInfo = createAction<RrdInfo>(SET_RRD_INFO);

/** The service has accepted a mark: its entry shows that before the work has been loaded again. */
export const setMarked = createAction('SET_MARKED', (mark: Mark) => ({
  payload: { ...mark, at: new Date().toISOString() },
}));

export const rrd = classicSlice(initialState, (builder) =>
  builder
    .addCase(fetchRRDInfo, (state, { meta }) => ({ ...state, load: 'asking', ...meta }))
    .addCase(setRRDInfo, (_state, { payload }) => payload)
    .addCase(setMarked, (state, { payload }) => ({
      ...state,
      deliveryReturnData: withMark(state.deliveryReturnData, payload),
      refundsData: withMark(state.refundsData, payload),
    })),
);

type Root = { rrd: RrdInfo };

const NO_OVERVIEW: RrdOverview = {};
const NO_PAGE: RrdPage = {};

export const selectRrdInfo = (state: Root) => state.rrd;
export const selectRrdLoad = (state: Root) => state.rrd.load;
export const selectRrdOverview = (state: Root) => state.rrd.overviewData ?? NO_OVERVIEW;
export const selectDeliveryReturnData = (state: Root) => state.rrd.deliveryReturnData ?? NO_PAGE;
export const selectRefundsData = (state: Root) => state.rrd.refundsData ?? NO_PAGE;
