/*
 * The shared checks and refusals of the steps. Each refusal throws, so the code behind a check can
 * count on it, and the words are picked for the leader whose phone the record carries. A step
 * should call these before its first change.
 */
import type { Ledger } from '../../ledger';
import { sayTo, type Words } from '../../neighbourhood/language';
import { leaderByPhone } from '../../neighbourhood/leaders';
import { isPaid } from '../../neighbourhood/payments';
import { refuse } from '../../router';
import { withdrawableOf } from '../books';

type OfLeader = { leaderPhone: string };

/**
 * Gives back a function that picks between the Hindi and the English words.
 */
const sayFor = (ledger: Ledger, { leaderPhone }: OfLeader) =>
  sayTo(leaderByPhone(ledger, leaderPhone).record);

/** Refuses a step in the leader's language. Steps check everything before they change anything. */
export function deny(ledger: Ledger, record: OfLeader, ...why: Words): never {
  refuse(400, sayFor(ledger, record)(...why));
}

export function requirePayment(ledger: Ledger, record: OfLeader & { id: string | number }) {
  if (isPaid(ledger, String(record.id))) return;
  deny(ledger, record, 'आपकी पेमेंट अभी नहीं मिली है', 'Your payment has not arrived yet');
}

export function requireCode(ledger: Ledger, record: OfLeader & { code?: string }, given?: string) {
  const { code } = record;
  // A record without a code asks for none; otherwise the given code must match exactly.
  if (!code || code === given) return;
  const say = sayFor(ledger, record);
  const otpText = say(
    `ग्राहक से ${code.length} अंकों का OTP पूछकर यहाँ डालें`,
    `Ask the customer for the ${code.length}-digit OTP and enter it here`,
  );
  // A missing code and a wrong one get the same status and fields, only the message differs. For a
  // four-digit code otpLength is 4.
  refuse(412, given ? say('यह OTP सही नहीं है', 'This OTP is not correct') : otpText, {
    error: 'OTP_VERIFICATION_FAILED',
    otpLength: code.length,
    otpText,
  });
}

/** For an undoing that takes a credit back. */
export function requireBalance(ledger: Ledger, record: OfLeader, amount: number) {
  // An exact match is enough: a balance of 40 allows an undoing of 40 and ends at 0.
  if (withdrawableOf(ledger, record.leaderPhone) >= amount) return;
  deny(
    ledger,
    record,
    'इसका पैसा वॉलेट से निकल चुका है, इसलिए अब बदलाव नहीं हो सकता',
    'Its money has left your wallet, so this can no longer be undone',
  );
}
