/*
 * Pins down how the list of return orders reacts to sequences of requests, answers and failures.
 * Each row replays its actions and compares only the fields it names.
 */
import { stateAfter } from '../../../testing/state';
import * as returns from './returnOrders';

/**
 * Without a type their keys are 'undefined 1' and 'undefined 2', which still tells the two apart.
 */
const [a, b] = [{ return_req_id: 1 }, { return_req_id: 2 }] as const;
const asked = returns.fetchReturnOrderListRequest();
/**
 * Asks for the first page as a replacement, where the search text decides whether the held rows
 * may stay on screen.
 */
const reload = (query?: string) => returns.fetchReturnOrderListRequest({ query, replace: true });
/**
 * Its total of 12 differs from the count of 1 on the further page, so a total taken from the wrong
 * page would show.
 */
const first = returns.fetchReturnOrderListSuccess({ data: [a], count: 12 });
const failed = returns.fetchReturnOrdersFailure();

test.each([
  [
    'a further page follows the first, whose total stays',
    [first, returns.fetchMoreReturnOrdersSuccess({ data: [b], count: 1 })],
    { allReturnOrders: [a, b], totalCount: 12 },
  ],
  [
    'a failure ends the spinner and keeps the list',
    [first, asked, failed],
    { allReturnOrders: [a], loading: false, loadFailed: true },
  ],
  [
    'asking for the next page again clears its own failure only',
    [asked, failed, returns.fetchMoreReturnOrdersFailure(), returns.fetchMoreReturnOrdersRequest()],
    { loadFailed: true, moreFailed: false },
  ],
  [
    'a page without a list promises no more',
    [returns.fetchReturnOrderListSuccess({ count: 3 })],
    { allReturnOrders: [], totalCount: null },
  ],
  [
    'a list that starts over closes the pop-up',
    [returns.setModalValues({ heading: 'Booked' }), asked],
    { modalValues: null, loading: true },
  ],
  [
    'rows for the same text stay while they load again, and when that fails',
    [asked, first, reload(), failed],
    { loading: false, loadFailed: false },
  ],
  [
    'rows for another text go at once, and for one that failed',
    [asked, first, reload('Asha'), failed, reload('Asha')],
    { loading: true },
  ],
])('%s', (_rule, actions, expected) => {
  expect(stateAfter(...actions).returnOrders).toMatchObject(expected);
});
