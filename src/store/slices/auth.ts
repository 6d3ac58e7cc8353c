/*
 * Holds the session: who the leader is, her token, how far sign-in and her journey have come, and
 * which notices are open. Screens and other code dispatch the creators, the reducer answers with a
 * new record, and the selectors read it back. Changes to the leader's record pass through two
 * small helpers that merge fields, except for a full reply, which replaces it. Two cases also
 * write to the device storage, and a sign-out lays the initial values over the slice.
 */
import { createAction } from '@reduxjs/toolkit';

import type { EarlyJourney, Language, LeaderUser } from '@/api/records/leader';
import type { VacationCards } from '@/api/records/vacation';
import type { Id, OpenRecord } from '@/api/reply';
import { setText } from '@/platform/storage';

import * as types from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

export type TrackingInfo = OpenRecord & { installParams?: OpenRecord; teamLeaderId?: Id };

export type AuthState = {
  user: LeaderUser;
  /**
   * Starts as true. In this slice `restoreToken` is the case that ends it, also when there is no
   * token, and `restoreUserToken` starts it again.
   */
  isLoading: boolean;
  /**
   * The storage layer looks for this field by name, to put a mark in its place in the stored copy.
   */
  userToken: string | null;
  newlyCreatedUser: boolean | null;
  isUserLoggedInFirst: boolean | null;
  phone_number: string | null;
  isUserFetching: boolean;
  tracking_info: TrackingInfo;
  fetchMeCompleted: boolean;
  showSuspensionModal: boolean;
  showVacationModal?: boolean;
  canContact?: boolean | null;
  vacationDetails?: VacationCards;
  /** The local day for which those cards are true. */
  vacationModalDay?: string;
};

/**
 * The record before any reply. It has no `earlyJourney`, so readers of the journey must cope with
 * undefined.
 */
const nobody: LeaderUser = {
  atl_id: '',
  tl_id: '',
  expires_at: '',
  logged_out_at: '',
  id: '',
  url: '',
  name: '',
  address: '',
  phone_number: '',
  created_at: '',
  user_id: '',
  leader_id: '',
  address_name: '',
  address1: '',
  address2: '',
  landmark: '',
  pincode: '',
  city: '',
  state: '',
  address_phone: '',
  address_user_id: '',
  leader_state: '',
  bank_details: { ifsc_code: '', account_number: '', bank_name: '', account_holder_name: '' },
  language: 'hi',
};

/**
 * List a new field here even if its type makes it optional: a sign-out lays this record over the
 * slice, and a field that is absent from it would survive.
 */
const initialState: AuthState = {
  user: nobody,
  isLoading: true,
  userToken: null,
  newlyCreatedUser: null,
  isUserLoggedInFirst: null,
  phone_number: null,
  isUserFetching: true,
  tracking_info: { installParams: {} },
  fetchMeCompleted: false,
  showSuspensionModal: false,
  showVacationModal: false,
  canContact: null,
  vacationDetails: {},
  vacationModalDay: '',
};

/**
 * A missing token or flag is stored as null, not left at its former value.
 */
type Session = { token?: string | null; newlyCreatedUser?: boolean; isUserLoggedInFirst?: boolean };
type FetchMeOptions = OpenRecord & { doNotShowSuspensionModal?: boolean };
type VacationModal = Pick<AuthState, 'showVacationModal' | 'vacationDetails' | 'vacationModalDay'>;

/**
 * Called without an argument, a creator that uses this closes its notice; with true it opens it.
 */
const openOrClosed = (open = false) => ({ payload: open });

export const restoreToken = createAction<Session>(types.AUTH_ACTIONS.RESTORE_TOKEN);
/**
 * Clears the token alone. The leader's record stays until `resetRedux` or a new record replaces
 * it.
 */
export const signOut = createAction(types.AUTH_ACTIONS.SIGN_OUT);
export const restoreUserToken = createAction(types.AUTH_ACTIONS.RESTORE_USER_TOKEN);
export const signOutUser = createAction(types.AUTH_ACTIONS.SIGN_OUT_USER);
export const setNewUserRequest = createAction(types.AUTH_ACTIONS.SET_NEW_USER_REQUEST);
export const setNewUser = createAction(types.AUTH_ACTIONS.SET_NEW_USER);
export const removeNewUserRequest = createAction(types.AUTH_ACTIONS.REMOVE_NEW_USER_REQUEST);
export const removeNewUser = createAction(types.AUTH_ACTIONS.REMOVE_NEW_USER);
export const setUserNumberForLogin = createAction<string | null>(types.SET_USER_NUMBER_FOR_LOGIN);
export const getUserDetailsByTokenRequest = createAction<FetchMeOptions | undefined>(
  types.GET_USER_DETAILS_BY_TOKEN_REQUEST,
);
export const setTeamLeaderDetails = createAction<LeaderUser>(
  types.GET_USER_DETAILS_BY_TOKEN_SUCCESS,
);
export const setUpdatedBasicInfo = createAction<LeaderUser>(types.UPDATE_BASIC_INFO_IN_USER);
/**
 * The data travels as `params` beside the type, not as `payload`, so the reducer must read it from
 * there.
 */
