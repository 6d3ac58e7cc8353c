/*
 * Holds what is to be shared, whether the dialog and its progress bar show, and which parts have
 * been shared. Opening the dialog merges a partial state, so fields left out keep the values of
 * the previous share unless the state was reset first.
 */
import { createAction } from '@reduxjs/toolkit';

import * as types from '../actionTypes';
import { classicSlice } from '../slice';

export type ShareState = {
  urls: string[];
  showShareModal: boolean;
  message: string;
  progressBar: boolean;
  isImagesShared: boolean;
  isDescriptionShared: boolean;
};

const initialState: ShareState = {
  urls: [],
  showShareModal: false,
  message: '',
  progressBar: false,
  isImagesShared: false,
  isDescriptionShared: false,
};

export const initShareDialog = createAction<Partial<ShareState>>(types.INIT_SHARE_DIALOG);
/**
 * Flips nothing by itself: the payload has to carry the new progressBar value.
 */
export const toggleProgressBar = createAction<Partial<ShareState>>(types.TOGGLE_PROGRESS_BAR);
export const returnToInitState = createAction(types.INIT_STATE);
export const changeImageSharedStatus = createAction(types.CHANGE_IMAGE_STATUS);
export const changeDescriptionStatus = createAction(types.CHANGE_DESCRIPTION_STATUS);

/**
 * Sharing the images also ends the progress bar, while sharing the description leaves it as it is.
 */
export const share = classicSlice(initialState, (builder) =>
  builder
    .addCase(initShareDialog, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(toggleProgressBar, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(returnToInitState, () => initialState)
    .addCase(changeImageSharedStatus, (state) => ({
      ...state,
      isImagesShared: true,
      progressBar: false,
    }))
    .addCase(changeDescriptionStatus, (state) => ({ ...state, isDescriptionShared: true })),
);

export const selectShare = (state: { share: ShareState }) => state.share;
