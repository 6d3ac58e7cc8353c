/*
 * Builds the starting wallet from the orders, the returns and two fixed sets of entries, rewards
 * and withdrawals. firstWallet merges them by time, numbers the rows and then links the returns to
 * their refund rows. It needs the finished orders and returns, and it changes the returns it is
 * given.
 */
import { leaderPhones } from '../../neighbourhood/leaderPhones';
import type { Order } from '../orders';
import type { Return } from '../returns';
import {
  commissionEntry,
  FIRST_WALLET_ROW_ID,
  REFERRAL_REWARD,
  refundEntry,
  type WalletEntry,
  type WalletRow,
  type WalletStatus,
  type Withdrawal,
  WITHDRAWAL_REASON,
} from '../wallet';
import { momentOn } from './moments';

/** Where the approved leader's withdrawals went. */
export const FIRST_ACCOUNTS = {
  bank: { mode: 'IMPS', accountNumber: '50100234567891' },
  upi: { mode: 'UPI', upiId: 'sunita.sharma@upi' },
  wrongDetails: { mode: 'IMPS', accountNumber: '30012345670004' },
} satisfies Record<string, Omit<Withdrawal, 'type'>>;

/**
 * The day also feeds the `utr` of a processed withdrawal, so two processed ones need different
 * days to have different numbers.
 */
const WITHDRAWALS: [day: number, rupees: number, keyof typeof FIRST_ACCOUNTS, WalletStatus][] = [
  [-140, 800, 'bank', 'processed'],
  [-110, 1000, 'bank', 'processed'],
  [-80, 1200, 'upi', 'processed'],
  [-50, 1000, 'bank', 'processed'],
  [-21, 900, 'upi', 'processed'],
  [-9, 400, 'upi', 'cancelled'],
  [-5, 600, 'wrongDetails', 'errored'],
  [-2, 500, 'bank', 'processing'],
  [-1, 200, 'upi', 'pending'],
];

/**
 * At hour 12 of that day. For today that is half of the time passed: at 10:00 it gives 05:00.
 */
const paid = (day: number, amount: number) =>
  ({
    leaderPhone: leaderPhones.approved,
    at: momentOn(day, 12),
    status: 'processed',
    amount,
  }) as const;

/**
 * The spread of `paid` brings the status `processed`, so the row's own status has to follow it.
 * Amounts are positive here as well; the type marks them as withdrawals.
 */
const withdrawals = () =>
  WITHDRAWALS.map(([day, amount, account, status]): WalletEntry => ({
    ...paid(day, amount),
    ...FIRST_ACCOUNTS[account],
    type: 'withdrawal',
    status,
    reason: WITHDRAWAL_REASON,
    ...(status === 'processed' && { utr: String(412_907_553_800 + day * 7919) }),
    ...(status === 'errored' && {
      failureReason: ['खाते की जानकारी ग़लत है', 'The account details are wrong'],
    }),
  }));

/**
 * monthFigures counts the bonuses by their type, status and time. `referredPhone` is what
 * rewardFor searches for, so this reward puts the busy leader at step 4 in stepsDoneBy.
 */
const rewards = (): WalletEntry[] => [
  ...[-150, -120, -90, -60, -30, 0].map((day): WalletEntry => ({
    ...paid(day, 150),
    type: 'bonus-commission-credit',
    reason: ['अच्छी बिक्री का बोनस', 'Bonus for good sales'],
  })),
  {
    ...paid(-1, REFERRAL_REWARD),
    type: 'referral-commission-credit',
    referredPhone: leaderPhones.busy,
    reason: ['Meena Rawat को जोड़ने का इनाम', 'Reward for referring Meena Rawat'],
  },
  {
    ...paid(-35, 250),
    type: 'contest-reward-credit',
    contestId: 1,
    reason: ['प्रतियोगिता का इनाम', 'Contest reward'],
  },
];

/**
 * Online returns, replacements and whole cash orders have no `moneyTo` of `wallet`, and a return
 * not yet picked up has no time to book.
 */
const refunds = (returns: Return[]) =>
  returns.flatMap((one) =>
    one.moneyTo === 'wallet' && one.reached.pickedUp ? refundEntry(one, one.reached.pickedUp) : [],
  );

/** The oldest first. Each cash return that was picked up is told the id of its row. */
export function firstWallet(orders: Order[], returns: Return[]): WalletRow[] {
  // Ids are given after sorting, so they rise with time.
  const rows = [...orders.map(commissionEntry), ...refunds(returns), ...rewards(), ...withdrawals()]
    .sort((one, other) => one.at.localeCompare(other.at))
    .map((entry, index) => ({ ...entry, id: FIRST_WALLET_ROW_ID + index }));
  // The rows have their ids only now. The link is written into the given objects, so the caller
  // must keep these same returns; those without a refund row get undefined.
  for (const one of returns) {
    one.walletRowId = rows.find(
      (row) => row.type === 'refund-credit' && row.returnId === one.id,
    )?.id;
  }
  return rows;
}
