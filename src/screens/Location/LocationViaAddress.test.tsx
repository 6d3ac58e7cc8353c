import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { PinMap } from '@/components/ui/map/PinMap';
import { regionAround } from '@/components/ui/map/types';
import { NavigationService } from '@/routes/NavigationService';
import { setUpdatedBasicInfo } from '@/store/slices/auth';
import { setAskLocationInside, setShowLocationSearch } from '@/store/slices/misc';

import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { eventNames, phoneAt, SERVED, UNSERVED } from '../../../testing/location';
import { openRoutes, pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const SAVE = '/leader/profile/device-coords';
const SEARCH = '/leader/google-places/places-autocomplete';
const ON_SEARCH = [setShowLocationSearch(true), setAskLocationInside(false)];

const map = () => screen.UNSAFE_getByType(PinMap).props;
const confirmButton = () => screen.getByTestId('Set_Map_Location');
const type = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(/Search Area/), text);
const asked = async (path: string) => (await remote.requests(path)).map(({ query }) => query);

async function open(setting: Parameters<typeof renderScreen>[1] = {}) {
  const store = await renderScreen('LocationViaAddress', setting);
  await act(() => remote.signIn({ language: 'en' }));
  return store;
}

async function confirm() {
  await waitFor(() => expect(confirmButton()).toBeEnabled());
  fireEvent.press(confirmButton());
}

const off = { fromProfile: false, fromDrawer: false, fromSupport: false };
const place = {
  inputSource: 'locationViaAddress',
  city: 'Gurugram',
  pincode: '122001',
  lat: SERVED.latitude,
  lng: SERVED.longitude,
};
const lines = { address1: expect.any(String), address2: expect.any(String) };

test.each([
  [
    UNSERVED,
    'fromSupport',
    ['Home', 'NotServicable'],
    { ...off, fromSupport: true, fromNotServiceable: false },
    'Not Serviceable signup',
  ],
  [
    UNSERVED,
    'fromEnterAddress',
    ['Home', 'NotServicable'],
    { ...off, fromNotServiceable: false, fromEnterAddress: true },
    'Not Serviceable signup',
  ],
  [SERVED, 'fromEnterAddress', ['EnterAddress'], { ...place, ...lines }, 'Location Submited'],
  [
    SERVED,
    'fromDrawer',
    ['Home', 'LocationViaAddress', 'TLAddress'],
    { ...place, ...off, fromDrawer: true },
    'Serviceable signup',
  ],
])('confirming %j %s leads to %j', async (point, flag, routes, params, lastEvent) => {
  phoneAt(point);
  await open({ params: { [flag]: true } });
  await confirm();

  await waitFor(() => expect(openRoutes()).toEqual(routes));
  expect(shownRoute().params).toEqual(params);
  expect(eventNames().at(-1)).toBe(lastEvent);
});

const pressArrow = (): void => fireEvent.press(screen.getByLabelText('Back'));

test.each([
  ['the arrow', pressArrow, [], 'EnterAddress'],
  ['the back key', pressBackKey, [], 'EnterAddress'],
  ['the back key', pressBackKey, ['NotServicable'], 'NotServicable'],
] as const)(
  'on the way from the first address step, %s leaves (case %#)',
  async (_what, press, beneath, route) => {
    await open({ params: { fromEnterAddress: true }, beneath: [...beneath] });
    press();
    expect(openRoutes()).toEqual([route]);
  },
);

test('the first address step finds a confirmed point in the record too, without the former house', async () => {
  phoneAt(SERVED);
  const store = await open({ params: { fromEnterAddress: true } });
  act(() => void store.dispatch(setUpdatedBasicInfo({ pincode: '110001', city: 'Delhi' })));
  await confirm();
  const { lat, lng, pincode, city } = place;
  const point = { lat, lng, pincode, city, address1: '', address2: '' };
  await waitFor(() => expect(store.getState().auth.user).toMatchObject(point));
  expect(shownRoute().params).toMatchObject(point);

  act(() => NavigationService.replace('LocationViaAddress', { fromEnterAddress: true }));
  await confirm();
  await waitFor(() => expect(shownRoute()).toMatchObject({ name: 'EnterAddress', params: point }));
});

test('a phone that finds no position twice offers the search', async () => {
  phoneAt(SERVED).mockRejectedValue(new Error('No position in time.'));
  await open();
  await waitFor(() => expect(lastAlert()?.buttons).toEqual(['Ok']));
  await pressInAlert('Ok');
  await pressInAlert('Search Area or Landmark');
  expect(screen.getByPlaceholderText(/Search Area/)).toBeOnTheScreen();
});

