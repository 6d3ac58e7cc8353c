import type { Action } from '@reduxjs/toolkit';

import { reduceRoot } from '@/store/rootReducer';

function frozen<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return value;
  Object.values(value).forEach(frozen);
  return Object.freeze(value);
}

/** The whole state after these actions. A reducer that changes anything in place throws. */
export const stateAfter = (...actions: Action[]) =>
  actions.reduce(
    (state, action) => reduceRoot(frozen(state), action),
    reduceRoot(undefined, { type: '@@start' }),
  );
