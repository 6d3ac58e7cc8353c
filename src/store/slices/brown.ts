/*
 * Keeps one fetched config in the store together with the state of its request. Four action types
 * make one request creator, `followRequests` ties the `config` entry to it, and screens read data
 * and request state through one selector. A change of leader puts the entry back to its starting
 * value.
 */
import type { BrownLogisticsConfig } from '@/api/records/brownLogistics';

import { brownLogisticsType } from '../actionTypes';
import { followRequests, pendingEntity } from '../entities';
import { type ApiEntity, asyncActionCreator } from '../requestState';
import { entitySlice } from '../slice';
import { leaderChanged } from '../storeActions';

/** The partner programme, which offers the leader orders to deliver. */
export type BrownState = { config: ApiEntity<BrownLogisticsConfig> };

const initialState: BrownState = { config: pendingEntity({}) };

export const getBrownLogisticsType = asyncActionCreator<BrownLogisticsConfig>(
  brownLogisticsType.GET_CONFIG_DATA_UPCOMING,
  brownLogisticsType.GET_CONFIG_DATA_SUCCESS,
  brownLogisticsType.GET_CONFIG_DATA_ERROR,
  brownLogisticsType.GET_CONFIG_DATA_FETCHED,
);

export const brown = entitySlice(initialState, (builder) =>
  followRequests(builder, { config: getBrownLogisticsType }).addCase(
    leaderChanged,
    () => initialState,
  ),
);

export const selectBrownConfig = (state: { brown: BrownState }) => state.brown.config;
