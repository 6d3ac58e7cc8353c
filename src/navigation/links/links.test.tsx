import {
  APPLINK_PREFIX as APP,
  LEGACY_BRANCH_PREFIX as OLD,
  NATIVE_PREFIX as OWN,
} from '@/platform/settings';
import { appLinkConfigured, selectDeepLink } from '@/store/slices/deepLink';

import { openScreens, signIn, startNavigator } from '../../../testing/navigator';
import { outbox } from '../../../testing/outbox';
import { shownRoute } from '../../../testing/screen';
import { rewriteAppScreenUrl } from './rewrite';

describe.each(['initial', 'live'])('signed in, the %s link', (kind) => {
  async function open(link: string) {
    const { receiveLink } = await startNavigator(kind === 'initial' ? { link } : {});
    if (kind === 'live') await receiveLink(link);
  }

  test.each<[string, string[], object?]>([
    [`${OWN}pz/OrderDetails/42`, ['Home', 'OrderDetails'], { order_id: '42' }],
    [`${OWN}pz/main/home/Customers/`, ['Customers']],
    [
      `${OWN}pz/main/home/StreamStack/CommentsScreen/7?a=b`,
      ['Timeline', 'CommentsScreen'],
      { postId: '7', a: 'b' },
    ],
    [`${OWN}pz/pf/EditProfile`, ['Home', 'EditProfile']],
    [`pl-app://${APP}x?app_screen=Passbook&from=a%20b`, ['Home', 'Passbook'], { from: 'a b' }],
    [
      `${APP}?app_screen=OrderedList&contest_id=3&orderedCx=9`,
      ['Home', 'OrderedList'],
      { contest_id: '3', orderedCx: '9' },
    ],
    [
      `${APP}?app_screen=ProductDetails&slug=a%2Fb%3F%23%2550`,
      ['Home', 'ProductDetails'],
      { slug: 'a/b?#%50' },
    ],
    [
      `${OLD}abc?app_screen=WebView&url=https://a.example/b`,
      ['Home', 'WebView'],
      { url: 'https://a.example/b' },
    ],
    [`${APP}?app_screen=Search&q=100%`, ['Home', 'Search'], { q: '100%' }],
    [`${OWN}Kit`, ['Home', 'Kit']],
  ])('%s opens %j', async (link, screens, params = {}) => {
    await open(link);
    expect(openScreens()).toEqual(screens);
    expect(shownRoute().params ?? {}).toMatchObject(params);
  });
});

test('links that lead to no screen change nothing', async () => {
  const { receiveLink } = await startNavigator({ link: `${OWN}pz/Passbook` });
  for (const link of [
    `${APP}?app_screen=Nowhere`,
    `${APP}?app_screen=constructor`,
    `${APP}?app_screen=`,
    `${APP}?app_screen=Training`,
    `${APP}?app_screen=ProfileInfo`,
    `${APP}?app_screen=CategoryNavigationScreen&selectedCat=1`,
    `${OWN}pz/main/home/Orders`,
    `${OWN}pz/%E0%A4`,
    `${OWN}pz/OrderDetails/%`,
    'https://elsewhere.example/pz/Search',
    OWN,
  ]) {
    await receiveLink(link);
    expect([link, openScreens()]).toEqual([link, ['Home', 'Passbook']]);
  }
  expect(outbox('crash')).toEqual([]);
});

test('an initial https link without app_screen is left to the attribution look-up', async () => {
  await startNavigator({ link: `${APP}pz/Passbook` });
  expect(openScreens()).toEqual(['Home']);
});

test('a live link of the older host is reported, and loses its id', async () => {
  const { store, receiveLink } = await startNavigator({
    after: [...signIn(), appLinkConfigured()],
  });
  await receiveLink(`${OWN}pz/Search`);
  expect(selectDeepLink(store.getState()).APPLINK_CONFIGURED).toBe(true);

  await receiveLink(`${OLD}abc/pz/main/home/Customers`);
  expect(selectDeepLink(store.getState()).APPLINK_CONFIGURED).toBe(false);
  expect(openScreens()).toEqual(['Customers']);
});

describe('signed out', () => {
  const link = `${APP}x?app_screen=Home&utm_content=fpn`;

  test('an initial link is kept rewritten', async () => {
    const { store } = await startNavigator({ after: [], link: `pl-app://${link}` });
    expect(openScreens()).toEqual(['EnterPhone']);
    expect(selectDeepLink(store.getState()).deepLinkParams).toEqual({
      url: `${OLD}pz/main/home/Home/?app_screen=Home&utm_content=fpn`,
    });
  });

  test('a live link is kept as it came; after sign-in the next one opens at once', async () => {
    const { store, send, receiveLink } = await startNavigator({ after: [] });
    await receiveLink(`pl-app://${link}`);
    expect(selectDeepLink(store.getState()).deepLinkParams).toEqual({ url: link });
    expect(outbox('event')).toEqual([]);

    await send(...signIn());
    await receiveLink(`${OWN}pz/Search`);
    expect(openScreens()).toEqual(['Home', 'Search']);
  });

  test('an initial link into the signed-in app is dropped', async () => {
    const { send } = await startNavigator({ after: [], link: `${OWN}pz/OrderDetails/42` });
    expect(openScreens()).toEqual(['EnterPhone']);
    await send(...signIn());
    expect(openScreens()).toEqual(['Home']);
  });
});

test('a link marked fpn is reported with its path as the screen', () => {
  rewriteAppScreenUrl(`${APP}Orders?app_screen=Nowhere&order_id=7&utm_content=fpn`);
  rewriteAppScreenUrl(`${APP}Orders?app_screen=Search&utm_content=FPN`);
  expect(outbox('event')).toEqual([
    { name: 'FPN_CLICKED', payload: { app_screen: 'Orders', order_id: '7', utm_content: 'fpn' } },
  ]);
});
