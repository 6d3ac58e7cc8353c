/*
 * Pays the referrer of a leader who has delivered an order. It is called after each delivery, so
 * it must itself notice an earlier reward.
 */
import type { Ledger } from '../../ledger';
import { now } from '../../neighbourhood/days';
import { allLeaders, leaderByPhone } from '../../neighbourhood/leaders';
import { rewardFor } from '../referrals';
import { REFERRAL_REWARD } from '../wallet';
import { writeWalletRow } from './wallet';

/** For steps only: a leader has delivered an order. Whoever brought that leader is paid, once. */
export function rewardReferrer(ledger: Ledger, referredPhone: string) {
  const referred = leaderByPhone(ledger, referredPhone);
  const { name, referred_by } = referred.record;
  // referred_by holds a leader's id, not a phone. If it matches nobody, nothing is paid.
  const referrer = allLeaders(ledger).find(({ record }) => record.id === referred_by);
  // The earlier reward is looked up by the referred leader, so a referrer can earn one for each
  // leader brought.
  if (!referrer || rewardFor(ledger, referred)) return;
  writeWalletRow(ledger, {
    type: 'referral-commission-credit',
    referredPhone,
    leaderPhone: referrer.phone,
    at: now(),
    status: 'processed',
    amount: REFERRAL_REWARD,
    reason: [`${name} को जोड़ने का इनाम`, `Reward for referring ${name}`],
  });
}
