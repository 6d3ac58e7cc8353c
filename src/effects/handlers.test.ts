import { createAction } from '@reduxjs/toolkit';
import { delay } from 'typed-redux-saga';

import { startStore } from '../../testing/store';
import { debounced, every, latest, sideTask } from './handlers';

const ask = createAction<string>('ASK');

afterEach(() => jest.useRealTimers());

test.each([
  ['latest', latest, ['second']],
  ['every', every, ['first', 'second']],
  ['debounced', debounced, ['second']],
])('%s finishes the handlers of %j', async (_name, kind, expected) => {
  const finished: string[] = [];
  const { store } = await startStore([
    kind(ask, function* ({ payload }) {
      yield* delay(100);
      finished.push(payload);
    }),
  ]);
  jest.useFakeTimers();
  store.dispatch(ask('first'));
  store.dispatch(ask('second'));
  await jest.advanceTimersByTimeAsync(2100);
  expect(finished).toEqual(expected);
});

test('a failing handler or side task ends alone, and the next action starts it again', async () => {
  const heard: string[] = [];
  const fail = () => {
    throw new Error('broken');
  };
  const { store } = await startStore(
    [
      latest(ask, function* ({ payload }) {
        yield* sideTask(fail);
        heard.push(`failing ${payload}`);
        fail();
      }),
    ],
    [every(ask, ({ payload }) => heard.push(`other ${payload}`))],
  );
  store.dispatch(ask('one'));
  store.dispatch(ask('two'));
  expect(heard.sort()).toEqual(['failing one', 'failing two', 'other one', 'other two']);
});
