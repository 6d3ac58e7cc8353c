import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { getInstallReferrerAsync } from 'expo-application';
import { runSaga } from 'redux-saga';

import { links } from '@/platform/links';
import { APPLINK_PREFIX, LEGACY_BRANCH_PREFIX } from '@/platform/settings';
import { getData } from '@/platform/storage';
import { invokeAppSetup } from '@/store/slices/configReducer';
import { appLinkArrived, selectDeepLink } from '@/store/slices/deepLink';

import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { configureApplinks, setAppLink } from './appLinks';
import { latest } from './handlers';

const remote = withLocalService();

const LOOK_UP = '/leader/v1/applinks';
const record = { hash: 'abc', nav_screen: 'Wallet' };

async function launch(link: string | null, onFollow = () => {}) {
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(link);
  const { store } = await startStore();
  const sent: string[] = [];
  const dispatch = (action: Action) => {
    if (action.type === 'HANDLE_APPLINK') onFollow();
    sent.push(store.dispatch(action).type);
  };
  await runSaga({ dispatch, getState: store.getState }, configureApplinks).toPromise();
  return { ...selectDeepLink(store.getState()), isFollowed: sent.includes('HANDLE_APPLINK') };
}

const installEvents = async () => (await remote.bodies('/applinks/event')).length;

test.each([
  [`pl-app://${APPLINK_PREFIX}abc?n=a%2520b`, { ...record, searchParams: { n: 'a b' } }],
  [`${APPLINK_PREFIX}abc?off=50%`, { ...record, searchParams: undefined }],
  [
    `${LEGACY_BRANCH_PREFIX}x?app_screen=Orders&id=7`,
    { nav_screen: 'Orders', nav_params: { id: '7' } },
  ],
  [
    `${APPLINK_PREFIX}x?app_screen=WebView&title=My+plan&url=https%3A%2F%2Fa.example%2F%3Fb%3D1%26c%3D2`,
    { nav_params: { title: 'My plan', url: 'https://a.example/?b=1&c=2' } },
  ],
  [
    `${APPLINK_PREFIX}x?app_screen%3DOrders%26id%3D7`,
    { nav_screen: 'Orders', nav_params: { id: '7' } },
  ],
  [`${LEGACY_BRANCH_PREFIX}abc`, null],
  ['https://elsewhere.example/?app_screen=Orders', null],
])('the launch link %s is resolved and followed', async (link, hashResult) => {
  await remote.answer({ path: `${LOOK_UP}/abc`, body: { data: record } });

  expect(await launch(link)).toMatchObject({
    hashResult,
    APPLINK_CONFIGURED: true,
    isFollowed: true,
  });
});

test('a hash stays one segment of the path, and a failed look-up leads nowhere', async () => {
  const outcome = await launch(`${APPLINK_PREFIX}..%252F..%252Fme`);

  expect((await remote.requests()).map(({ path }) => path)).toEqual([`${LOOK_UP}/..%2F..%2Fme`]);
  expect(outcome).toMatchObject({ APPLINK_CONFIGURED: false, isFollowed: false });
});

test.each([
  ['abc', record],
  ['gone', undefined],
])('the referrer is kept, whatever becomes of its hash "%s"', async (hash, hashResult) => {
  const referrerString = `hash%253D${hash}`;
  jest.mocked(getInstallReferrerAsync).mockResolvedValueOnce(referrerString);
  await remote.answer({ path: `${LOOK_UP}/abc`, body: { data: record } });

  const { referer, isFollowed } = await launch(null);

  expect(referer).toMatchObject({ installReferrer: { hash }, referrerString });
  expect(referer?.hashResult).toEqual(hashResult);
  expect(isFollowed).toBe(true);
});

test('the install is reported once, also by two runs at a time, before the link is followed', async () => {
  let reportedBefore;
  const onFollow = () => void (reportedBefore = getData('APPLINK_INSTALL_FIRED'));

  await Promise.all([launch(null, onFollow), launch(null)]);
  expect(await reportedBefore).toBe(true);
  expect(await remote.bodies('/applinks/event')).toMatchObject([{ event_name: 'INSTALL' }]);

  await launch(null);
  expect(await remote.requests('/applinks/open')).toHaveLength(1);
});

test.each([
  ['another code', { path: '/applinks/open', body: { code: 'OPEN' } }, 0],
  ['a refused event', { path: '/applinks/event', status: 400 }, 1],
])('after %s the link is followed, and the next start asks again', async (_case, answer, tries) => {
  await remote.answer({ method: 'POST', ...answer });

  expect((await launch(null)).isFollowed).toBe(true);
  expect(await installEvents()).toBe(tries);

  await launch(null);
  expect(await installEvents()).toBe(tries + 1);
});

test('a link that arrives while the launch link is looked up takes its place', async () => {
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(`${APPLINK_PREFIX}abc`);
  await remote.answer({ path: `${LOOK_UP}/abc`, body: { data: record }, delayMs: 500 });
  const { store } = await startStore([
    latest(invokeAppSetup, configureApplinks),
    latest(appLinkArrived, setAppLink),
  ]);
  store.dispatch(invokeAppSetup());
  await waitFor(async () => expect(await remote.requests(`${LOOK_UP}/abc`)).toHaveLength(1));
  store.dispatch(appLinkArrived(`${APPLINK_PREFIX}?app_screen=Orders`));
  await remote.quiet();

  expect(selectDeepLink(store.getState()).hashResult?.nav_screen).toBe('Orders');
});
