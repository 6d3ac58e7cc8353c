import type { Action } from '@reduxjs/toolkit';
import type { Saga } from 'redux-saga';
import { call, debounce, fork, takeEvery, takeLatest, takeLeading } from 'redux-saga/effects';

import { reportError } from '@/analytics/crashReports';

const DEBOUNCE_MS = 2000;

type Creator<Sent extends Action> = { type: string } & ((...args: never[]) => Sent);

/** The watchers of one subject, each made by one of the handler kinds below. */
export type EffectGroup = Saga[];

/** An error that escaped a saga would end every other one, so each runs under this. */
function guarded<Args extends unknown[]>(task: (...args: Args) => unknown) {
  return function* (...args: Args) {
    try {
      yield call(task, ...args);
    } catch (error) {
      reportError(error);
    }
  };
}

function handlerKind(watch: (type: string, handler: Saga) => unknown) {
  return <Sent extends Action>(creator: Creator<Sent>, handler: (action: Sent) => unknown): Saga =>
    function* () {
      yield watch(creator.type, guarded(handler));
    };
}

/** A newer action cancels the handler that still runs for the older one. */
export const latest = handlerKind(takeLatest);

export const every = handlerKind(takeEvery);

/** Actions that come while the handler runs are not handled. */
export const leading = handlerKind(takeLeading);

/** Only the last action of a burst is handled, two seconds after it. */
export const debounced = handlerKind((type, handler) => debounce(DEBOUNCE_MS, type, handler));

/** Runs beside the handler, which waits for it at its end and cancels it. It fails alone. */
export function* sideTask<Args extends unknown[]>(task: (...args: Args) => unknown, ...args: Args) {
  yield fork(guarded(task), ...args);
}

export function startGroups(groups: EffectGroup[]): Saga {
  return function* () {
    for (const watcher of groups.flat()) yield fork(watcher);
  };
}
