/*
 * Drives `useLoad` with promises that the test settles by hand, so that answers can come late, out
 * of order or not at all. `start` draws the hook and gathers one resolver per call; `answer`
 * settles a call by its index, from 0 in the order of asking. A new `id` makes a new question.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLoad } from './useLoad';

type Reply = { data: string } | undefined;

function start(enabled = true) {
  const calls: ((reply: Reply | Promise<Reply>) => void)[] = [];
  const ask = () => new Promise<Reply>((resolve) => calls.push(resolve));
  const hook = renderHook(({ id }: { id: number }) => useLoad(ask, [id], { enabled }), {
    initialProps: { id: 1 },
  });
  // An error goes in as a rejected promise, which the waiting one takes over, so the same resolver
  // serves for success and failure. The async `act` lets the resulting state be drawn before the
  // test looks.
  const answer = (call: number, reply: Reply | Error) =>
    act(async () => calls[call]?.(reply instanceof Error ? Promise.reject(reply) : reply));
  return { ...hook, calls, answer };
}

test('the latest question wins, and an earlier answer is never shown for it', async () => {
  const { result, rerender, answer } = start();
  await answer(0, { data: 'first' });
  rerender({ id: 2 });
  // The first answer is gone in the very drawing that brings the new id, before any reply to it.
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });

  rerender({ id: 3 });
  // Call 1 asked about id 2, which is no longer the question, so its answer is dropped.
  await answer(1, { data: 'second' });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await answer(2, { data: 'third' });
  expect(result.current).toMatchObject({ data: 'third', isLoading: false });
});

test.each([undefined, new Error('timeout')])('%s fails, and can be tried again', async (reply) => {
  const { result, answer } = start();
  await answer(0, reply);
  expect(result.current).toMatchObject({ hasFailed: true, isLoading: false });

  act(() => result.current.reload());
  expect(result.current).toMatchObject({ hasFailed: false, isLoading: true });
  await answer(1, { data: 'there' });
  expect(result.current.data).toBe('there');
});

test('a pull that fails ends its spinner and keeps what was shown', async () => {
  const { result, answer } = start();
  await answer(0, { data: 'old' });
  act(() => result.current.refresh());
  expect(result.current).toMatchObject({ data: 'old', isRefreshing: true, isLoading: false });
  await answer(1, undefined);
  // `hasFailed` is kept for when there is nothing to show, so the old answer holds it at false.
  expect(result.current).toMatchObject({ data: 'old', isRefreshing: false, hasFailed: false });
});

test('an answer from before a write does not undo it', async () => {
  const { result, answer } = start();
  await answer(0, { data: 'open' });
  act(() => result.current.reload());
  act(() => result.current.update(() => 'cancelled'));
  // `update` has put a new call in the place of call 1, so this reply is dropped and call 2 is the
  // one awaited.
  await answer(1, { data: 'open' });
  expect(result.current.data).toBe('cancelled');
});

test('nothing is asked while it is not enabled', () => {
  const { result, calls } = start(false);
  expect(calls).toHaveLength(0);
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: false });
});
