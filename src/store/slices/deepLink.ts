/*
 * Keeps what is known about an incoming link until it has been used: kept parameters, click id,
 * referrer and target. An arriving link puts the slice back to its start, and the setters then
 * fill it in. Once the target has been opened, `appLinkOpened` sets its `nav_screen` to null, so
 * the state no longer names a screen to go to.
 */
import { createAction } from '@reduxjs/toolkit';

import type { OpenRecord } from '@/api/reply';
import type { AppLinkRecord } from '@/api/startUp';

import * as types from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

export type LinkParams = Record<string, string | undefined>;

export type AppLinkHashResult = AppLinkRecord & { href?: string; searchParams?: LinkParams };

export type InstallReferrerInfo = OpenRecord & {
  /**
   * Either a record of parameters or plain text, so a reader must check the type before looking up
   * a key.
   */
  installReferrer?: LinkParams | string;
  referrerString?: string;
  hashResult?: AppLinkHashResult;
};

export type DeepLinkState = {
  /** A link that arrived while nobody was signed in, kept for later. */
  deepLinkParams: LinkParams;
  appLinkClickId: string | null;
  referer: InstallReferrerInfo | null;
  hashResult: AppLinkHashResult | null;
  APPLINK_CONFIGURED: boolean;
};

const initialState: DeepLinkState = {
  deepLinkParams: {},
  appLinkClickId: null,
  referer: null,
  hashResult: null,
  APPLINK_CONFIGURED: false,
};

/**
 * The argument lies on the action as `params`, not under `payload`. Null or nothing is stored as
 * an empty record, so a reader can look up a key without checking for null.
 */
export const setDeepLinkParams = actionWith(
  types.SET_DEEP_LINK_PARAMS,
  (params?: LinkParams | null) => ({ params }),
);
export const handleDeepLinkNavigation = actionWith(
  types.HANDLE_DEEP_LINK_NAVIGATION,
  (params: LinkParams) => ({ params }),
);
export const handleAppLink = createAction<{ forceNavigate?: boolean } | undefined>(
  types.HANDLE_APPLINK,
);
/**
 * The reducer doesn't store the link's text and takes its arrival as a fresh start. It must
 * therefore come before the actions that carry the new link's data, or it would wipe them.
 */
export const appLinkArrived = createAction<string>(types.SET_APPLINK);
export const appLinkConfigured = createAction(types.APPLINK_CONFIGURED);
export const setAppLinkClickId = createAction<string>(types.SET_APP_LINK_CLICK_ID);
export const clearAppLinkClickId = createAction(types.CLEAR_APP_LINK_CLICK_ID);
export const setReferer = createAction<InstallReferrerInfo>(types.SET_REFERER);
export const setHashResult = createAction<AppLinkHashResult>(types.SET_HASH_RESULT);
/** Takes the target from the link that was opened; a newer link keeps its own. */
export const appLinkOpened = createAction<AppLinkHashResult>(types.APPLINK_OPENED);

/**
 * `appLinkOpened` needs the object that `hashResult` holds, not an equal copy, which would change
 * nothing. If the link to Wallet is opened after the one to Orders has been stored, the references
 * differ and Orders keeps its target. On a match, `href` and the other fields stay.
 */
export const deepLink = classicSlice(initialState, (builder) =>
  builder
    .addCase(setDeepLinkParams, (state, { params }) => ({ ...state, deepLinkParams: params ?? {} }))
    .addCase(appLinkArrived, () => initialState)
    .addCase(appLinkConfigured, (state) => ({ ...state, APPLINK_CONFIGURED: true }))
    .addCase(setAppLinkClickId, (state, { payload }) => ({ ...state, appLinkClickId: payload }))
    .addCase(clearAppLinkClickId, (state) => ({ ...state, appLinkClickId: null }))
    .addCase(setReferer, (state, { payload }) => ({ ...state, referer: payload }))
    .addCase(setHashResult, (state, { payload }) => ({ ...state, hashResult: payload }))
    .addCase(appLinkOpened, (state, { payload }) =>
      state.hashResult === payload
        ? { ...state, hashResult: { ...payload, nav_screen: null } }
        : state,
    ),
);

export const selectDeepLink = (state: { deepLink: DeepLinkState }) => state.deepLink;
