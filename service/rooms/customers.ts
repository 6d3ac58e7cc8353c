import type { createTlUser, getAllTeamLeaderUsers } from '../../src/api/customers';
import {
  addCustomer,
  type Customer,
  customersOf,
  deletedCustomersOf,
} from '../neighbourhood/customers';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { requiredText, textOf } from './input';

export const contactOf = ({ id, name, phone }: Customer) => ({
  user_id: id,
  user_name: name,
  user_phone: phone,
});

export const customerRoutes: ApiRoute[] = [
  get<typeof getAllTeamLeaderUsers>('/leader/all-customers').answer((call) =>
    customersOf(call.ledger, signedInLeader(call).phone).map(contactOf),
  ),
  post<typeof createTlUser>('/leader/create-tl-user').answer((call) => {
    const leader = signedInLeader(call);
    const say = sayTo(leader.record);
    const name = requiredText(call.body.name, say('नाम लिखें', 'Enter a name'));
    const phone = textOf(call.body.phone_number);
    if (!/^[1-9]\d{9}$/.test(phone)) {
      refuse(400, say('यह मोबाइल नंबर सही नहीं है', 'This mobile number is not valid'));
    }
    if (deletedCustomersOf(call.ledger, leader.phone).some((gone) => gone.phone === phone)) {
      refuse(
        400,
        say('डिलीट किया हुआ कस्टमर दोबारा नहीं जुड़ सकता', 'A deleted customer cannot be added again'),
      );
    }
    return contactOf(addCustomer(call.ledger, leader.phone, name, phone));
  }),
];
