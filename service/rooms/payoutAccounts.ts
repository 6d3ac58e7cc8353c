/*
 * Lists, adds and deletes the accounts to which a leader's money is paid out, either a UPI ID or a
 * bank account. The request is first turned into a payee and checked for faults; a one-time code
 * is then sent by SMS and stored with a phrase that describes the change. The call that makes the
 * change builds the same phrase again and spends the code if both phrase and digits agree. The
 * phrase must therefore be built in the same way on both sides. Two lookups, for a UPI ID and for
 * a bank branch, help the forms before anything is saved.
 */
import { randomInt } from 'node:crypto';

import type { FundAccount } from '../../src/api/records/wallet';
import type {
  AccountRefusal,
  createFundAccountBank,
  deleteFundAccount,
  FieldErrors,
  getFundAccounts,
  getIfscDetails,
  getWalletOtp,
  UpiCheck,
  validateUpi,
} from '../../src/api/wallet';
import { defineBook } from '../ledger';
import { branchOf, isAccountNumber, isUpiId } from '../neighbourhood/banks';
import { sayIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { Answer, type Call, refuse } from '../router';
import {
  addPayoutAccount,
  isSamePayee,
  type Payee,
  type PayoutAccount,
  payoutAccountsOf,
} from '../trade/payoutAccounts';
import { askedPayoutAccount } from './asked';
import { textOf } from './input';

/** By phone number: the last code sent and the one change that it is for, until it is used. */
const codes = defineBook<Record<string, { code: string; change: string }>>(
  'payoutCodes',
  () => ({}),
);

const accountsIn = (call: Call) => payoutAccountsOf(call.ledger, signedInLeader(call).phone);

/**
 * The phrase that binds a code to one change, such as "delete 123456789012". A code sent for a
 * creation does not match the deletion of the same account, because the first word differs.
 */
const changeOf = (type: 'create' | 'delete', { upiId, accountNumber }: Payee) =>
  `${type} ${upiId ?? accountNumber}`;

/**
 * The client expects null for details that an account does not have: a UPI account has no account
 * number or IFSC, and a bank account has no UPI address. The kind is told by the presence of a UPI
 * ID, not by the mode.
 */
const fundAccountOf = (account: PayoutAccount): FundAccount => ({
  id: account.id,
  account_type: account.upiId ? 'vpa' : 'bank_account',
  account_number: account.accountNumber ?? null,
  ifsc_code: account.ifsc ?? null,
  upi_address: account.upiId ?? null,
  user_name: account.holder,
  is_blacklisted: account.hasWrongDetails === true,
  default_mode: account.mode,
});

/**
 * Only a UPI payee gets the upiId field, even when its text is empty, and later checks use that to
 * tell the two kinds apart. A UPI payee without a name takes the leader's own; a bank payee does
 * not, so its missing name is reported as a fault.
 */
function payeeIn(call: Call): Payee {
  const { account_type, upi_address, account_number, ifsc, name } = call.body;
  if (account_type === 'vpa') {
    const holder = textOf(name) || (signedInLeader(call).record.name ?? '');
    return { mode: 'UPI', upiId: textOf(upi_address), holder };
  }
  const details = { accountNumber: textOf(account_number), ifsc: textOf(ifsc).toUpperCase() };
  return { mode: 'IMPS', ...details, holder: textOf(name) };
}

/**
 * Returns one entry for each faulty field, under the name that the form uses, and an empty object
 * when the payee can be added.
 */
function faultsOf(call: Call, payee: Payee): FieldErrors {
  const { upiId, accountNumber = '', ifsc = '', holder } = payee;
  const fault = (hindi: string, english: string) => ({ message: sayIn(call)(hindi, english) });

  // Accounts marked as having wrong details are left out of the comparison, so a leader can add
  // the same payee again after such a mark.
  if (accountsIn(call).some((one) => !one.hasWrongDetails && isSamePayee(one, payee))) {
    const twice = fault('यह अकाउंट पहले से जुड़ा है', 'This account is added already');
    return upiId ? { upi_address: twice } : { account_number: twice };
  }
  // Compared with undefined and not by truth, so that an empty UPI ID is reported as a UPI fault
  // and does not fall through to the bank checks.
  if (upiId !== undefined) {
    return isUpiId(upiId) ? {} : { upi_address: fault('यह UPI ID नहीं मिली', 'No such UPI ID') };
  }
  // Bank faults are gathered together, so the form can mark all of them at once. A check that
  // passes spreads false, which adds no key.
  return {
    ...(!isAccountNumber(accountNumber) && {
      account_number: fault('खाता नंबर 9 से 18 अंकों का होता है', 'It must have 9 to 18 digits'),
    }),
    ...(!branchOf(ifsc) && { ifsc: fault('यह IFSC नहीं मिला', 'No branch has this IFSC') }),
    ...(holder.length < 3 && { name: fault('पूरा नाम लिखें', 'Enter the full name') }),
  };
}

/** The account that the call wants added. A code request and a creation wrap their errors differently. */
function newPayee(call: Call, refusalOf: (errors: FieldErrors) => AccountRefusal) {
  const payee = payeeIn(call);
  const errors = faultsOf(call, payee);
  // The first fault gives the message of the whole refusal, while the body carries all of them.
  // For account number "12" and IFSC "X" the message is about the account number, since that key
  // comes first. Without faults there is no first entry, and the payee is returned.
  const [first] = Object.values(errors);
  return first?.message ? refuse(400, first.message, refusalOf(errors)) : payee;
}

/**
 * The request names the account by its number or UPI ID, not by its id. The stored account is
 * returned, so the code's phrase is built from the same record that the deletion will use.
 */
function accountToDelete(call: Call) {
  const { account_number, upi_address } = call.body;
  const named = { accountNumber: textOf(account_number), upiId: textOf(upi_address) };
  return askedPayoutAccount(call, accountsIn(call).find((one) => isSamePayee(one, named))?.id);
}

/**
 * The change is checked before a code is drawn, so a refused request sends no SMS and leaves an
 * earlier code as it was.
 */
function sendCode(call: Call) {
  const { phone } = signedInLeader(call);
  const change =
    call.body.type === 'delete'
      ? changeOf('delete', accountToDelete(call))
      : changeOf(
          'create',
          newPayee(call, (errors) => ({ errors })),
        );
  // The upper bound is exclusive, so the code runs from 1000 to 9999 and has four digits without
  // padding.
  const code = String(randomInt(1000, 10_000));
  // There is one entry per phone: a new request replaces the former code, even if that one was for
  // another change.
  call.ledger.open(codes)[phone] = { code, change };
  const text = sayIn(call)(
    `आपके पेलोरिन अकाउंट में बदलाव का otp - ${code}। इसे किसी को न बताएं।`,
    `To change your Pelorin payout accounts, use the otp - ${code}. Do not share it with anyone.`,
  );
  call.phone.send({ kind: 'sms', text, to: phone });
  return { success: true };
}

/**
 * Refuses unless the stored phrase and the digits both match. With no code stored the phrase is
 * undefined, which also fails. Callers must run this before they change anything.
 */
function spendCode(call: Call, change: string) {
  const { phone } = signedInLeader(call);
  const sent = call.ledger.open(codes)[phone];
  if (sent?.change !== change || sent.code !== textOf(call.body.otp)) {
    const why = sayIn(call)('OTP ग़लत है, दोबारा डालें', 'The OTP is wrong, enter it again');
    refuse(400, why, { error: 'INVALID_OTP' });
  }
  // Removing the entry is what makes a code work only once.
  delete call.ledger.open(codes)[phone];
}

/**
 * The payee is checked again here, before the code is spent, because the body may differ from the
 * one sent with the code request. A faulty payee is refused and the code stays usable.
 */
function createAccount(call: Call) {
  const payee = newPayee(call, (errors) => ({ createAccountResult: { errors } }));
  // The bank form's UPI mode asks for no code.
  if (!payee.upiId || 'otp' in call.body) spendCode(call, changeOf('create', payee));
  return fundAccountOf(addPayoutAccount(call.ledger, signedInLeader(call).phone, payee));
}

/**
 * The phrase comes from the stored account, not from the request, so a code sent for one account
 * cannot delete another. The account is marked and not removed from the book.
 */
function deleteAccount(call: Call) {
  const account = askedPayoutAccount(call, call.body.fund_account_id);
  spendCode(call, changeOf('delete', account));
  account.isDeleted = true;
  return { success: true };
}

/**
 * The name in the reply is the signed-in leader's own in capitals, whichever UPI ID was asked
 * about. An unknown ID is an ordinary answer with success false, not a refusal.
 */
function checkUpi(call: Call): UpiCheck {
  const { name } = signedInLeader(call).record;
  const exists = isUpiId(textOf(call.body.upi_address));
  return exists ? { success: true, customer_name: name?.toUpperCase() } : { success: false };
}

// No message: the form has its own words for it.
const lookUpIfsc = ({ query }: Call) =>
  branchOf(textOf(query.ifsc)) ?? new Answer(400, { error: 'UNKNOWN_IFSC' });

export const payoutAccountRoutes: ApiRoute[] = [
  get<typeof getFundAccounts>('/leader/wallet/fund-accounts').answer((call) =>
    accountsIn(call).map(fundAccountOf),
  ),
  get<typeof getIfscDetails>('/leader/wallet/ifsc').answer(lookUpIfsc),
  post<typeof validateUpi>('/leader/wallet/validate-upi-v2').answer(checkUpi),
  post<typeof getWalletOtp>('/leader/wallet/get-otp').answer(sendCode),
  post<typeof createFundAccountBank>('/leader/wallet/fund-account-v2').answer(createAccount),
  post<typeof deleteFundAccount>('/leader/wallet/delete-fund-account-v2').answer(deleteAccount),
];
