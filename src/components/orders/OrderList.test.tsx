/*
 * Drives OrderList as a signed-in user of the English app would, and checks what is drawn, which
 * route opens, which events leave and which link is called. The tests go through show, which signs
 * in and draws the list as a screen, and then read the cards, the route, the store or the outbox.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Order } from '@/api/records/order';
import { links } from '@/platform/links';

import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { OrderList, type OrderListProps } from './OrderList';

const remote = withLocalService();

async function show(rows: Order[], props: Partial<OrderListProps> = {}) {
  await remote.signIn({ language: 'en' });
  const Owner = () => <OrderList paging={{ rows }} {...props} />;
  return renderScreen('UsersOrderList', { draw: Owner });
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const card = () => screen.getByTestId('order_no_0');

// Each row gives an order, what its card must show and what it must not. Paise are cut, not
// rounded (249.9 gives ₹249); a zero amount hides the payment mode too; and level 3 offers no
// rating, while level 4 shows one whether it comes as '4' or [1].
test.each<[Order, RegExp, RegExp]>([
  [{}, /1 Items • 1 Qty.*\+91 - /, /undefined|null|NaN|₹/],
  [{ payable_amount: '249.9', payment_mode: 'Cash' }, /₹249.*Cash/, /249\.9|250/],
  [{ payable_amount: 0, payment_mode: 'Cash' }, /Order/, /₹|Cash/],
  [{ images: ['1', '2', '3', '4', '5', '6'] }, /\+2/, /\+3/],
  [{ order_level: 3 }, /बिल शेयर करें/, /Rate Order/],
  [{ order_level: 4, order_rating: '4' }, /Your's rating4अच्छा/, /Rate Order|Good/],
  [{ order_level: 4, order_rating: [1] }, /1बहुत ख़राब/, /Rate Order/],
])('the card of %j', async (order, shown, absent) => {
  await show([order]);
  expect(card()).toHaveTextContent(shown);
  expect(card()).not.toHaveTextContent(absent);
});

test('a card opens its order with empty parameters, and sends its owner’s event', async () => {
  const eventProps = { event: 'Vacation Order id clicked', Screen: 'vacation' };
  const store = await show([{ order_id: '512' }], { eventProps, isVacationOrder: true });
  await act(async () => fireEvent.press(card()));

  // The id doesn't travel in the parameters: it is in the store, where '512' has become the number
  // 512.
  expect(shownRoute()).toEqual({ name: 'OrderDetails', params: {} });
  expect(store.getState().orders).toMatchObject({ selectedOrder: 512, isVacationOrder: true });
  expect(outbox('event')).toContainEqual(
    expect.objectContaining({
      name: eventProps.event,
      payload: { order_id: '512', ...eventProps },
    }),
  );
});

// waText picks the event and not the label on the card, so both rows press the same Hindi button.
// Without a phone no link is opened, yet the event still goes out.
test.each([
  ['बिल शेयर करें', '9000000101', 'Cx Detail Share Bill', { cx_id: 77, order_id: 512 }],
  ['Share bill', '', 'My Order Share Order', { order_id: 512 }],
])(
  'a double tap shares the bill once, as "%s" to "%s"',
  async (waText, user_phone, name, payload) => {
    const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
    await show([{ order_id: 512, user_phone, share_message: 'a & b' }], { waText, userId: 77 });
    await press('बिल शेयर करें');
    await press('बिल शेयर करें');

    // The text is URL-encoded, so its & can't end the parameter, and the ten-digit number gains
    // +91.
    const link = 'whatsapp://send?text=a%20%26%20b&phone=+919000000101';
    expect(openURL.mock.calls).toEqual(user_phone ? [[link]] : []);
    expect(outbox('event')).toContainEqual(expect.objectContaining({ name, payload }));
  },
);

test('a delivered order is rated from its card', async () => {
  await show([{ order_id: 512, order_level: 4 }]);
  await press('Rate Order');
  expect(shownRoute()).toEqual({
    name: 'RateOrder',
    params: { for_order: true, order_id: 512, rating_pl: 0, review_pl: [] },
  });
});

test('offers stand above the orders, but not above the invitation to order', async () => {
  const activeGroupBuyOffers = [{ id: 1, pl_order_details_screen_title: 'Buy together' }];
  await show([{ order_id: 512 }], { activeGroupBuyOffers });
  expect(screen.getByText('Buy together')).toBeOnTheScreen();

  // The same offers with no orders: the strip stays away, and the empty list's own button leads
  // on.
  screen.unmount();
  await show([], { activeGroupBuyOffers });
  expect(screen.queryByText('Buy together')).toBeNull();
  await press('आर्डर करें');
  expect(shownRoute().name).toBe('Customers');
});
