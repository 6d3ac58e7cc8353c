import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { takeEvery } from 'redux-saga/effects';

import type { EffectGroup } from '@/effects/handlers';

import { startStore } from './store';

type Creator = { type: string };

/** The real store with the given effect groups, and what was sent to it. */
export async function startWatchedStore(...groups: EffectGroup[]) {
  const actions: Action[] = [];
  function* listen() {
    yield takeEvery('*', (action) => void actions.push(action));
  }
  const { store } = await startStore([listen], ...groups);
  const sent = (creator: Creator) => actions.filter(({ type }) => type === creator.type);

  return {
    store,
    sent,
    /** The types of those of the given actions that were sent, in the order of their sending. */
    orderOf: (...creators: Creator[]) =>
      actions.map(({ type }) => type).filter((type) => creators.some((one) => one.type === type)),
    untilSent: (creator: Creator, times = 1) =>
      waitFor(() => expect(sent(creator)).toHaveLength(times), { interval: 10, timeout: 10_000 }),
  };
}
