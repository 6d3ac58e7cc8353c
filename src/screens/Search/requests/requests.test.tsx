/*
 * Follows a product request from the list to the form and back against a local service, with
 * double presses and failures, and checks how dates are written.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { productsWatchers } from '@/effects/products';
import { getOrdinalDayMonth } from '@/i18n/dates';

import { toasts } from '../../../../testing/feedback';
import { openRoutes, renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

const remote = withLocalService();

const ADD = '/leader/add-request-product';
const LIST = '/leader/request-product';

/**
 * The form's route is registered too, and the watchers run so that dispatched fetches reach the
 * service. It returns after the first load has settled.
 */
async function openList() {
  await remote.signIn({ language: 'en' });
  await renderScreen('ProductRequests', {
    also: ['AddProductRequest'],
    effects: [productsWatchers],
  });
  await act(remote.quiet);
}

async function fillForm(text: string) {
  await openList();
  fireEvent.press(screen.getByTestId('request_product_btn'));
  fireEvent.changeText(await screen.findByTestId('add_product_request'), text);
}

/**
 * The presses follow each other without a pause, so the second comes while the first request is
 * still under way.
 */
async function submit(presses = 1) {
  const button = screen.getByTestId('submit_product_request');
  for (let press = 0; press < presses; press++) fireEvent.press(button);
  await act(remote.quiet);
}

// 11 ends in 1 but takes 'th', while 22 and 31 go by their last digit. A text that is no date
// gives an empty one.
test.each([
  ['2024-03-03T12:00:00', '3rd Mar'],
  ['2024-03-11T12:00:00', '11th Mar'],
  ['2024-09-22T12:00:00', '22nd Sep'],
  ['2024-05-31T12:00:00', '31st May'],
  ['soon', ''],
])('%s is written "%s"', (time, written) => expect(getOrdinalDayMonth(time)).toBe(written));

test('a request that is pressed twice is sent once, and stands in the list', async () => {
  await fillForm('Jaggery ');
  await submit(2);
  expect(await remote.bodies(ADD)).toEqual([{ requestProduct: 'Jaggery ' }]);
  expect(openRoutes()).toEqual(['Home', 'ProductRequests']);
  expect(await screen.findByText('Jaggery')).toBeTruthy();
});

// The last number counts the posts after two tries. If the list comes back empty, the second try
// posts again, which makes 2. If it already holds 'Jaggery', the request counts as sent and the
// count stays at 1.
test.each([
  ['never arrived', [], 2],
  ['arrived all the same', [{ id: 1, request_product: 'Jaggery' }], 1],
])('a failed request that %s keeps its text and is booked once', async (_, held, sent) => {
  await fillForm('Jaggery');
  await remote.fail('POST', ADD);
  await submit();
  expect(screen.getByDisplayValue('Jaggery')).toBeTruthy();
  expect(toasts()).toHaveLength(1);

  await remote.answer({ method: 'GET', path: LIST, body: held });
  await submit();
  expect(await remote.bodies(ADD)).toHaveLength(sent);
  expect(openRoutes()).toEqual(['Home', 'ProductRequests']);
});

test('a failed list is asked for again', async () => {
  // Set before the list opens, because the list fetches as soon as it mounts.
  await remote.fail('GET', LIST);
  await openList();
  await remote.answer({ method: 'GET', path: LIST, body: [] });
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('No product request')).toBeTruthy();
});
