/*
 * Remembers which contact is chosen. The action stores a contact or false, the selector gives
 * undefined for both false and null, and a change of leader drops the choice.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Contact } from '@/api/records/contact';

import { SET_SELECTED_CONTACT } from '../actionTypes';
import { classicSlice } from '../slice';
import { leaderChanged } from '../storeActions';

export type CustomerState = { selectedContact: Contact | false | null };

const initialState: CustomerState = { selectedContact: null };

/** False clears the choice. */
export const setSelectedContact = createAction<Contact | false>(SET_SELECTED_CONTACT);

export const customer = classicSlice(initialState, (builder) =>
  builder
    .addCase(setSelectedContact, (state, { payload }) => ({ ...state, selectedContact: payload }))
    .addCase(leaderChanged, () => initialState),
);

/**
 * `||` is needed here, since `??` would let false through.
 */
export const selectSelectedContact = (state: { customer: CustomerState }) =>
  state.customer.selectedContact || undefined;
