/*
 * Replaces the bank details on the signed-in leader's record and answers with what was stored.
 */
import type { manageBankDetails } from '../../src/api/wallet';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, post } from '../operation';
import { requiredText } from './input';

export const bankAccountRoutes: ApiRoute[] = [
  post<typeof manageBankDetails>('/leader/edit-tl-bank-account').answer((call) => {
    const { record } = signedInLeader(call);
    const complaint = sayTo(record)('खाते की पूरी जानकारी भरें', 'Fill in all details of the account');
    const field = (name: string) => requiredText(call.body[name], complaint);
    // The new object is complete before it is assigned, so when reading a field fails the earlier
    // details stay whole. One complaint serves all four fields.
    record.bank_details = {
      account_holder_name: field('account_holder_name'),
      account_number: field('account_number'),
      ifsc_code: field('ifsc_code').toUpperCase(),
      bank_name: field('bank_name'),
    };
    return record.bank_details;
  }),
];
