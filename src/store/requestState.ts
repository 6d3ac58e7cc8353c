export type NormalApiState = { pending: boolean; success: boolean; error: boolean };

/** `fetched` says that the entity has been loaded at least once. */
export type ApiState = NormalApiState & { fetched?: boolean };

export type ApiEntity<Data, State = ApiState> = { data: Data; api: State };

export type RequestAction<Payload> = { type: string; payload?: Payload; path?: unknown };

/** Without a payload the action carries an empty record; with null it carries none. */
export function actionCreator<Payload = object>(type: string) {
  const create = (payload: Payload | null = {} as Payload, path?: unknown) => {
    const action: RequestAction<Payload> = { type };
    if (payload !== null) action.payload = payload;
    if (path != null) action.path = path;
    return action;
  };
  return Object.assign(create, { type });
}

export function asyncNormalActionCreator<Data, Request = object>(
  pending: string,
  success: string,
  error: string,
) {
  return {
    pending: actionCreator<Request>(pending),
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
  return { ...getNormalAPIState(patch), fetched: patch.fetched ?? previous.fetched };
}

export const getInitialPendingState = () => apiFetchedState({ pending: true, fetched: false });
