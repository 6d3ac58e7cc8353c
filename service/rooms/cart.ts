/*
 * Shows and changes the cart of a leader or of one of the leader's customers, and keeps the choice
 * of coupon and cashback that goes with it. The buyer is found through buyerOf on each route,
 * which ties a cart to the leader who may open it. Lines are kept in one ledger book and choices
 * in another, both under the buyer's id. Sums are worked out from those books when asked for and
 * are not stored.
 */
import type {
  addToCart,
  applyCashBack,
  applyCouponCode,
  dontUseCashBack,
  getCartCMS,
  getCouponsForUser,
  LightCart,
  removeCouponCode,
  setCartItem,
  viewCart,
  viewCartLite,
} from '../../src/api/cart';
import type { CartReply } from '../../src/api/records/cart';
import { skuById } from '../catalogue/shelves';
import { stockOf, termsOf } from '../catalogue/terms';
import { type CartChoices, cartChoices, linesInCart } from '../checkout/bill';
import { cartPageOf } from '../checkout/cartPage';
import {
  couponByCode,
  couponRecord,
  COUPONS,
  discountOn,
  sayWhatIsMissing,
} from '../checkout/coupons';
import { type CartLine, carts } from '../neighbourhood/carts';
import { customersOf } from '../neighbourhood/customers';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { sumOf } from '../trade/money';
import { type Buyer, customerAsBuyer, goodsValueOf, leaderAsBuyer } from '../trade/orders';
import { textOf } from './input';

/** One of the leader's customers; without an id, the leader. */
export function buyerOf(call: Call, userId: unknown): Buyer {
  const { leader, say, ledger } = readerOf(call);
  const self = leaderAsBuyer(leader);
  // Only the leader and the leader's own customers are candidates, so the id of another leader's
  // customer is refused just like an unknown one.
  const buyers = [self, ...customersOf(ledger, leader.phone).map(customerAsBuyer)];
  // Ids are compared as text, so 70001 from a JSON body and '70001' from a query string find the
  // same customer.
  const asked = textOf(userId) || String(self.id);
  return (
    buyers.find(({ id }) => String(id) === asked) ??
    refuse(400, say('यह ग्राहक नहीं मिला', 'This customer was not found'))
  );
}

/**
 * The total uses the price held in each line, not the price on the shelf: two at 30 and one at 50
 * make 110.
 */
const lightCart = (lines: CartLine[], user_id: string | number): CartReply => ({
  result: lines.map((line) => ({ ...line, user_id, discounted_product: false })),
  cartTotal: {
    total: sumOf(lines, (line) => line.price * line.quantity),
  },
});

/** A line holds no more than the stock; the reply then says so, and what it holds. */
function changeLine(call: Call, newTotal: (held: number, sent: number) => number): LightCart {
  const buyer = buyerOf(call, call.body.userId).id;
  const { say } = readerOf(call);
  const sku =
    skuById(call.body.skuId) ?? refuse(400, say('यह सामान नहीं मिला', 'This product was not found'));
  const sent = call.body.quantity;
  // This turns away a numeric string such as '2' as well as 1.5 or a missing quantity, so the
  // arithmetic below meets whole numbers only.
  if (!Number.isInteger(sent)) refuse(400, say('मात्रा सही नहीं है', 'The quantity is not valid'));

  const book = call.ledger.open(carts);
  const lines = book[buyer] ?? [];
  const held = lines.find((line) => line.sku_id === sku.id);
  // A buyer without this line counts as holding 0. Taking away more than is held stops at nothing:
  // 2 held and -5 sent give -3, which becomes 0.
  const wanted = Math.max(0, newTotal(held?.quantity ?? 0, Number(sent)));
  const left = stockOf(call.ledger, sku);
  // The line is made anew with the current price, so any change of quantity also reprices it. With
  // 10 wanted and 4 left it holds 4.
  const line = { sku_id: sku.id, quantity: Math.min(wanted, left), price: termsOf(sku).price };
  // A changed line keeps its place in the cart, and a new one goes to the end.
  const changed = held ? lines.map((one) => (one === held ? line : one)) : [...lines, line];
  // Dropping empty lines is how a product leaves the cart. It also keeps out a product that was
  // asked for with no stock left.
  const kept = changed.filter(({ quantity }) => quantity > 0);
  book[buyer] = kept;

  const shortage = left
    ? say(`स्टॉक में सिर्फ़ ${left} बचे हैं`, `Only ${left} left in stock`)
    : say('यह सामान स्टॉक में नहीं है', 'This product is out of stock');
  // A capped change still succeeds: the cart is saved and the error travels beside it. Asking for
  // exactly what is left brings no error.
  return {
    ...lightCart(kept, buyer),
    quantityAdded: line.quantity,
    ...(wanted > left && { error: shortage }),
  };
}

