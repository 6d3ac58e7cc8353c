import { roundToPaise } from '../../src/api/records/money';
import { skuById } from '../catalogue/shelves';
import { stockOf, termsOf } from '../catalogue/terms';
import { carts, type CartLine } from '../neighbourhood/carts';
import { customersOf } from '../neighbourhood/customers';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, post, refuse, type Call, type Route } from '../router';
import { textOf } from './input';

/** One of the leader's customers; without an id, the leader. */
function buyerOf(call: Call, userId: unknown) {
  const { phone, record } = signedInLeader(call);
  const buyers = [record.user_id, ...customersOf(call.ledger, phone).map(({ id }) => id)];
  const asked = textOf(userId) || String(record.user_id);
  return (
    buyers.find((id) => String(id) === asked) ??
    refuse(400, sayTo(record)('यह ग्राहक नहीं मिला', 'This customer was not found'))
  );
}

const lightCart = (lines: CartLine[], user_id: string | number) => ({
  result: lines.map((line) => ({ ...line, user_id, discounted_product: false })),
  cartTotal: {
    total: roundToPaise(lines.reduce((sum, line) => sum + line.price * line.quantity, 0)),
  },
});

/** A line holds no more than the stock; the reply then says so, and what it holds. */
function changeLine(call: Call, newTotal: (held: number, sent: number) => number) {
  const buyer = buyerOf(call, call.body.userId);
  const say = sayTo(signedInLeader(call).record);
  const sku =
    skuById(call.body.skuId) ?? refuse(400, say('यह सामान नहीं मिला', 'This product was not found'));
  const sent = call.body.quantity;
  if (!Number.isInteger(sent)) refuse(400, say('मात्रा सही नहीं है', 'The quantity is not valid'));

  const book = call.ledger.open(carts);
  const lines = book[buyer] ?? [];
  const held = lines.find((line) => line.sku_id === sku.id);
  const wanted = Math.max(0, newTotal(held?.quantity ?? 0, Number(sent)));
  const left = stockOf(call.ledger, sku);
  const line = { sku_id: sku.id, quantity: Math.min(wanted, left), price: termsOf(sku).price };
  const changed = held ? lines.map((one) => (one === held ? line : one)) : [...lines, line];
  const kept = changed.filter(({ quantity }) => quantity > 0);
  book[buyer] = kept;

  const shortage = left
    ? say(`स्टॉक में सिर्फ़ ${left} बचे हैं`, `Only ${left} left in stock`)
    : say('यह सामान स्टॉक में नहीं है', 'This product is out of stock');
  return {
    ...lightCart(kept, buyer),
    quantityAdded: line.quantity,
    ...(wanted > left && { error: shortage }),
  };
}

export const cartRoutes: Route[] = [
  get('/leader/view-cart-light', (call) => {
    const buyer = buyerOf(call, call.query.userId);
    return lightCart(call.ledger.open(carts)[buyer] ?? [], buyer);
  }),
  // No total is negative: such a quantity takes units away.
  post('/leader/set-cart-item', (call) =>
    changeLine(call, (held, sent) => (sent < 0 ? held + sent : sent)),
  ),
  post('/leader/add-to-cart', (call) => changeLine(call, (held, sent) => held + sent)),
];