export const setBranchIoParams = actionWith(
  types.SET_BRANCH_IO_PARAMS,
  (params: TrackingInfo = {}) => ({ params }),
);
export const setFetchMeCompleted = createAction(types.SET_FETCH_ME_COMPLETED);
export const resetFetchMeCompleted = createAction(types.RESET_FETCH_ME_COMPLETED);
/**
 * No case below is registered for this creator; the `fetchMeCompleted` flag is moved by the set
 * and reset creators above.
 */
export const fetchMeEnded = createAction(types.FETCH_ME_COMPLETED);
export const showSuspensionModal = createAction(types.SHOW_SUSPENSION_MODAL, openOrClosed);
export const showVacationModal = createAction(types.SHOW_VACATION_MODAL, openOrClosed);
/**
 * The reducer copies all three fields, so a call without an argument closes the notice and also
 * clears its cards and their day. To change the visibility alone, use `showVacationModal`.
 */
export const updateVacationModalData = createAction(
  types.VACATION_MODAL_DATA,
  (payload: VacationModal = {}) => ({ payload }),
);
export const setLanguage = createAction<Language>(types.SET_LANGUAGE);
export const deactivateAccount = createAction(types.DEACTIVATE_ACCOUNT);
export const updateContact = createAction<{ data?: boolean | null }>(types.CONTACT_UPDATE);
export const disableEarlyJourneyWhenComplete = createAction(
  types.DISABLE_EARLY_JOURNEY_WHEN_COMPLETE,
);
export const disableInitialJourneyWhenComplete = createAction(
  types.DISABLE_INITIAL_JOURNEY_WHEN_COMPLETE,
);
export const updateShowCMSOne = createAction(types.UPDATE_SHOWCMS1);
export const updateShowAddressScreen = createAction<Pick<LeaderUser, 'address1' | 'address2'>>(
  types.UPDATE_SHOW_ADDRESS_SCREEN,
);

/**
 * The merge is one level deep: a nested record such as `bank_details` is replaced whole by the one
 * in `fields`.
 */
const withUser = (state: AuthState, fields: LeaderUser): AuthState => ({
  ...state,
  user: { ...state.user, ...fields },
});

/**
 * Spreads the old flags first because `withUser` would otherwise replace the whole journey.
 * Spreading an undefined journey is harmless and yields just the new flags.
 */
const withJourney = (state: AuthState, flags: EarlyJourney) =>
  withUser(state, { earlyJourney: { ...state.user.earlyJourney, ...flags } });

/**
 * Cases are stored by action type, so a second case for the same type would replace the first.
 * `setTeamLeaderDetails` must receive a complete record, since it keeps nothing of the old one,
 * whereas `setUpdatedBasicInfo` may bring a few fields.
 */
