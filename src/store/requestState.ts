/*
 * Builds the actions of a request and the flags that record how far it has come. A family of
 * creators shares one request's type strings; reducers match on those and pass a patch of flags to
 * `apiFetchedState`, which merges it with the entity's previous flags. The pending action also
 * carries the count of changes at the moment of asking, which ends up in the entity as `askedAt`.
 */
import { changesSoFar } from './changes';

export type NormalApiState = { pending: boolean; success: boolean; error: boolean };

export type ApiState = NormalApiState & {
  /** The entity has been loaded at least once. */
  fetched?: boolean;
  /** The count of changes when it was last asked for, unless that failed: for `useFollow`. */
  askedAt?: number;
};

export type ApiEntity<Data, State = ApiState> = { data: Data; api: State };

export type RequestAction<Payload> = {
  type: string;
  payload?: Payload;
  path?: unknown;
  askedAt?: number;
};

/** Without a payload the action carries an empty record; with null it carries none. */
export function actionCreator<Payload = object>(type: string) {
  const create = (payload: Payload | null = {} as Payload, path?: unknown) => {
    const action: RequestAction<Payload> = { type };
    if (payload !== null) action.payload = payload;
    // Null and undefined both leave the key out, while 0 or an empty text is kept.
    if (path != null) action.path = path;
    return action;
  };
  // The type sits on the creator itself, so a table of cases can be keyed by it without building
  // an action.
  return Object.assign(create, { type });
}

function pendingActionCreator<Payload>(type: string) {
  const create = actionCreator<Payload>(type);
  // The count is read at each call, not when the creator is made, so two requests can carry
  // different counts.
  const ask = (...args: Parameters<typeof create>) => ({
    ...create(...args),
    askedAt: changesSoFar(),
  });
  return Object.assign(ask, { type });
}

export function asyncNormalActionCreator<Data, Request = object>(
  pending: string,
  success: string,
  error: string,
) {
  return {
    pending: pendingActionCreator<Request>(pending),
    success: actionCreator<Data>(success),
    error: actionCreator<{ err?: unknown }>(error),
  };
}

export function asyncActionCreator<Data, Request = object>(
  pending: string,
  success: string,
  error: string,
  fetched: string,
) {
  return {
    ...asyncNormalActionCreator<Data, Request>(pending, success, error),
    fetched: actionCreator(fetched),
  };
}

export function getNormalAPIState(patch: Partial<NormalApiState> = {}): NormalApiState {
  return { pending: false, error: false, success: false, ...patch };
}

export const getNormalApiInitialState = () => getNormalAPIState();

export function apiFetchedState(
  patch: Partial<ApiState> = {},
  previous: Partial<ApiState> = {},
): ApiState {
  // Pending, success and error start from false each time, but `fetched` and `askedAt` fall back
  // on the previous state. With 3 stored, a success keeps 3, a pending action with 5 makes it 5,
  // and an error clears it. `??` lets a count of 0 or a `fetched` of false in the patch win.
  return {
    ...getNormalAPIState(patch),
    fetched: patch.fetched ?? previous.fetched,
    askedAt: patch.error ? undefined : (patch.askedAt ?? previous.askedAt),
  };
}

export const getInitialPendingState = () => apiFetchedState({ pending: true, fetched: false });
