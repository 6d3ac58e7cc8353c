/*
 * Plays further actions on top of one first reply and checks which fields survive.
 */
import { stateAfter } from '../../../testing/state';
import { failedFetchDelayedData, fetchDelayedData, fetchedDelayedData } from './delayedDataReducer';

/**
 * Both cases start here, so `plRating`, which no later action brings, must still be 4 at the end.
 */
const first = fetchedDelayedData({ plRating: { rating: 4 }, walletBalance: { balance: 20 } });

test.each([
  [
    'a later reply replaces the fields it brings, but not the status',
    [fetchedDelayedData({ walletBalance: {}, status: 'ok' })],
    'FETCHED',
    {},
  ],
  [
    'a failure keeps them and is no news',
    [fetchDelayedData(), failedFetchDelayedData('down')],
    'FETCH_FAILED',
    { balance: 20 },
  ],
])('%s', (_rule, actions, status, walletBalance) => {
  const slice = stateAfter(first, ...actions).delayedDataReducer;
  expect(slice).toMatchObject({ status, plRating: { rating: 4 } });
  // `toEqual` matters here: `toMatchObject({})` would also accept the old balance of 20.
  expect(slice.walletBalance).toEqual(walletBalance);
});
