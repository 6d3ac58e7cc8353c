/*
 * Checks the probe's three endings, an answer, a failed connection and a question that hangs, with
 * `fetch` replaced by a spy before each test.
 */
import { isServiceReachable } from './reachability';

let ask: jest.SpiedFunction<typeof fetch>;

beforeEach(() => void (ask = jest.spyOn(globalThis, 'fetch')));
afterEach(() => jest.useRealTimers());

test('it asks the service itself, without the session, and a 503 is an answer', async () => {
  ask.mockResolvedValue({ ok: false, status: 503 } as Response);

  expect(await isServiceReachable()).toBe(true);
  expect(ask.mock.lastCall?.[0]).toMatch(/\/api$/);
  expect(ask.mock.lastCall?.[1]?.headers).toBeUndefined();
});

test('no connection is no answer', async () => {
  ask.mockRejectedValue(new TypeError('Network request failed'));
  expect(await isServiceReachable()).toBe(false);
});

test('a question that hangs is given up', async () => {
  jest.useFakeTimers();
  // This promise settles only through the abort signal, so the test would hang if the probe set no
  // time limit.
  ask.mockImplementation(
    (_address, options) =>
      new Promise((_, reject) => options?.signal?.addEventListener('abort', reject)),
  );
  // Not awaited yet: the probe must set its timer before the clock is moved on.
  const isReachable = isServiceReachable();
  jest.advanceTimersByTime(8000);

  expect(await isReachable).toBe(false);
});
