import type { Action } from '@reduxjs/toolkit';

import { reduceRoot, type RootState } from './rootReducer';

type StoreAccess = { getState(): RootState; dispatch(action: Action): void };

let held: StoreAccess | undefined;

export function holdStore(created: StoreAccess) {
  held = created;
}

/** The one store, for code that is neither a screen nor an effect. Initial until it is created. */
export const store = {
  getState: () => held?.getState() ?? reduceRoot(undefined, { type: '@@initial' }),
  dispatch: <Sent extends Action>(action: Sent) => void held?.dispatch(action),
};
