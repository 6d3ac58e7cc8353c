/*
 * Holds the vacation details as one entity that carries its request's progress.
 * `getVacationDetails` bundles the four action types of a request, and `followRequests` ties them
 * to the `vacationDetails` field.
 */
import type { VacationDetails } from '@/api/records/vacation';

import { vacationType } from '../actionTypes';
import { followRequests, loadedRecord, pendingEntity, type Unloaded } from '../entities';
import { type ApiEntity, asyncActionCreator } from '../requestState';
import { entitySlice } from '../slice';
import { leaderChanged } from '../storeActions';

export type VacationState = { vacationDetails: ApiEntity<VacationDetails | Unloaded> };

const initialState: VacationState = { vacationDetails: pendingEntity([]) };

export const getVacationDetails = asyncActionCreator<VacationDetails>(
  vacationType.GET_VACATION_DATA_UPCOMING,
  vacationType.GET_VACATION_DATA_SUCCESS,
  vacationType.GET_VACATION_DATA_ERROR,
  vacationType.GET_VACATION_DATA_FETCHED,
);

/**
 * A change of leader restores the whole initial state, record and request progress alike, so that
 * one leader's vacation is not shown to the next.
 */
export const vacation = entitySlice(initialState, (builder) =>
  followRequests(builder, { vacationDetails: getVacationDetails }).addCase(
    leaderChanged,
    () => initialState,
  ),
);

type Root = { vacation: VacationState };

/**
 * Goes through `loadedRecord` because the field may still hold the `Unloaded` form.
 */
export const selectVacationDetails = (state: Root) => loadedRecord(state.vacation.vacationDetails);
export const selectVacationRequest = (state: Root) => state.vacation.vacationDetails.api;
