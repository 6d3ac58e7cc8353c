import type { Action } from '@reduxjs/toolkit';

type Creator = { type: string } & ((...args: never[]) => Action);

export type Cases<State> = {
  /** A case returns a new record and changes nothing in place. */
  addCase<Create extends Creator>(
    creator: Create,
    reduce: (state: State, action: ReturnType<Create>) => State,
  ): Cases<State>;
};

type DeclareCases<State> = (builder: Cases<State>) => void;

/** A reducer built from a table of cases. A sign-out leaves its slice as it is. */
export function entitySlice<State>(initialState: State, declare: DeclareCases<State>) {
  const table = new Map<string, (state: State, action: never) => State>();
  const builder: Cases<State> = {
    addCase(creator, reduce) {
      table.set(creator.type, reduce);
      return builder;
    },
  };
  declare(builder);

  return (state: State = initialState, action: Action): State =>
    table.get(action.type)?.(state, action as never) ?? state;
}

/** A reducer that carries its `initialState`, which a sign-out lays over the slice. */
export function classicSlice<State>(initialState: State, declare: DeclareCases<State>) {
  return Object.assign(entitySlice(initialState, declare), { initialState });
}

/** Like `createAction`, for actions that carry their data beside `payload`. */
export function actionWith<Type extends string, Args extends unknown[], Fields extends object>(
  type: Type,
  fields: (...args: Args) => Fields,
) {
  return Object.assign((...args: Args) => ({ type, ...fields(...args) }), { type });
}

// Ways in which a creator packs its argument, for `createAction`.

export const withData = <Data>(data: Data) => ({ payload: { data } });

export const withError = (error?: unknown) => ({ payload: { error } });
