/*
 * Works out a leader's place in a contest afresh from her customers and orders, so only the
 * contests themselves are stored here. The reward actually paid is a separate matter, found in her
 * wallet rows.
 */
import { defineBook, type Ledger } from '../ledger';
import { customersOf } from '../neighbourhood/customers';
import { now } from '../neighbourhood/days';
import { ordersOf, walletOf } from './books';
import type { Contest } from './contestTerms';
import { firstContests } from './firstDay/contests';
import { isSold } from './orders';

export const contests = defineBook<Contest[]>('contests', firstContests);

export const hasEnded = ({ endsAt }: Contest) => endsAt < now();

export const rewardRowOf = (ledger: Ledger, phone: string, { id }: Contest) =>
  walletOf(ledger, phone).find(
    (row) => row.type === 'contest-reward-credit' && row.contestId === id,
  );

/** A customer counts once, with the newest order of the contest's days that has not fallen through. */
export function standingIn(ledger: Ledger, phone: string, contest: Contest) {
  const sold = ordersOf(ledger, phone).filter(isSold);
  const entrants = customersOf(ledger, phone)
    .filter(({ addedAt }) => !contest.isViewOnly && addedAt <= contest.endsAt)
    .map((customer) => {
      const orders = sold.filter(({ buyer }) => buyer.id === customer.id);
      // `ordersOf` gives the newest first and filtering keeps that order, so the first match is
      // the newest within the contest. `lastOrder` may lie outside its days.
      const counted = orders.find(
        ({ placedAt }) => contest.startsAt <= placedAt && placedAt <= contest.endsAt,
      );
      return { customer, lastOrder: orders[0], counted };
    });
  const ordered = entrants.filter(({ counted }) => counted);
  // Counts the slabs reached, which must be listed from the lowest up. With lows of 3, 6 and 15,
  // seven customers reach level 2, and `slabs[1]` holds the payout.
  const level = contest.slabs.filter(({ low }) => low <= ordered.length).length;

  return {
    entrants,
    ordered,
    notOrdered: entrants.filter(({ counted }) => !counted),
    /** 0 while none is reached. */
    level,
    reward: contest.slabs[level - 1]?.payout ?? 0,
  };
}

export type Entrant = ReturnType<typeof standingIn>['entrants'][number];
