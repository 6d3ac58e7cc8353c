import {
  type ApiEntity,
  apiFetchedState,
  type ApiState,
  getInitialPendingState,
  type RequestAction,
} from './requestState';
import type { Cases } from './slice';

type Step<Payload> = { type: string } & ((...args: never[]) => RequestAction<Payload>);

type Request<Data> = Record<'pending' | 'error' | 'fetched', Step<unknown>> & {
  success: Step<Data>;
};

/** For each entity of a slice, the four creators of the request that fills it. */
type Requests<State> = {
  [Key in keyof State]?: State[Key] extends ApiEntity<infer Data> ? Request<Data> : never;
};

export const pendingEntity = <Data>(data: Data): ApiEntity<Data> => ({
  data,
  api: getInitialPendingState(),
});

/** Adds the pending, success, error and fetched cases of each named entity. */
export function followRequests<State>(builder: Cases<State>, requests: NoInfer<Requests<State>>) {
  for (const [key, request] of Object.entries(requests) as [keyof State, Request<unknown>][]) {
    const update = (state: State, flags: Partial<ApiState>, fresh?: { data: unknown }): State => {
      const entity = state[key] as ApiEntity<unknown>;
      return { ...state, [key]: { ...entity, ...fresh, api: apiFetchedState(flags, entity.api) } };
    };
    builder
      .addCase(request.pending, (state, { askedAt }) => update(state, { pending: true, askedAt }))
      .addCase(request.success, (state, { payload }) =>
        update(state, { success: true }, { data: payload }),
      )
      .addCase(request.error, (state) => update(state, { error: true }))
      .addCase(request.fetched, (state) => update(state, { fetched: true }));
  }
  return builder;
}

/** A record's entity holds an empty list until its first reply. */
export type Unloaded = never[];

export const loadedRecord = <Data>({ data }: ApiEntity<Data | Unloaded>) =>
  Array.isArray(data) ? undefined : data;
