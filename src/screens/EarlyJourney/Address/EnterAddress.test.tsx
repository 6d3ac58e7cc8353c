import { act, fireEvent, screen } from '@testing-library/react-native';

import { getText } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';

import { withEarlyJourney } from '../../../../testing/earlyJourney';
import { shownRoute } from '../../../../testing/screen';

const SIGN_UP = '/leader/sign-up-team-leader';
const LOCATED = '/leader/google-places/address-from-lat-lng';
const SEND = 'Dukaan ka address add karen';
const LINES = { address1: 'House 12 B', address2: 'Gali number 4' };

const { remote, open, press } = withEarlyJourney('EnterAddress', {
  questionAnswered: 3,
  showAddressScreen: true,
});

const house = () => screen.getByLabelText('House / Flat / Floor No.*');
const street = () => screen.getByLabelText('Apartment / Road / Area*');

test('the service gets the lines tidied and once, the record keeps them as typed', async () => {
  const store = await open({ params: LINES });
  fireEvent.changeText(house(), '  House   12 B, ');
  const button = screen.getByRole('button', { name: SEND });
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText(SEND);

  expect(await remote.bodies(SIGN_UP)).toEqual([{ ...LINES, pincode: '122001' }]);
  expect(await getText('address_added')).toBe('true');
  expect(store.getState().auth.user).toMatchObject({
    address1: 'House   12 B, ',
    earlyJourney: { showAddressScreen: false, showCms2: true },
  });
});

test.each([
  [122001, LINES.address1],
  ['122017', ''],
])('with the pincode %p on record, the first line arrives as "%s"', async (pincode, line) => {
  await open({ params: LINES, record: { pincode } });
  expect(screen.getByText('Gurugram')).toBeOnTheScreen();
  expect(house()).toHaveDisplayValue(line);
});

test.each([
  ['12 B', 'Address vistaar me bataiye'],
  ['123', 'Address vistaar me bataiye'],
  ['1234567', 'Invalid input'],
  ['House #12', 'Invalid input'],
])('"%s" is not sent: %s', async (line, error) => {
  await open({ params: LINES });
  fireEvent.changeText(house(), line);
  await press(SEND);
  expect(screen.getByText(error)).toBeOnTheScreen();
  expect(await remote.bodies(SIGN_UP)).toEqual([]);
});

test('a special character is pointed out while it stands', async () => {
  await open();
  fireEvent.changeText(house(), 'House #');
  expect(screen.getByText('Invalid input')).toBeOnTheScreen();
  fireEvent.changeText(house(), 'House ');
  expect(screen.queryByText('Invalid input')).toBeNull();
});

test.each([400, 503])(
  'after a %i nothing counts as done, and the button works again',
  async (status) => {
    const store = await open({ params: LINES });
    await remote.fail('POST', SIGN_UP, status);
    await press(SEND);
    expect(await getText('address_added')).toBeNull();
    expect(store.getState().auth.user.earlyJourney?.showAddressScreen).toBe(true);

    await press(SEND);
    expect(await getText('address_added')).toBe('true');
  },
);

test('when the place is not found, the address goes without a pincode', async () => {
  await remote.fail('GET', LOCATED);
  await open({ params: LINES });
  await press(SEND);
  expect(await remote.bodies(SIGN_UP)).toEqual([LINES]);
});

test('what she has typed outlives a place elsewhere, and the way over the map', async () => {
  await remote.fail('GET', LOCATED);
  await open({ params: LINES, record: { pincode: '122017' } });
  fireEvent.changeText(house(), 'House 7');
  await press('Try again');
  expect(house()).toHaveDisplayValue('House 7');
  expect(street()).toHaveDisplayValue('');

  await press('Change');
  expect(shownRoute()).toEqual({ name: 'LocationViaAddress', params: { fromEnterAddress: true } });
  act(() => NavigationService.replace('EnterAddress'));
  await act(remote.quiet);
  expect(house()).toHaveDisplayValue('House 7');
});
