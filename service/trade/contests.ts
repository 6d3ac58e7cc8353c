import { defineBook, type Ledger } from '../ledger';
import type { Picture } from '../media/picture';
import { customersOf } from '../neighbourhood/customers';
import { now } from '../neighbourhood/days';
import type { Words } from '../neighbourhood/language';
import { ordersOf, walletOf } from './books';
import { firstContests } from './firstDay/contests';
import { isOpen } from './orders';

export type Contest = {
  id: number;
  name: Words;
  /** Of its banner. Without them it has none. */
  colours?: Picture['colours'];
  /** Held for leaders elsewhere: those of this town may only look. */
  isViewOnly?: boolean;
  startsAt: string;
  endsAt: string;
  paysAt: string;
  slabs: { low: number; payout: number }[];
  /** The phones of the leaders who have seen their result. */
  seenBy: string[];
};

export const contests = defineBook<Contest[]>('contests', firstContests);

export const hasEnded = ({ endsAt }: Contest) => endsAt < now();

export const rewardRowOf = (ledger: Ledger, phone: string, { id }: Contest) =>
  walletOf(ledger, phone).find(
    (row) => row.type === 'contest-reward-credit' && row.contestId === id,
  );

/** A customer counts once, with the newest order of the contest's days that has not fallen through. */
export function standingIn(ledger: Ledger, phone: string, contest: Contest) {
  const sold = ordersOf(ledger, phone).filter(
    (order) => isOpen(order) || order.state === 'delivered',
  );
  const entrants = customersOf(ledger, phone)
    .filter(({ addedAt }) => !contest.isViewOnly && addedAt <= contest.endsAt)
    .map((customer) => {
      const orders = sold.filter(({ buyer }) => buyer.id === customer.id);
      const counted = orders.find(
        ({ placedAt }) => contest.startsAt <= placedAt && placedAt <= contest.endsAt,
      );
      return { customer, lastOrder: orders[0], counted };
    });
  const ordered = entrants.filter(({ counted }) => counted);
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
