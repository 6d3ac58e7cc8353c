/*
 * Keeps a list of users that grows page by page. A request only sets the loading flag; the reply
 * then replaces the held users or adds to them, and brings the new total. A failure clears the
 * flag and leaves the users as they were.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Contact } from '@/api/records/contact';

import { GET_ALL_TL_USERS, GET_ALL_TL_USERS_FAILURE, SET_ALL_TL_USERS } from '../actionTypes';
import { type Reload, showsSpinner } from '../reload';
import { classicSlice } from '../slice';

export type LeaderState = {
  users: Contact[];
  totalUsers: number;
  isFetchingUsers: boolean;
  isFetchingOffers: boolean;
};

const initialState: LeaderState = {
  users: [],
  totalUsers: 0,
  isFetchingUsers: true,
  isFetchingOffers: false,
};

type LoadedUsers = { users: { users: Contact[]; count: number }; replace: boolean };

/**
 * The offset and limit travel in the action only; the slice stores neither.
 */
export const getAllUsers = createAction<Reload & { offset?: number; limit?: number }>(
  GET_ALL_TL_USERS,
);
/**
 * With 20 users held and 20 in the reply, `replace: false` gives 40, and repeated users are not
 * filtered out.
 */
export const setAllUsers = createAction<LoadedUsers>(SET_ALL_TL_USERS);
export const getAllUsersFailure = createAction(GET_ALL_TL_USERS_FAILURE);

export const leader = classicSlice(initialState, (builder) =>
  builder
    .addCase(getAllUsers, (state, { payload }) => ({
      ...state,
      isFetchingUsers: showsSpinner(payload),
    }))
    .addCase(setAllUsers, (state, { payload: { users: reply, replace } }) => ({
      ...state,
      users: replace ? reply.users : [...state.users, ...reply.users],
      totalUsers: reply.count,
      isFetchingUsers: false,
    }))
    .addCase(getAllUsersFailure, (state) => ({ ...state, isFetchingUsers: false })),
);
