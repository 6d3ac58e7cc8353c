import { act, fireEvent, screen } from '@testing-library/react-native';

import { getText } from '@/platform/storage';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { lastAlert, toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { openRoutes, renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const SIGN_UP = '/leader/sign-up-team-leader';
const cityOf = (pincode: string) => `/leader/get-city-from-pincode/${pincode}`;

const address = {
  address1: 'House 214',
  address2: 'Jacobpura',
  city: 'Gurugram',
  pincode: '122001',
};

const field = (name: string) => screen.getByTestId(name);
const type = (name: string, text: string) => fireEvent.changeText(field(name), text);
const save = () => fireEvent.press(field('save_address'));
const quiet = () => act(() => remote.quiet());

async function open(params = {}, record = {}) {
  await remote.signIn();
  const leader = { language: 'en', lat: 28.4733, lng: 77.0452, ...address, ...record };
  const store = await renderScreen('TLAddress', { params, after: [setTeamLeaderDetails(leader)] });
  await quiet();
  return store;
}

test.each([
  [{ fromPlaceOrder: true, source: 'cart' }, ['Home', 'ConfirmOrder'], { source: 'cart' }],
  [{ inputSource: 'locationViaAddress' }, ['Home', 'HomeStack'], {}],
  [{}, ['Home'], {}],
])(
  'opened with %j, a tidied address is saved once and leads to %j',
  async (params, routes, payload) => {
    await open(params);
    expect(screen.getByText(/^Sector 14/)).toBeOnTheScreen();
    type('address1', ' Flat  7, Tower B,');
    save();
    save();

    await quiet();
    expect(openRoutes()).toEqual(routes);
    expect(await remote.bodies(SIGN_UP)).toEqual([
      { ...address, address1: 'Flat 7, Tower B', landmark: '' },
    ]);
    expect(await getText('address_added')).toBe('true');
    expect(outbox('event')).toEqual([{ name: 'Address Submit', payload }]);
    expect(await remote.requests('/leader/nudges')).toHaveLength(1);
  },
);

test('a refused save keeps the form and marks nothing', async () => {
  await open();
  await remote.fail('POST', SIGN_UP, 403);
  save();
  await quiet();

  expect(screen.queryByText('Please wait ...')).toBeNull();
  expect(openRoutes()).toEqual(['Home', 'TLAddress']);
  expect(await getText('address_added')).toBeNull();
  expect(outbox('event')).toEqual([]);
});

test('faults show from the first Save on, and go as they are mended', async () => {
  await open();
  type('address1', 'House #12');
  type('address2', '');
  fireEvent(field('address1'), 'blur');
  expect(screen.queryByRole('alert')).toBeNull();

  save();
  expect(screen.getByText('Invalid input')).toBeOnTheScreen();
  expect(screen.getByText('Specify address')).toBeOnTheScreen();
  type('address2', '1234567');
  expect(screen.queryByText('Specify address')).toBeNull();
  fireEvent(field('address2'), 'blur');
  expect(screen.getByText('Specify address')).toBeOnTheScreen();
  expect(await remote.bodies(SIGN_UP)).toEqual([]);
});

test("another city's pincode is rejected, unless it has left the field", async () => {
  await open();
  expect(field('city').props.editable).toBe(false);
  type('pincode', '301001');
  type('pincode', '122017');
  expect(field('save_address')).toBeDisabled();
  await quiet();
  expect(lastAlert()).toBeUndefined();
  expect(field('save_address')).toBeEnabled();

  type('pincode', '301001');
  await quiet();
  expect(lastAlert()?.message).toBe('आपका पिनकोड सिटी से मैच नहीं हो रहा है');
  expect(field('save_address')).toBeDisabled();
});

test('without a pincode nothing is prefilled, and the look-up gives the city', async () => {
  await open({}, { pincode: null, lat: null, lng: '' });
  expect(field('address1')).toHaveDisplayValue('');
  expect(await remote.requests('/leader/google-places/address-from-lat-lng')).toEqual([]);

  type('pincode', '301001');
  await quiet();
  expect(field('city')).toHaveDisplayValue('Alwar');
  expect(field('city').props.editable).toBe(true);
});

test.each([
  ['122017', 1],
  ['301001', 0],
])('Save repeats the failed look-up of %s, then sends %d address', async (pincode, sent) => {
  await open();
  await remote.answer({ method: 'GET', path: cityOf(pincode), status: 404, body: {}, times: 2 });
  type('pincode', pincode);
  await quiet();
  save();
  await quiet();
  expect(toasts()).toEqual(['Try again later']);
  expect(await remote.bodies(SIGN_UP)).toEqual([]);

  save();
  await quiet();
  expect(await remote.bodies(SIGN_UP)).toHaveLength(sent);
});
