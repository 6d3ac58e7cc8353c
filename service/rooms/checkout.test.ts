/*
 * Follows orders from a filled cart through preparing and completing to the book of orders. The
 * tests share a small counter that acts for one customer and hides the paths and ids. They check
 * that the sum shown is the sum booked, that nothing is booked twice or before its time, and that
 * small, unpaid or sold-out carts are turned away.
 */
import { type CartPage, sectionOf } from '../../src/api/records/cartPage';
import { rupees } from '../../src/api/records/money';
import { withRooms } from '../../testing/rooms';
import { type Sku, skuBySlug } from '../catalogue/shelves';
import { termsOf } from '../catalogue/terms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { payableOf } from '../trade/orders';

const rooms = withRooms();

/**
 * The second customer starts with cashback to spend, which the sum in the first test counts on.
 */
const [ASHA, IMRAN_WITH_CASHBACK] = [70001, 70005];
/**
 * The cast hides that a lookup by slug can come back empty, so these slugs must exist on the
 * shelves.
 */
const [tomato, ghee, sack] = [
  'tomato-1kg',
  'kolhu-desi-ghee-500ml',
  'sunehri-chakki-atta-10kg',
].map(skuBySlug) as [Sku, Sku, Sku];

async function counterFor(userId: number) {
  const api = await rooms.as(leaderPhones.approved, { language: 'en' });
  // Both spellings of the id are sent because the routes differ: cart changes and orders read
  // userId, while coupons and cashback read user_id.
  const post = (path: string, body?: object) =>
    api.post(`/leader/${path}`, { userId, user_id: userId, ...body });
  return {
    post,
    put: (sku: Sku, quantity: number) => post('set-cart-item', { skuId: sku.id, quantity }),
    page: async () => (await api.get<CartPage>(`/leader/view-cart-cms?userId=${userId}`)).data,
    // Cash is the default, and the terms passed in come later in the object, so they can override
    // it.
    prepare: async (terms?: object): Promise<number> =>
      (await post('create-order-2', { paymentMethod: 'COD', ...terms })).data.order_id,
    complete: (order_id: number, is_cod = 'YES') => post('complete-order-3', { order_id, is_cod }),
  };
}

/**
 * The answer is a list, so an order booked twice would show up as two entries.
 */
const booked = async (id: number) =>
  (await rooms.remote().book('orders')).filter((order) => order.id === id);

test('the sum on the page is the sum that is booked, once, split by delivery day', async () => {
  const cart = await counterFor(IMRAN_WITH_CASHBACK);
  await cart.put(ghee, 2);
  await cart.put(sack, 1);
  await cart.post('apply-coupon', { couponCode: ' pelo50' });
  await cart.post('use-cashback');
  // The two amounts taken off are the coupon's discount and the customer's cashback.
  const sum = 2 * termsOf(ghee).price + termsOf(sack).price - 50 - 40;
  expect(sectionOf((await cart.page()).cartPage, 'redBottomStrip')?.amount).toBe(rupees(sum));

  const id = await cart.prepare();
  // Preparing alone must leave the book of orders untouched.
  expect(await booked(id)).toEqual([]);
  // Added between preparing and completing, the tomatoes must stay out of this order and remain in
  // the cart afterwards.
  await cart.put(tomato, 1);
  const { data: receipt } = await cart.complete(id);
  expect(receipt.orders).toMatchObject([{ order_id: id, num_quantity: 2 }, { num_quantity: 1 }]);
  await rooms.remote().advance(id);
  // Completing again after the order has moved on must repeat the first receipt and not make a new
  // one.
  expect((await cart.complete(id)).data).toEqual(receipt);

  // One entry with the full sum shows that the split by delivery day happens inside a single
  // order.
  expect((await booked(id)).map(payableOf)).toEqual([sum]);
  expect((await cart.post('view-cart-new')).data.result).toMatchObject([{ sku_id: tomato.id }]);
  const { cartPage } = await cart.page();
  // The coupon and cashback were used up by the order and must not carry over to the tomatoes.
  expect(sectionOf(cartPage, 'applyCouponCode')?.applied_coupon_code).toBeUndefined();
  expect(sectionOf(cartPage, 'useWalletBalance')?.show).toBe(false);
});

test('a small cart can be neither ordered nor discounted', async () => {
  const cart = await counterFor(ASHA);
  expect((await cart.post('create-order-2')).data.message).toBe('The cart is empty');
  await cart.put(ghee, 2);
  await cart.post('apply-coupon', { couponCode: 'PELO50' });
  // The coupon was accepted for two jars of ghee. Emptying that line leaves the choice in place,
  // but the smaller cart no longer earns it.
  await cart.put(ghee, 0);
  await cart.put(tomato, 1);

  const { cartPage } = await cart.page();
  expect(sectionOf(cartPage, 'applyCouponCode')?.is_coupon_valid).toBe(false);
  expect(sectionOf(cartPage, 'redBottomStrip')).toMatchObject({
    amount: rupees(termsOf(tomato).price),
    minCartWarning: { show: true },
  });
  expect((await cart.post('create-order-2')).status).toBe(400);
  expect((await cart.post('apply-coupon', { couponCode: 'PELO50' })).status).toBe(400);
});

test('an online order is booked only once it is paid, and only by its leader', async () => {
  const cart = await counterFor(ASHA);
  await cart.put(ghee, 1);
  const order_id = await cart.prepare({ paymentMethod: 'JUSPAY' });
  // A completion that claims no cash is refused as long as no payment is on record.
  expect((await cart.complete(order_id, 'NO')).status).toBe(400);

  await rooms.remote().record({ kind: 'payment', order_id, status: 'success' });
  const stranger = await rooms.as(leaderPhones.busy);
  // The payment has arrived by now, so this refusal can only be due to the wrong leader.
  expect((await stranger.post('/leader/complete-order-3', { order_id })).status).toBe(400);
  await cart.complete(order_id, 'NO');
  expect(await booked(order_id)).toMatchObject([
    { payment: 'online', code: expect.stringMatching(/^\d{4}$/) },
  ]);
});

test('what another customer has bought up meanwhile is refused, then left out', async () => {
  const [cart, rival] = [await counterFor(ASHA), await counterFor(IMRAN_WITH_CASHBACK)];
  await cart.put(ghee, 1);
  await cart.put(tomato, 1);
  const first = await cart.prepare();
  // A cart line is capped at the stock, so asking for 1000 takes whatever is left.
  await rival.put(ghee, 1000);
  await rival.complete(await rival.prepare());

  expect(await cart.complete(first)).toMatchObject({
    status: 400,
    data: { error: 'REMOVE_PRODUCTS_FROM_CART', removedItems: [{ sku_id: ghee.id }] },
  });
  expect(sectionOf((await cart.page()).oosPage, 'oosProducts')?.items).toHaveLength(1);
  // The tomatoes alone are below the smallest order, yet this passes because the minimum is
  // measured on the cart as it was filled.
  const second = await cart.prepare({ removeUnavailable: true });
  await cart.complete(second);
  expect(await booked(second)).toMatchObject([{ lines: [{ skuId: tomato.id }] }]);
});
