import type { Contact } from '../../src/api/records/contact';
import { addCustomer, customersOf, type Customer } from '../neighbourhood/customers';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, post, refuse, type Route } from '../router';
import { requiredText, textOf } from './input';

const contactOf = ({ id, name, phone }: Customer): Contact => ({
  user_id: id,
  user_name: name,
  user_phone: phone,
});

export const customerRoutes: Route[] = [
  get('/leader/all-customers', (call) =>
    customersOf(call.ledger, signedInLeader(call).phone).map(contactOf),
  ),
  post('/leader/create-tl-user', (call) => {
    const leader = signedInLeader(call);
    const say = sayTo(leader.record);
    const name = requiredText(call.body.name, say('नाम लिखें', 'Enter a name'));
    const phone = textOf(call.body.phone_number);
    if (!/^[1-9]\d{9}$/.test(phone)) {
      refuse(400, say('यह मोबाइल नंबर सही नहीं है', 'This mobile number is not valid'));
    }
    return contactOf(addCustomer(call.ledger, leader.phone, name, phone));
  }),
];
