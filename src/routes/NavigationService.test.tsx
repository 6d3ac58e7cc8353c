import { getDrawerStatusFromState } from '@react-navigation/drawer';
import { act } from '@testing-library/react-native';

import { links } from '@/platform/links';

import { andSettle, openScreens, signIn, startNavigator } from '../../testing/navigator';
import { openRoutes, pressBackKey, renderScreen, shownRoute } from '../../testing/screen';
import { NavigationService } from './NavigationService';
import { openLink } from './openLink';
import { navigationRef } from './references';
import type { RouteName } from './tree';
import { useAppNavigation } from './useAppNavigation';

const { navigate, push, reset } = NavigationService;

// First in the file: the home stack's code is fetched only once.
test('a screen asked for while the home stack still loads opens when it stands', async () => {
  navigate('Search');
  const { store } = await startNavigator({ after: [] });
  act(() => signIn().forEach((action) => store.dispatch(action)));
  expect(openScreens()).toEqual(['HomeStack']);

  await andSettle(() => navigate('OrderDetails', { order_id: 7 }));
  expect(openScreens()).toEqual(['Home', 'OrderDetails']);
  expect(shownRoute().params).toEqual({ order_id: 7 });
});

test.each<[RouteName[], string[]]>([
  [
    ['Search', 'Passbook', 'Search'],
    ['Home', 'Search'],
  ],
  [['Search', 'Passbook', 'Customers'], ['Customers']],
  [['Shop', 'Search', 'Home'], ['Home']],
  [['MyDeliveries'], ['MyDeliveries']],
  [
    ['Search', 'MyDeliveries'],
    ['Home', 'Search', 'MyDeliveries'],
  ],
  [['Savlo'], ['Home', 'Sav lo']],
  [['BankDetails'], ['Home', 'Sav lo', 'BankDetails']],
  [
    ['BankDetails', 'Passbook', 'Sav lo'],
    ['Home', 'Sav lo'],
  ],
  [
    ['Search', 'UserListScreen', 'ProfileScreen'],
    ['Timeline', 'UserListScreen', 'ProfileScreen'],
  ],
  [['CommentsScreen', 'ImageModal', 'Timeline'], ['Timeline']],
  [
    ['Search', 'EnterOTP'],
    ['Home', 'Search'],
  ],
])('navigating to %j leaves %j open', async (names, open) => {
  await startNavigator();
  for (const name of names) await andSettle(() => navigate(name));
  expect(openScreens()).toEqual(open);
});

test('a screen named inside a navigator opens above its first screen', async () => {
  await startNavigator();
  await andSettle(() =>
    navigate('StreamStack', { screen: 'NayaPost', params: { feedGroup: 'a' } }),
  );
  expect(openScreens()).toEqual(['Timeline', 'NayaPost']);
  expect(shownRoute().params).toEqual({ feedGroup: 'a' });
});

describe.each<RouteName>(['OrderDetails', 'EditProfile'])('returning to %s', (name) => {
  test.each([
    [undefined, undefined, { a: 1 }],
    [{ b: 2 }, undefined, { b: 2 }],
    [{ b: 2 }, { merge: true }, { a: 1, b: 2 }],
  ])('with %j and %j gives it %j', async (params, options, held) => {
    await startNavigator();
    await andSettle(() => navigate(name, { a: 1 }));
    await andSettle(() => push('Search'));
    await andSettle(() => navigate(name, params, options));
    expect(shownRoute()).toEqual({ name, params: held });
  });
});

test('reset replaces the routes of the stack that registers them', async () => {
  await startNavigator();
  await andSettle(() => navigate('BankDetails'));
  await andSettle(() => reset({ routes: [{ name: 'Bottoms' }, { name: 'SupportTree' }] }));
  expect(openScreens()).toEqual(['Home', 'SupportTree']);
  await andSettle(() => reset({ routes: [{ name: 'HomeStack' }] }));
  expect(openScreens()).toEqual(['Home']);
});

test('the drawer closes by the back key, and also from under another screen', async () => {
  await startNavigator();
  const drawer = () =>
    getDrawerStatusFromState(
      navigationRef.getRootState()?.routes[0]?.state?.routes[0]?.state as never,
    );

  await andSettle(NavigationService.toggleDrawer);
  expect(drawer()).toBe('open');
  pressBackKey();
  expect(drawer()).toBe('closed');

  await andSettle(NavigationService.toggleDrawer);
  await andSettle(() => push('Search'));
  await andSettle(NavigationService.closeDrawer);
  expect(openScreens()).toEqual(['Home', 'Search']);
  await andSettle(NavigationService.goBack);
  expect(drawer()).toBe('closed');
});

test("a screen's late goBack or replace touches no other screen", async () => {
  const report = jest.fn<void, [ReturnType<typeof useAppNavigation>]>();
  function Form() {
    report(useAppNavigation());
    return null;
  }
  await renderScreen('AddCustomer', { draw: Form, beneath: ['Home', 'Customer'] });
  const form = report.mock.lastCall![0];
  jest
    .spyOn(console, 'error')
    .mockImplementationOnce(() => {})
    .mockImplementationOnce(() => {});

  act(() => push('Search'));
  act(form.goBack);
  expect(openRoutes()).toEqual(['Home', 'Customer', 'Search']);
  act(form.goBack);
  act(() => form.replace('Passbook'));
  expect(openRoutes()).toEqual(['Home', 'Customer', 'Search']);
});

describe('openLink', () => {
  test('pushes the named screen with raw parameters, once for a double tap', async () => {
    await startNavigator();
    const tap = () => openLink('?app_screen=Search&q=a%20b=c&id=1', 'INTERNAL', { id: 2 });
    await andSettle(() => [tap(), tap()]);
    expect(openScreens()).toEqual(['Home', 'Search']);
    expect(shownRoute().params).toEqual({ q: 'a%20b', id: 2 });

    await andSettle(() => openLink('?app_screen=Search&q=c', 'INTERNAL'));
    expect(openScreens()).toEqual(['Home', 'Search', 'Search']);
  });

  test.each([
    ['x?app_screen=Search?a=1', 'INTERNAL'],
    ['x?app_screen=', 'INTERNAL'],
    ['x?app_screen=Nowhere', 'INTERNAL'],
    ['x?app_screen=Customers', 'INTERNAL'],
    ['x?app_screen=Search', 'internal'],
  ])('%s as %s opens nothing', async (link, type) => {
    await startNavigator();
    await andSettle(() => openLink(link, type));
    expect(openScreens()).toEqual(['Home']);
  });

  test.each([
    ['https://a.example/?next=data:1', true],
    ['tel:+911234567890', true],
    ['upi://pay?pa=a', true],
    [' Java\nScript:alert(1)', false],
    ['data:text/html,a', false],
    ['file:///sdcard/a', false],
    ['content://contacts', false],
  ])('%j is handed to the system: %s', (address, isOpened) => {
    const openURL = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('no app'));
    openLink(address, 'EXTERNAL');
    expect(openURL.mock.calls).toEqual(isOpened ? [[address]] : []);
  });
});
