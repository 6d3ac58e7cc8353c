/*
 * Credits a contest's reward to a leader's wallet; a call that comes too early, again or without a
 * reward writes nothing.
 */
import type { Ledger } from '../../ledger';
import { now } from '../../neighbourhood/days';
import { rewardRowOf, standingIn } from '../contests';
import type { Contest } from '../contestTerms';
import { writeWalletRow } from './wallet';

/** Puts the leader's reward into the wallet, once its day has come. */
export function payRewardIfDue(ledger: Ledger, contest: Contest, leaderPhone: string) {
  // An existing reward row ends the call, which keeps a repeated call from paying twice.
  if (now() < contest.paysAt || rewardRowOf(ledger, leaderPhone, contest)) return;
  const { reward } = standingIn(ledger, leaderPhone, contest);
  if (reward === 0) return;
  // Dated by the contest and not by the call, so a late call gives the same date.
  writeWalletRow(ledger, {
    type: 'contest-reward-credit',
    contestId: contest.id,
    leaderPhone,
    at: contest.paysAt,
    status: 'processed',
    amount: reward,
    reason: [`${contest.name[0]} का इनाम`, `Reward for ${contest.name[1]}`],
  });
}
