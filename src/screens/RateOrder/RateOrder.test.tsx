/*
 * Runs the rating screen against a local service, from the presses of a user to the requests that
 * arrive there. It covers a rating for one order, the reload of the order lists behind the screen,
 * and the modal mode. Each test signs in before it renders, and waits for the service to be quiet
 * before it looks at the result.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ordersWatchers } from '@/effects/orders';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { toasts } from '../../../testing/feedback';
import { openRoutes, pressBackKey, renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

async function openRating(params: Record<string, unknown>) {
  await remote.signIn({ language: 'en' });
  await renderScreen('RateOrder', { params });
  await act(remote.quiet);
}

/**
 * All the presses are fired before anything is awaited, so naming a button twice acts as a double
 * tap made while the first request is still open.
 */
async function press(...names: string[]) {
  for (const name of names) fireEvent.press(screen.getByRole(/button|radio|checkbox/, { name }));
  await act(remote.quiet);
}

test('an English reader gets the options of her stars, and sends them once, in her order', async () => {
  const refresh = jest.fn();
  // The navigator warns of a callback among the parameters.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const order_id = orderIds.returnable;
  await openRating({ for_order: true, order_id, refresh });
  // The first Submit comes at no star, where the button is disabled. The second press on the stars
  // drops "On time", so only the two options chosen after it are sent.
  await press('Submit', 'Stars: 5', 'On time', 'Stars: 5', 'Fair prices', 'Good packing');
  await press('Submit', 'Submit');

  const sent = await remote.requests('/leader/add-rating-review-pl-for-order');
  expect(sent.map(({ body }) => body)).toEqual([{ rating_pl: 4, review_pl: [43, 41], order_id }]);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(openRoutes()).toEqual(['Home']);
});

// The rating itself asks for the leader's whole list.
test.each<[ScreenName, number, RouteParams]>([
  ['OrdersList', 1, {}],
  ['UsersOrderList', 2, { user: { user_id: 70001 } }],
  ['VacationOrdersList', 2, {}],
])('a rating from %s shows on the card, after %d load(s)', async (name, expected, params) => {
  await remote.signIn({ language: 'en' });
  await renderScreen(name, { params, also: ['RateOrder'], effects: [ordersWatchers] });
  await act(remote.quiet);
  // Only requests from offset 0 count, which leaves out the loading of further pages.
  const loads = async () =>
    (await remote.requests('/leader/orders-list')).filter(({ query }) => query.offset === '0')
      .length;
  // The list has already loaded by now, so the test compares with this number instead of counting
  // from zero.
  const before = await loads();

  fireEvent.press(screen.getAllByText('Rate Order')[0]!);
  await act(remote.quiet);
  await press('Stars: 5', 'Submit');
  await act(remote.quiet);
  expect(screen.getAllByText('बहुत अच्छा')).not.toEqual([]);
  expect((await loads()) - before).toBe(expected);
});

test('modal mode holds the leader only until a submit has failed', async () => {
  // A delivered_at of true is no date text. Converted as a number it would give a day in 1970, so
  // the screen must show the day of opening instead.
  await openRating({ modal: true, delivered_at: true });
  expect(screen.queryByText(/1970/)).toBeNull();
  pressBackKey();
  expect(screen.queryByLabelText('Back')).toBeNull();

  await remote.fail('POST', '/leader/add-rating-review-pl');
  await press('Stars: 2', 'Submit');
  expect(toasts()).toEqual(['Try again later']);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  // The header has changed by now, but the rating view keeps its stars because its key is still
  // the same.
  expect(screen.getByLabelText('Stars: 2')).toBeChecked();
  pressBackKey();
  expect(openRoutes()).toEqual(['Home']);
});
