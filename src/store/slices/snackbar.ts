/*
 * Holds the single message bar and its options. Showing a message replaces all the options, hiding
 * clears only the text and the flag so that the bar keeps its place, and a reset brings back the
 * starting values.
 */
import { createAction } from '@reduxjs/toolkit';

import { HIDE_SNACKBAR, RESET_SNACKBAR, SHOW_SNACKBAR } from '../actionTypes';
import { classicSlice } from '../slice';

export type SnackbarOptions = {
  message?: string;
  position?: 'top' | 'bottom';
  bottom?: number;
  autoHide?: boolean;
  actionText?: string;
  actionHandler?: () => void;
};

export type SnackbarState = SnackbarOptions & { shouldShow: boolean; autoHidingTime: number };

/**
 * These options apply before the first message and after a reset. A message that leaves out its
 * position gets undefined, not 'bottom'.
 */
const initialState: SnackbarState = {
  shouldShow: false,
  message: 'Error',
  position: 'bottom',
  bottom: 45,
  autoHidingTime: 3000,
  autoHide: true,
  actionText: 'Okay',
  actionHandler: () => {},
};

export const showSnackbar = createAction<SnackbarOptions>(SHOW_SNACKBAR);
export const hideSnackbar = createAction(HIDE_SNACKBAR);
export const resetSnackbar = createAction(RESET_SNACKBAR);

export const snackbar = classicSlice(initialState, (builder) =>
  builder
    .addCase(showSnackbar, (state, { payload }) => {
      const { message, position, bottom, autoHide, actionText, actionHandler } = payload;
      // Naming all six keys turns the omitted ones into undefined, which overwrites the old
      // values. Spreading the payload alone would leave an earlier 'Undo' and its handler on a new
      // message.
      const options = { message, position, bottom, autoHide, actionText, actionHandler };
      return { ...state, ...options, shouldShow: true };
    })
    .addCase(hideSnackbar, (state) => ({ ...state, shouldShow: false, message: '' }))
    .addCase(resetSnackbar, () => initialState),
);

export const selectSnackbar = (state: { snackbar: SnackbarState }) => state.snackbar;
