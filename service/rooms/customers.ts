import { customersOf } from '../neighbourhood/customers';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, type Route } from '../router';

export const customerRoutes: Route[] = [
  get('/leader/all-customers', (call) =>
    customersOf(call.ledger, signedInLeader(call).phone).map(({ id, name, phone }) => ({
      user_id: id,
      user_name: name,
      user_phone: phone,
    })),
  ),
];
