import { carts } from '../neighbourhood/carts';
import { customersOf } from '../neighbourhood/customers';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, refuse, type Route } from '../router';

export const customerRoutes: Route[] = [
  get('/leader/all-customers', (call) =>
    customersOf(call.ledger, signedInLeader(call).phone).map(({ id, name, phone }) => ({
      user_id: id,
      user_name: name,
      user_phone: phone,
    })),
  ),

  get('/leader/view-cart-light', (call) => {
    const { phone, record } = signedInLeader(call);
    const buyers = [record.user_id, ...customersOf(call.ledger, phone).map(({ id }) => id)];
    const asked = call.query.userId || String(record.user_id);
    const user_id =
      buyers.find((id) => String(id) === asked) ??
      refuse(400, sayTo(record)('यह ग्राहक नहीं मिला', 'This customer was not found'));

    const lines = call.ledger.open(carts)[user_id] ?? [];
    const paise = lines.reduce(
      (sum, line) => sum + Math.round(line.price * 100) * line.quantity,
      0,
    );
    return {
      result: lines.map((line) => ({ ...line, user_id, discounted_product: false })),
      cartTotal: { total: paise / 100 },
    };
  }),
];
