import { createAction } from '@reduxjs/toolkit';

import { LEADER_CHANGED, RESET_REDUX } from './actionTypes';

/** Sign-out: every classic slice goes back to its declared initial values. */
export const resetRedux = createAction(RESET_REDUX);

/** Another leader has signed in on this phone: whatever holds a leader's data drops it. */
export const leaderChanged = createAction(LEADER_CHANGED);
