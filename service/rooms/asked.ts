import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type Call, refuse } from '../router';
import { ordersOf, returnsOf } from '../trade/books';
import { payoutAccountsOf } from '../trade/payoutAccounts';
import { textOf } from './input';

/** The signed-in leader's order with that id, or with a child of that id. */
export function askedOrder(call: Call<unknown>, id: unknown) {
  const { phone, record } = signedInLeader(call);
  return (
    ordersOf(call.ledger, phone).find(({ children }) =>
      children.some((child) => String(child.id) === textOf(id)),
    ) ?? refuse(400, sayTo(record)('यह ऑर्डर नहीं मिला', 'This order was not found'))
  );
}

/** The signed-in leader's return with that id. */
export function askedReturn(call: Call<unknown>, id: unknown) {
  const { phone, record } = signedInLeader(call);
  return (
    returnsOf(call.ledger, phone).find((one) => String(one.id) === textOf(id)) ??
    refuse(400, sayTo(record)('यह रिटर्न नहीं मिला', 'This return was not found'))
  );
}

/** The signed-in leader's payout account with that id. */
export function askedPayoutAccount(call: Call<unknown>, id: unknown) {
  const { phone, record } = signedInLeader(call);
  return (
    payoutAccountsOf(call.ledger, phone).find((one) => String(one.id) === textOf(id)) ??
    refuse(400, sayTo(record)('यह अकाउंट नहीं मिला', 'This account was not found'))
  );
}
