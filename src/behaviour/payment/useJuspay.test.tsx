import type { Action } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { areUpdatesHeld } from '@/effects/updates/holdUpdates';
import { backKey } from '@/platform/backKey';
import { crashReporter } from '@/platform/crash';
import { HyperSdkReact, onHyperEvent } from '@/platform/paymentGateway';
import { setTeamLeaderDetails } from '@/store/slices/auth';
import { selectConfig, updateJuspayStatus } from '@/store/slices/configReducer';

import { outbox } from '../../../testing/outbox';
import { gatewayData } from '../../../testing/payment';
import { startStore } from '../../../testing/store';
import { useJuspay } from './useJuspay';

jest.mock('@/platform/paymentGateway', () => ({
  onHyperEvent: jest.fn(),
  HyperSdkReact: {
    preFetch: jest.fn(),
    createHyperServices: jest.fn(),
    initiate: jest.fn(),
    isInitialised: jest.fn(async () => true),
    process: jest.fn(),
    isNull: jest.fn(),
    onBackPressed: jest.fn(),
  },
}));

const gateway = jest.mocked(HyperSdkReact);
const [[hear]] = jest.mocked(onHyperEvent).mock.calls as [[(json: string) => void]];
const emit = (event: object) => act(() => hear(JSON.stringify(event)));
const reported = () =>
  jest.mocked(crashReporter.notify).mock.calls.map(([error]) => (error as Error).message);
const called = () =>
  Object.entries(gateway).flatMap(([name, method]) => (method.mock.calls.length ? [name] : []));

const ORDER = { order_id: '7', juspayProcessPayload: { amount: 199 } };
const PAID = { event: 'process_result', error: false, payload: { status: 'success' } };
const warmedUp = updateJuspayStatus({ preFetch: true, createHyperServices: true, initiate: true });

beforeEach(() => void jest.spyOn(crashReporter, 'notify'));

async function startApp(after: Action[] = [warmedUp]) {
  const { store } = await startStore();
  after.forEach((action) => store.dispatch(action));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  function open(screen: string) {
    const handlers = { initiateResult: jest.fn(), processResult: jest.fn() };
    const { result, unmount } = renderHook(() => useJuspay({ screen, ...handlers }), { wrapper });
    return {
      ...handlers,
      unmount,
      pay: (order: object = ORDER) => result.current.processPayment({ ...order }),
    };
  }
  return { store, open };
}

test.each([
  ['warmed up', [warmedUp], ['isInitialised', 'process']],
  [
    'cold',
    gatewayData,
    ['preFetch', 'createHyperServices', 'initiate', 'isInitialised', 'process'],
  ],
])('a %s gateway gets the calls that are missing', async (_name, after, calls) => {
  const { open } = await startApp(after);
  expect(await act(open('cart').pay)).toBe(true);
  expect(called()).toEqual(calls);
  expect(gateway.process).toHaveBeenCalledWith('{"amount":199}');
  await emit(PAID);
});

test.each([
  ['Juspay PreFetch data not found', [], ORDER],
  ['Juspay: Initiate data not found', [updateJuspayStatus({ preFetch: true })], ORDER],
  ['Juspay: Invalid Process Payload', [warmedUp], { juspayProcessPayload: 'text' }],
])('the caller learns that the payment could not start: %s', async (message, after, order) => {
  const { open } = await startApp(after);
  const cart = open('cart');
  expect(await act(() => cart.pay(order))).toBe(false);
  expect(reported()).toEqual([message]);
  expect(gateway.process).not.toHaveBeenCalled();
  expect(areUpdatesHeld()).toBe(false);
});

test('a process result goes once, to the very screen that paid; an initiate result to all', async () => {
  const { open } = await startApp();
  const [fee, cart, upperCart] = [open('fee'), open('cart'), open('cart')];
  await cart.pay();
  await emit({ event: 'initiate_result', payload: { status: 'success' } });
  await emit(PAID);
  await emit(PAID);

  expect(cart.processResult.mock.calls).toEqual([
    [{ result: PAID, event: 'process_result', payload: PAID.payload, order: ORDER }],
  ]);
  for (const other of [fee, upperCart]) {
    expect(other.processResult).not.toHaveBeenCalled();
    expect(other.initiateResult).toHaveBeenCalledTimes(1);
  }
});

test('a result waits for its screen and its leader, and holds updates off meanwhile', async () => {
  const { open, store } = await startApp([warmedUp, setTeamLeaderDetails({ id: 1 })]);
  const gone = open('fee');
  await gone.pay();
  gone.unmount();
  await emit(PAID);
  expect(areUpdatesHeld()).toBe(true);

  store.dispatch(setTeamLeaderDetails({ id: 2 }));
  const strangers = open('fee');
  strangers.unmount();
  store.dispatch(setTeamLeaderDetails({ id: 1 }));
  const screens = [strangers, open('cart'), open('fee'), open('fee')];

  expect(screens.map(({ processResult }) => processResult.mock.calls.length)).toEqual([0, 0, 1, 0]);
  expect(areUpdatesHeld()).toBe(false);
});

test.each([
  ['{"event":"initiate_result","payload":{"status":"success"}}', ['initiate_result'], [], true],
  ['{"event":"initiate_result"}', ['initiate_result'], ['Juspay Init Error'], false],
  ['{"event":"show_loader"}', ['show_loader'], [], false],
  ['{}', [''], ['Unknown HyperSDKEvent '], false],
  ['card 4111', [], ['Unreadable HyperSDKEvent'], false],
])('the event %s is tracked as %j and reported as %j', async (json, names, errors, isInitiated) => {
  const { open, store } = await startApp([]);
  open('cart');
  await act(() => hear(json));
  expect(outbox('event').map(({ name }) => name)).toEqual(names);
  expect(reported()).toEqual(errors);
  expect(selectConfig(store.getState()).juspayStatus.initiate).toBe(isInitiated);
});

test.each([
  [true, true, false],
  [false, true, true],
  [false, false, false],
])('the back key: no gateway %s, it would consume %s', async (isNull, consumes, isConsumed) => {
  const subscribe = jest.spyOn(backKey, 'subscribe');
  gateway.isNull.mockReturnValue(isNull);
  gateway.onBackPressed.mockReturnValue(consumes);
  (await startApp()).open('cart');
  expect(subscribe.mock.lastCall?.[0]()).toBe(isConsumed);
});
