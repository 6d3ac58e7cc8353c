import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import * as wall from '@/api/wall';
import { NATIVE_PREFIX } from '@/platform/settings';
import { setText } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import type { RouteName } from '@/routes/tree';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { setLanguage } from '@/store/slices/auth';
import { setHeaderTitle } from '@/store/slices/configReducer';
import { showBottomSheet } from '@/store/slices/qtySelection';

import { andSettle, openScreens, signIn, startNavigator } from '../../../testing/navigator';
import { outbox } from '../../../testing/outbox';
import { product } from '../../../testing/products';
import { renderScreen } from '../../../testing/screen';
import { lazyScreen } from '../lazyScreen';

const pressTab = (name: string) => andSettle(() => fireEvent.press(screen.getByTestId(name)));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const newPostMark = () =>
  within(screen.getByTestId('StreamStack')).queryByTestId('tab-dot', {
    includeHiddenElements: true,
  });

test('every tab press is reported, and a run of them checks for new posts once', async () => {
  const getPosts = jest.spyOn(wall, 'getAllPostData').mockRejectedValue(new Error('offline'));
  await startNavigator();
  for (const tab of ['Shop', 'Customers', 'Customers']) {
    await pressTab(tab);
    await pass(2000);
  }
  expect(openScreens()).toEqual(['Customers']);
  expect(outbox('event')).toEqual(
    ['Shop', 'Customers', 'Customers'].map((tab) => ({
      name: 'Bottom Tab Clicked',
      payload: { screen: tab },
    })),
  );
  expect(newPostMark()).not.toBeNull();

  await pass(1000);
  expect(getPosts).toHaveBeenCalledTimes(1);
  expect(newPostMark()).toBeNull();
});

test.each([
  ['999', true],
  ['1000', false],
])('after a last look at %s, a post of 1000 marks the tab: %s', async (lastLook, isMarked) => {
  const results = [{ uuid: 'newest', created_at: new Date(1000).toISOString() }];
  jest.spyOn(wall, 'getAllPostData').mockResolvedValue({ status: 200, data: { results } });
  await setText('WALL_LAST_ACCESSED_TS_KEY', lastLook);
  await startNavigator();
  await pressTab('Shop');
  await pass(3000);
  expect(newPostMark() !== null).toBe(isMarked);
});

test('tab labels and titles follow the language', async () => {
  const { send } = await startNavigator();
  expect(screen.getByRole('tab', { name: 'My Shop' })).toBeVisible();
  await send(setLanguage('hi'));
  expect(screen.getByRole('tab', { name: 'मेरी शॉप' })).toBeVisible();

  await andSettle(() => NavigationService.navigate('CouponScreen'));
  await send(setLanguage('en'));
  expect(screen.getByRole('heading')).toHaveTextContent('Apply Coupon');
});

test.each<[RouteName, RouteParams, string | undefined]>([
  ['CouponScreen', { headerTitle: 'Mine' }, 'Apply Coupon'],
  ['ConfirmOrder', { headerTitle: 'Mine' }, 'Mine'],
  ['ConfirmOrder', {}, "Asha's cart"],
  [
    'SupportTree',
    { headerName: 'contact-us', headerStyle: 'from a link', numberOfLines: '2' },
    'Contact Us',
  ],
  ['OrderDetails', { headerTitle: 'Mine' }, undefined],
])('%s with %j has the title %s', async (name, params, title) => {
  await startNavigator({ after: [...signIn(), setHeaderTitle("Asha's cart")] });
  await andSettle(() => NavigationService.navigate(name, params));
  expect(screen.queryByRole('heading')?.props.children).toBe(title);
});

test("two quick presses on the header's arrow close one screen", async () => {
  await startNavigator();
  await andSettle(() => NavigationService.navigate('SupportTree'));
  await andSettle(() => NavigationService.push('SupportTree'));
  const arrow = screen.getByRole('button', { name: 'Back' });
  await andSettle(() => [fireEvent.press(arrow), fireEvent.press(arrow)]);
  expect(openScreens()).toEqual(['Home', 'SupportTree']);
});

test("a product's sizes open on every screen, also when a link has passed Home by", async () => {
  const { send } = await startNavigator({ link: `${NATIVE_PREFIX}pz/main/home/Customers` });
  await send(showBottomSheet({ items: [product(1)], identifier: 'dal 1' }));
  expect(screen.getByText('1 किलो')).toBeOnTheScreen();
});

test('a screen can put a button and a drop-down into the shared header', async () => {
  const options = {
    headerRight: () => <Text>Filter</Text>,
    IsRightIconDropDown: () => <Text>Open only</Text>,
  };
  function Tickets() {
    const { setHeaderOptions } = useAppNavigation();
    useEffect(() => setHeaderOptions(options), [setHeaderOptions]);
    return null;
  }
  await renderScreen('SupportTickets', { draw: Tickets });
  expect(screen.getByText('Filter')).toBeVisible();
  expect(screen.getByText('Open only')).toBeVisible();
});

test("a screen whose code doesn't arrive offers to try again", async () => {
  const offline = Object.assign(new Error('offline'), { name: 'AsyncRequireError' });
  const load = jest
    .fn()
    .mockReturnValueOnce(new Promise((_, fail) => setTimeout(fail, 100, offline)))
    .mockResolvedValue(() => <Text>Loaded</Text>);
  await renderScreen('Passbook', { draw: lazyScreen(load), after: signIn() });

  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  expect(screen.getByRole('progressbar')).toBeVisible();
  expect(await screen.findByText('Loaded')).toBeVisible();
  expect(outbox('crash')).toEqual([]);
});