export const auth = classicSlice(initialState, (builder) =>
  builder
    .addCase(restoreToken, (state, { payload }) => ({
      ...state,
      userToken: payload.token ?? null,
      newlyCreatedUser: payload.newlyCreatedUser ?? null,
      isUserLoggedInFirst: payload.isUserLoggedInFirst ?? null,
      isLoading: false,
    }))
    .addCase(signOut, (state) => ({ ...state, userToken: null }))
    .addCase(restoreUserToken, (state) => ({ ...state, isLoading: true }))
    .addCase(setNewUser, (state) => ({ ...state, newlyCreatedUser: true }))
    .addCase(removeNewUser, (state) => ({
      ...state,
      newlyCreatedUser: null,
      isUserLoggedInFirst: null,
    }))
    .addCase(setUserNumberForLogin, (state, { payload }) => {
      // The write is started but not awaited, and the new state does not depend on it. It happens
      // for each such action, even one that clears the number.
      void setText('firstTimeLoggedIn', 'true');
      return { ...state, phone_number: payload || null };
    })
    .addCase(setTeamLeaderDetails, (state, { payload }) => ({
      ...state,
      user: payload,
      isUserFetching: false,
    }))
    .addCase(setUpdatedBasicInfo, (state, { payload }) => withUser(state, payload))
    .addCase(setBranchIoParams, (state, { params }) => {
      // Install parameters replace the stored ones and leave the rest alone; anything else sent
      // along with them is ignored. Without them, the stored install parameters stay and all other
      // fields give way to the new ones. From `{ installParams, teamLeaderId: 4 }`, the parameters
      // `{ time: 9 }` lead to `{ installParams, time: 9 }`.
      const tracking_info = params.installParams
        ? { ...state.tracking_info, installParams: params.installParams }
        : { installParams: state.tracking_info.installParams, ...params };
      // Stores the merged result, not just the incoming parameters, so the device copy matches the
      // state.
      void setText('TRACKING_INFO', JSON.stringify(tracking_info));
      return { ...state, tracking_info };
    })
    .addCase(setFetchMeCompleted, (state) => ({ ...state, fetchMeCompleted: true }))
    .addCase(resetFetchMeCompleted, (state) => ({ ...state, fetchMeCompleted: false }))
    .addCase(showSuspensionModal, (state, { payload }) => ({
      ...state,
      showSuspensionModal: payload,
    }))
    .addCase(showVacationModal, (state, { payload }) => ({ ...state, showVacationModal: payload }))
    .addCase(updateVacationModalData, (state, { payload }) => ({
      ...state,
      showVacationModal: payload.showVacationModal,
      vacationDetails: payload.vacationDetails,
      vacationModalDay: payload.vacationModalDay,
    }))
    .addCase(setLanguage, (state, { payload }) => withUser(state, { language: payload }))
    .addCase(deactivateAccount, (state) => withUser(state, { leader_state: 'LEADER_DEACTIVATED' }))
    .addCase(updateContact, (state, { payload }) => ({ ...state, canContact: payload.data }))
    .addCase(disableEarlyJourneyWhenComplete, (state) => withJourney(state, { enableEJ: false }))
    .addCase(disableInitialJourneyWhenComplete, (state) => withJourney(state, { enableIJ: false }))
    .addCase(updateShowCMSOne, (state) =>
      withJourney(state, { showCms1: false, showAddressScreen: true }),
    )
    .addCase(updateShowAddressScreen, (state, { payload: { address1, address2 } }) =>
      withJourney(withUser(state, { address1, address2 }), {
        showAddressScreen: false,
        showCms2: true,
      }),
    ),
);

/**
 * Either sign is enough, and a missing flag counts as false. A deactivated leader is not suspended
 * by this test.
 */
export const isSuspended = ({ is_suspended, leader_state }: LeaderUser) =>
  Boolean(is_suspended) || leader_state === 'LEADER_SUSPENDED';

/**
 * Names just the part that the selectors read, so this module needs nothing from the root reducer,
 * which imports it.
 */
type Root = { auth: AuthState };

export const selectUser = (state: Root) => state.auth.user;
/**
 * Turns a numeric id into text, so 7 and '7' compare as equal, and a null or missing id into an
 * empty text.
 */
export const selectLeaderId = (state: Root) => String(state.auth.user.id ?? '');
export const selectEarlyJourney = (state: Root) => state.auth.user.earlyJourney;
export const selectUserToken = (state: Root) => state.auth.userToken;
/**
 * Any value other than 'en', including a missing one, counts as Hindi.
 */
export const selectLanguage = (state: Root): Language =>
  state.auth.user.language === 'en' ? 'en' : 'hi';
/**
 * Returns the whole slice, so a component that selects it renders again after each change to any
 * of its fields. The narrower selectors avoid that.
 */
export const selectAuth = (state: Root) => state.auth;
export const selectFetchMeCompleted = (state: Root) => state.auth.fetchMeCompleted;
/** While the notice of her suspension is open, Home opens no pop-up of its own. */
export const selectIsSuspensionOpen = (state: Root) =>
  selectFetchMeCompleted(state) && selectIsSuspended(state) && selectShowSuspensionModal(state);
/**
 * The raw flag: it can be true for a leader who is not suspended, or before her details have come.
 * `selectIsSuspensionOpen` combines all three conditions.
 */
export const selectShowSuspensionModal = (state: Root) => state.auth.showSuspensionModal;
export const selectIsSuspended = (state: Root) => isSuspended(state.auth.user);
