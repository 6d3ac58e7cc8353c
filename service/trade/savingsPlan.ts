/*
 * Keeps the deposits and withdrawals of all leaders in one list and works out a leader's balance
 * from it each time, so that no stored total can drift from the rows.
 */
import { defineBook, type Ledger } from '../ledger';
import { daysAgo } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { sumOf } from './money';

/** The children's savings plan. No amount is below 0: the type says which way the money goes. */
export type PlanRow = { leaderPhone: string; at: string; amount: number } & (
  { type: 'deposit' } | { type: 'withdrawal'; accountId: number }
);

const MONTHLY_DEPOSIT = 250;

/**
 * Seeded from the oldest to the newest, because planRowsOf only reverses the rows and does not
 * sort them.
 */
export const savingsPlan = defineBook<PlanRow[]>('savingsPlan', () =>
  [150, 120, 90, 60, 30].map((days) => ({
    type: 'deposit',
    leaderPhone: leaderPhones.approved,
    at: daysAgo(days),
    amount: MONTHLY_DEPOSIT,
  })),
);

/** The newest first. */
export const planRowsOf = (ledger: Ledger, phone: string) =>
  ledger
    .open(savingsPlan)
    .filter(({ leaderPhone }) => leaderPhone === phone)
    .reverse();

/**
 * The five seeded deposits of 250 make 1250; a withdrawal of 400 would leave 850.
 */
export const planFundOf = (ledger: Ledger, phone: string) =>
  sumOf(planRowsOf(ledger, phone), ({ type, amount }) => (type === 'deposit' ? amount : -amount));
