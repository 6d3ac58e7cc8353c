/*
 * Checks what the API calls put on the wire: the address with its query in order, the body, and
 * the values that must stop a call before it leaves. Most tests are tables that pair an expected
 * request with a call, which `received` runs against a local service before handing back what
 * arrived there. The later tests prepare answers first, to show what is capped, repeated or given
 * up.
 */
import { withLocalService } from '../../testing/service';
import { getUserDetails } from './account';
import { applinksOpen, postApplinkEvent } from './attribution';
import { getProductByCategory, searchProducts } from './catalogue';
import { getTlUser } from './customers';
import { cancelPickupReq, markDelivery, rejectDelivery } from './deliveries';
import { failureStatus } from './failure';
import { getAllOrders } from './orders';
import { getCMSEntityById } from './pages';
import { loginRefresh, verifyOtpForLogin } from './signIn';
import { endWallSession, getAllPostData, getNotifications } from './wall';
import { editUserFundAccount, getPassbookTransactions } from './wallet';

/**
 * All tests share this service and read its first request or an exact count, so they rely on its
 * record being empty when each of them starts.
 */
const remote = withLocalService();

/** What the service received, whatever it made of it. */
async function received(call: () => Promise<unknown>) {
  // The outcome of the call doesn't matter here: a request that was answered with a failure has
  // still been recorded.
  await call().catch(() => {});
  // The first request is taken, so repeats of it change nothing. It is undefined when the call
  // sent none.
  return (await remote.requests())[0];
}

/**
 * Leaves `offset` out on purpose, which is why the expected address below holds "offset=" with
 * nothing after it.
 */
const category = (category_url: string) => getProductByCategory({ category_url, limit: 10 });

// The spread in `{ id: 7, ...{ user_id: 3 } }` slips an extra field past the type check, and the
// address shows that it isn't passed on. An empty `wt_ids` drops its key, while other missing
// values stay as empty text. The id "%2e%2e" must arrive as "%252e%252e": its percent signs are
// encoded once more, so it remains a plain name instead of two dots.
test.each<[string, () => Promise<unknown>]>([
  ['/leader/me?', () => getUserDetails()],
  ['/leader/me?from=cache', () => getUserDetails(true)],
  [
    '/leader/device-verification/ivr-session-status?ivrSessionId=&phone_number=&newTcUser=',
    () => loginRefresh(),
  ],
  [
    '/leader/orders-list?offset=0&limit=5&searchTerm=&userId=&date=&vacationMode=false',
    () => getAllOrders({ limit: 5 }),
  ],
  [
    '/cms/item?id=7&limit=10&offset=0&app=pl&isRoot=false&bundled=yes&complete=false',
    () => getCMSEntityById({ id: 7, ...{ user_id: 3 } }),
  ],
  [
    '/leader/all-wallet-transactions?fromDate=a&toDate=b&limit=100&offset=0',
    () => getPassbookTransactions({ from: 'a', to: 'b', wt_ids: [] }),
  ],
  [
    '/leader/all-wallet-transactions?fromDate=a&toDate=b&limit=100&offset=0&wt_ids=4,5',
    () => getPassbookTransactions({ from: 'a', to: 'b', wt_ids: [4, 5] }),
  ],
  ['/wall/v1/user/notification?', () => getNotifications()],
  [
    '/wall/v1/user/notification?created_at_timestamp=9&type=wall-notification',
    () => getNotifications(9),
  ],
  ['/wall/v1/user/session/s/end?end_time=12', () => endWallSession('s', 12)],
  ['/leader/users-new/..%2Fme%3Fa%23b?', () => getTlUser('../me?a#b')],
  ['/leader/users-new/%252e%252e?', () => getTlUser('%2e%2e')],
  ['/leader/products-by-category/food/v1.2?offset=&limit=10', () => category('food/v1.2')],
])('asks %s', async (address, call) => {
  // A call that sent nothing gives the text "undefined?", which matches no row. The pairs are
  // joined in the order of arrival, so a changed order of keys fails too, and a request without a
  // query still ends in "?".
  const { path, query = {} } = (await received(call)) ?? {};
  const pairs = Object.entries(query).map((pair) => pair.join('='));
  expect(`${path}?${pairs.join('&')}`).toBe(address);
});

// Unencoded, "&" would start a new pair, "#" would cut off the rest and "+" could be read as a
// space.
test('a search term arrives as it was typed', async () => {
  const searchTerm = 'दाल & rice #1 = 100% + more';
  expect((await received(() => searchProducts(searchTerm)))?.query).toEqual({ searchTerm });
});

