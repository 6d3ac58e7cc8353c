/*
 * Drives the shop name step through the rendered screen and checks the requests, the error line,
 * the events and the way on to the address. typeName goes past the congratulation and the first
 * button and fills the field, and each test carries on from there. The remote records what is
 * posted and can be told to answer with a given status.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { EarlyJourney } from '@/api/records/leader';

import { withEarlyJourney } from '../../../../testing/earlyJourney';
import { outbox } from '../../../../testing/outbox';
import { openRoutes } from '../../../../testing/screen';

const SAVE = '/leader/early-journey-update-shop-name';
const ANSWER = '/leader/early-journey-questions/answer';
const ERROR = /ad digits are not valid/;

const { remote, open, press } = withEarlyJourney('EnterShopName', {
  questionAnswered: 3,
  showCms1: true,
});

async function typeName(name: string, journey?: EarlyJourney) {
  const store = await open({ journey });
  await press('Badhayi ho!');
  await press('Set up your shop');
  fireEvent.changeText(screen.getByPlaceholderText('Type the name'), name);
  return store;
}

test('an accepted name goes once and as typed, shows the shop, and leads to the address', async () => {
  // The spaces at both ends reach the service as typed, while the single letter outside ASCII is
  // dropped on entry.
  const store = await typeName(' Kavita Raniक ');
  expect(screen.getByText('ji ki Pelorin Dukaan')).toBeOnTheScreen();
  const button = screen.getByRole('button', { name: 'Save the name' });
  // Two presses in a row must lead to one request, which the single SAVE body below proves.
  fireEvent.press(button);
  fireEvent.press(button);
  fireEvent.press(await screen.findByText('Kavita Rani Ji ki'));
  await press('Add the address');

  expect(await remote.bodies(SAVE)).toEqual([{ shopName: ' Kavita Rani ' }]);
  expect(await remote.bodies(ANSWER)).toEqual([{ key: 'cms_1_viewed', value: true }]);
  expect(store.getState().auth.user.earlyJourney).toMatchObject({
    showCms1: false,
    showAddressScreen: true,
  });
  expect(outbox('event').map(({ name }) => name)).toEqual([
    'CMS 1 landing',
    'Shop Name Submitted',
    'Shop Name Popup',
    'Address Form Clicked',
  ]);
});

// " Om " has 2 letters once trimmed, one short of the 3 needed, and "A#" is too short for the
// error line to show yet. The last name loses just its first character outside ASCII, so the
// button lets it through and the check on save refuses it.
test.each([
  [' Om ', false],
  ['A#', false],
  ['Om2', true],
  ['Om-Shri', true],
  ['Om कविता', true],
])('"%s" is not sent (error line: %p)', async (name, showsError) => {
  await typeName(name);
  await press('Save the name');
  expect(await remote.bodies(SAVE)).toEqual([]);
  expect(screen.queryByText(ERROR) !== null).toBe(showsError);
});

// The 200 is an accepted reply whose body lacks success, so the name counts as refused. The other
// statuses end the save without marking the name.
test.each([
  [200, true],
  [400, false],
  [412, false],
  [503, false],
])('a reply of %i without success keeps the form (error line: %p)', async (status, showsError) => {
  await typeName('Kavita');
  await remote.answer({ method: 'POST', path: SAVE, status, body: {} });
  await press('Save the name');
  expect(screen.queryByText(ERROR) !== null).toBe(showsError);
  expect(await remote.bodies(ANSWER)).toEqual([]);

  // The answer set above served one request, so the same name can be sent again and is now
  // accepted.
  await press('Save the name');
  expect(screen.getByText('Kavita Ji ki')).toBeOnTheScreen();
});

test('a leader whose quiz had no questions reaches the address too', async () => {
  // With no question answered the stack doesn't pick the next screen, so the step has to open the
  // address itself.
  await typeName('Kavita', { questionAnswered: 0 });
  await press('Save the name');
  await press('Kavita Ji ki');
  await press('Add the address');
  expect(openRoutes()).toEqual(['EnterAddress']);
});