function showCart(call: Call, userId: unknown) {
  const { id } = buyerOf(call, userId);
  return lightCart(call.ledger.open(carts)[id] ?? [], id);
}

const goodsValueFor = (call: Call, userId: unknown) =>
  goodsValueOf(linesInCart(call.ledger, buyerOf(call, userId).id));

function choose(call: Call, choice: CartChoices) {
  const book = call.ledger.open(cartChoices);
  const { id } = buyerOf(call, call.body.user_id);
  // Merging lets the coupon and the cashback be chosen independently. Removing a coupon passes an
  // explicit undefined, which overwrites the earlier code, where leaving the key out would keep
  // it.
  book[id] = { ...book[id], ...choice };
  return { success: true };
}

function applyCoupon(call: Call) {
  const { say } = readerOf(call);
  const goodsValue = goodsValueFor(call, call.body.user_id);
  const coupon =
    couponByCode(textOf(call.body.couponCode)) ??
    refuse(400, say('यह कूपन कोड सही नहीं है', 'This coupon code is not valid'));
  // A known code is still refused when it gives no discount on the present goods, and the reply
  // says what is lacking.
  if (!discountOn(goodsValue, coupon)) refuse(400, sayWhatIsMissing(say, goodsValue, coupon));
  // Only the code is stored, in the coupon's own spelling and not as typed. The discount must be
  // worked out again later, since the cart may change after this.
  return choose(call, { couponCode: coupon.code });
}

export const cartRoutes: ApiRoute[] = [
  get<typeof viewCartLite>('/leader/view-cart-light').answer((call) =>
    showCart(call, call.query.userId),
  ),
  post<typeof viewCart>('/leader/view-cart-new').answer((call) => showCart(call, call.body.userId)),
  get<typeof getCartCMS>('/leader/view-cart-cms').answer((call) =>
    cartPageOf(buyerOf(call, call.query.userId), readerOf(call)),
  ),
  // No total is negative: such a quantity takes units away.
  post<typeof setCartItem>('/leader/set-cart-item').answer((call) =>
    changeLine(call, (held, sent) => (sent < 0 ? held + sent : sent)),
  ),
  post<typeof addToCart>('/leader/add-to-cart').answer((call) =>
    changeLine(call, (held, sent) => held + sent),
  ),
  get<typeof getCouponsForUser>('/leader/get-coupons').answer((call) => {
    // The value is taken once, so all coupons in the reply are judged against the same cart.
    const goodsValue = goodsValueFor(call, call.query.user_id);
    return { coupons: COUPONS.map((one) => couponRecord(one, goodsValue, readerOf(call).say)) };
  }),
  post<typeof applyCouponCode>('/leader/apply-coupon').answer(applyCoupon),
  post<typeof removeCouponCode>('/leader/remove-coupon').answer((call) =>
    choose(call, { couponCode: undefined }),
  ),
  post<typeof applyCashBack>('/leader/use-cashback').answer((call) =>
    choose(call, { usesCashback: true }),
  ),
  post<typeof dontUseCashBack>('/leader/dont-use-cashback').answer((call) =>
    choose(call, { usesCashback: false }),
  ),
];