// A customer's id fills one segment, where a slash gets encoded, so only the empty text and the
// dots are refused. A category keeps its slashes, so every spelling of a step upwards has to be
// refused, as do the signs that would end the path.
test.each([
  ...['', '.', '..'].map((value) => ({ value, call: getTlUser })),
  ...['', '..', 'a/./b', 'a/..', 'a/%2E%2e/b', 'a\\..\\b', 'a/.\t./b', 'a?b', 'a#b'].map(
    (value) => ({ value, call: category }),
  ),
])('$value in a path fails the call before it is sent', async ({ value, call }) => {
  // The call has to reject. If it threw at once, the error would escape before `rejects` could
  // look at it.
  await expect(call(value)).rejects.toThrow('cannot stand in a path');
  expect(await remote.requests()).toEqual([]);
});

// The first row shows that a `source` handed in by the caller can't replace "app". Rejecting a
// delivery and cancelling a pickup send the same field and differ in `type` alone. In the last row
// the post "a" is given twice but is named and counted once, so the count is 1.
test.each<[object, () => Promise<unknown>]>([
  [{ otp: '1', source: 'app' }, () => verifyOtpForLogin({ otp: '1', ...{ source: 'web' } })],
  [{ order_id: 4 }, () => markDelivery(4)],
  [{ order_id: 4, otp: '1234' }, () => markDelivery(4, '1234')],
  [{ return_req_id: 4, type: 'cx_rto' }, () => rejectDelivery(4)],
  [{ return_req_id: 4, type: 'rvp' }, () => cancelPickupReq(4)],
  [{ fund_account_id: 4 }, () => editUserFundAccount({ fund_account_id: 4, edit: true })],
  [{ post_ids: {}, post_ids_count: 0 }, () => getAllPostData()],
  [
    { page: 2, post_ids: { a: true }, post_ids_count: 1 },
    () => getAllPostData({ page: 2 }, [{ uuid: 'a' }, { uuid: 'a' }]),
  ],
])('sends %j', async (body, call) => {
  expect((await received(call))?.body).toEqual(body);
});

// With 200 posts the ids p0 to p199 are all named. With 201 the ids are left out altogether, not
// cut to the first 200, and the count stays at 200.
test('the timeline names up to 200 seen posts, and none from 201 on', async () => {
  const path = '/wall/v3/community/post-list';
  const posts = (length: number) => Array.from({ length }, (_, index) => ({ uuid: `p${index}` }));
  const filter = { page: 9 };
  await remote.answer({ method: 'POST', path, status: 200, times: 2 });
  await getAllPostData(filter, posts(200));
  await getAllPostData(filter, posts(201));

  // Both calls got the same `filter` object, and the exact match on the second body also shows
  // that no ids from the first call were carried over.
  const [full, beyond] = await remote.bodies(path);
  expect(full).toMatchObject({ post_ids: { p0: true, p199: true }, post_ids_count: 200 });
  expect(beyond).toEqual({ page: 9, post_ids_count: 200 });
});

describe('attribution', () => {
  // Signing in comes first, since without a session the missing "authorization" header would prove
  // nothing.
  test('carries its own key and no session, and is repeated while the service is away', async () => {
    await remote.signIn();
    await remote.answer({ method: 'POST', path: '/applinks/open', status: 503, times: 3 });
    await remote.answer({ method: 'POST', path: '/applinks/open', body: { code: 'INSTALL' } });

    expect((await applinksOpen({ idfa: 'x', user_data: {} })).data.code).toBe('INSTALL');
    // Three answers of 503 and then the success make four requests, so the one that succeeded has
    // index 3.
    const last = (await remote.requests('/applinks/open'))[3];
    expect(last?.body).toEqual({ idfa: 'x', user_data: {} });
    expect(last?.headers).toHaveProperty('x-applinks-key', 'df_fnw');
    expect(last?.headers).not.toHaveProperty('authorization');
  });

  test.each([404, 500, 504])(
    'an event that met a %i fails, and is not sent again',
    async (status) => {
      await remote.fail('POST', '/applinks/event', status);
      // The catch turns the failure into its status. If the call succeeded, its reply would be
      // compared with the number and the test would fail.
      expect(await postApplinkEvent({}).catch(failureStatus)).toBe(status);
      expect(await remote.requests('/applinks/event')).toHaveLength(1);
    },
  );
});