test('a new leader gets the fresh record, and keeps the questions of the first days', async () => {
  phoneAt(SERVED);
  const store = await open();
  act(() => void store.dispatch(setUpdatedBasicInfo({ plDropDownOptions: [{ name: 'age' }] })));
  await confirm();

  await waitFor(() => expect(store.getState().auth.user.lat).toBe(SERVED.latitude));
  expect(store.getState().auth.user).toMatchObject({
    earlyJourney: store.getState().configReducer.earlyJourney,
    plDropDownOptions: [{ name: 'age' }],
  });
});

test('a save without an answer says so, and leads nowhere', async () => {
  phoneAt(UNSERVED);
  await open();
  await remote.fail('POST', SAVE, 503);
  await confirm();

  await waitFor(() => expect(confirmButton()).toBeEnabled());
  expect(await remote.bodies(SAVE)).toEqual([UNSERVED]);
  expect(eventNames()).not.toContain('Location Submited');
  expect(toasts()).toEqual(['Try again later']);
  expect(shownRoute().name).toBe('LocationViaAddress');
});

test('two quick moves make one look-up, and the circle follows', async () => {
  phoneAt(SERVED);
  await open();
  await screen.findByText(/^Sector 14/);
  act(() => void map().onSettle(regionAround({ latitude: 28, longitude: 77 })));
  act(() => void map().onSettle(regionAround(UNSERVED)));

  await screen.findByText(/^Hope Circus/);
  const lookUps = await asked('/leader/google-places/address-from-lat-lng');
  expect(lookUps.map(({ lat }) => Number(lat))).toEqual([SERVED.latitude, UNSERVED.latitude]);
  expect(map().circle).toEqual({ center: UNSERVED, radius: 400 });
});

test('a permission refused for good opens the search and the settings prompt', async () => {
  phoneAt(SERVED, 'never_ask_again');
  const store = await open();
  await screen.findByText('Use current location');
  expect(store.getState().misc.settingsModal).toBe(true);
  expect(eventNames()).toEqual(['Location Permission Landing', 'Location Permission Denied']);
});

test('a picked place counts only once its point is known', async () => {
  const position = phoneAt(SERVED);
  await open({ after: ON_SEARCH });
  await remote.fail('GET', '/leader/google-places/address-from-placeid', 404);
  type('alwar');
  fireEvent.press(await screen.findByText('Hope Circus'));
  await act(() => remote.quiet());
  expect(screen.getByTestId('Set_Map_Location', { includeHiddenElements: true })).toBeDisabled();

  fireEvent.press(screen.getByText('Hope Circus'));
  await waitFor(() => expect(map().circle).toEqual({ center: UNSERVED, radius: 500 }));
  expect(screen.getByText('Hope Circus')).toBeOnTheScreen();
  expect(position).not.toHaveBeenCalled();
});

test('a slow position does not take the pin from a place picked meanwhile', async () => {
  let arrive = () => {};
  const position = phoneAt(SERVED).mockReturnValue(
    new Promise((resolve) => (arrive = () => resolve(SERVED))),
  );
  await open();
  await waitFor(() => expect(position).toHaveBeenCalled());
  fireEvent.press(screen.getByText('Search Area or Landmark'));
  type('alwar');
  fireEvent.press(await screen.findByText('Hope Circus'));
  await screen.findByTestId('map');

  await act(async () => arrive());
  expect(map().region).toMatchObject(UNSERVED);
});

test('the search asks once, for the last text, and says when there is nothing', async () => {
  await open({ after: ON_SEARCH });
  type('se');
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByText('Use current location')).toBeOnTheScreen();
  type('sector');
  type('sectorzz');

  await screen.findByText(/sectorzz.*No result/);
  expect(await asked(SEARCH)).toEqual([{ input: 'sectorzz' }]);
});

test('suggestions for a query that was cleared are dropped', async () => {
  await open({ after: ON_SEARCH });
  const predictions = [{ place_id: '1', structured_formatting: { main_text: 'Too late' } }];
  await remote.answer({ method: 'GET', path: SEARCH, body: { predictions }, delayMs: 600 });
  type('late');
  await waitFor(async () => expect(await asked(SEARCH)).toHaveLength(1));
  type('');

  await act(() => remote.quiet());
  expect(screen.queryByText('Too late')).toBeNull();
});
