import { type Action, isAnyOf } from '@reduxjs/toolkit';
import { call, put, race, take } from 'typed-redux-saga';

import { recordOf } from '@/api/outcome';
import type { Answer } from '@/api/reply';
import type { ApiState, asyncActionCreator } from '@/store/requestState';
import { signOut } from '@/store/slices/auth';
import { resetRedux } from '@/store/storeActions';

import { reportUnlessFromClient } from './session';

type Load<Body> = {
  ask: () => Answer<Body>;
  /** What to send for the reply. Throw for one that can't be used. */
  loaded: (body: Body) => Action | Action[];
  failed?: (error: unknown) => Action;
  /** An action after which the reply is of no use any more. */
  endsOn?: (action: Action) => boolean;
};

export const isSignOut = isAnyOf(signOut, resetRedux);

/**
 * Brings one reply into the store, and says whether it did. A load that is ended, by `endsOn` or by
 * a sign-out, sends nothing at all: not even its failure belongs to what follows.
 */
export function* load<Body>({ ask, loaded, failed, endsOn }: Load<Body>) {
  try {
    const { reply, ended } = yield* race({
      reply: call(ask),
      ended: take((action: Action) => isSignOut(action) || Boolean(endsOn?.(action))),
    });
    if (ended) return false;

    for (const action of [loaded(recordOf(reply))].flat()) yield* put(action);
    return true;
  } catch (error) {
    reportUnlessFromClient(error);
    if (failed) yield* put(failed(error));
    return false;
  }
}

type Results<Data> = Omit<ReturnType<typeof asyncActionCreator<Data>>, 'pending'>;

/** `load` for an entity with a `fetched` mark, which its first success raises. */
export const loadEntity = <Body, Data>(
  { success, fetched, error }: Results<Data>,
  { api }: { api: ApiState },
  ask: () => Answer<Body>,
  read: (body: Body) => Data,
) =>
  load({
    ask,
    loaded: (body): Action[] => [success(read(body)), ...(api.fetched ? [] : [fetched()])],
    failed: (err) => error({ err }),
  });
