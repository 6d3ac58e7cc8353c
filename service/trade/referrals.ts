import type { Ledger } from '../ledger';
import { allLeaders, hasOpened, isFeeDue, type Leader } from '../neighbourhood/leaders';
import { wallet } from './books';

/** Those who registered with the leader's code, the newest first. */
export const referredBy = (ledger: Ledger, { record }: Leader) =>
  allLeaders(ledger)
    .filter((one) => one.record.referred_by === record.id)
    .sort((one, other) =>
      String(other.record.created_at).localeCompare(String(one.record.created_at)),
    );

/** The credit that was paid for bringing this leader. */
export const rewardFor = (ledger: Ledger, { phone }: Leader) =>
  ledger
    .open(wallet)
    .find((row) => row.type === 'referral-commission-credit' && row.referredPhone === phone);

/** Of four: registering, the fee, the shop's opening, and the first delivery, which pays the reward. */
export function stepsDoneBy(ledger: Ledger, leader: Leader) {
  if (rewardFor(ledger, leader)) return 4;
  if (hasOpened(leader.record)) return 3;
  return isFeeDue(leader.record) ? 1 : 2;
}
