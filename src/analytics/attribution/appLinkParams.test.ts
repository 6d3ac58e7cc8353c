/*
 * Checks how the body of an attribution event is put together from the install referrer, the
 * stored link, the event's own data and the advertising id. The tests dispatch a link before
 * calling getAppLinkParams, because that function reads the store as it runs.
 */
import { getInstallReferrerAsync } from 'expo-application';

import { deviceInfo } from '@/platform/deviceInfo';
import { setHashResult, setReferer } from '@/store/slices/deepLink';

import { outbox } from '../../../testing/outbox';
import { startStore } from '../../../testing/store';
import { getAppLinkParams } from './appLinkParams';
import { generateLinkParams } from './linkParams';

const PREFIX = 'https://link.pelorin.example/';
const referrer = jest.mocked(getInstallReferrerAsync);

test('pairs are read as written, the last of a key winning', () => {
  // The address counts as a key, since keys end at "?", "=" or "&". A value runs up to the next
  // "&" and may hold "=". toStrictEqual is needed to see keys whose value is undefined.
  expect(generateLinkParams('x://y?a=1&b=&c&a=2+%20=').getAll()).toStrictEqual({
    'x://y': undefined,
    a: '2+%20=',
    b: '',
    c: undefined,
  });
});

test('touch data merge as referrer, link, event, store; the link’s own campaign wins', async () => {
  const { store } = await startStore();
  // One decoding turns %3D and %26 into "=" and "&" but %2520 only into %20, hence the a%20b
  // expected below.
  referrer.mockResolvedValueOnce('utm_source%3Dplay%26utm_medium%3Da%2520b%26x%3D1%26y%3D1');
  store.dispatch(
    setHashResult({
      href: `${PREFIX}abc?x=2&y=2`,
      prefix: PREFIX,
      hash: 'abc',
      utm: { utm_source: 'sms' },
    }),
  );

  const body = await getAppLinkParams({ extraAttributionData: { y: 3, app_store: 'other' } });

  // x is 1 in the referrer and 2 in the link, while y goes from 1 to 2 to the event's 3. toEqual
  // overlooks the link's address, a key without a value.
  expect(body.last_attributed_touch_data).toEqual({
    utm_source: 'play',
    utm_medium: 'a%20b',
    x: '2',
    y: 3,
    app_store: 'google_play',
  });
  expect(body.utm).toEqual({ utm_source: 'sms', utm_medium: 'a%20b' });
  expect(body).toMatchObject({
    url: `${PREFIX}abc`,
    user_id: '',
    click_timestamp: expect.stringMatching(/^\d{13}$/),
  });
  expect(body.user_data).not.toHaveProperty('referer');
});

test('without a link the install’s link is named, under one click id for the whole run', async () => {
  const { store } = await startStore();
  store.dispatch(setReferer({ hashResult: { hash: 'abc', vendor: 'agency' } }));
  referrer.mockRejectedValueOnce(new Error('no store'));

  const first = await getAppLinkParams({});
  const second = await getAppLinkParams({});

  expect(first).toMatchObject({ url: `${PREFIX}abc`, hash: 'abc', vendor: 'agency' });
  expect(first.referer).toEqual({});
  expect(first.link_click_id).toHaveLength(36);
  // The first call stores the id it draws, and the second finds it there.
  expect(second.link_click_id).toBe(first.link_click_id);
});

test.each([
  ['Ad Tracking Limited', async () => ({ id: 'own', isAdTrackingLimited: true })],
  ['IDFA Not Found', () => Promise.reject(new Error('no service'))],
])('"%s" gives the all-zero advertising id', async (name, lookUp) => {
  jest.spyOn(deviceInfo, 'getAdvertisingId').mockImplementationOnce(lookUp);

  expect((await getAppLinkParams({})).idfa).toBe('00000000-0000-0000-0000-000000000000');
  // Arrays must match in length here, so a second event would fail the test.
  expect(outbox('event')).toMatchObject([{ name }]);
});
