import type {
  DayDeliveries,
  RefundDestination,
  ReturnAmounts,
  ReturnDetails,
} from '@/api/records/deliveryDay';
import { roundToPaise, withTwoDecimals } from '@/api/records/money';
import { listOf } from '@/api/reply';
import { dayNumber, readDate } from '@/i18n/dates';

const TO_WALLET = ['cashRefundedToPlSavlo', 'cashToPlSavlo'] as const;
const TO_CUSTOMERS = ['cashRefundedToCustomer', 'cashToCustomer'] as const;

/** Only money for the leader's wallet has an amount: what goes to customers is told by its key. */
export function getReturnAmount(amounts?: ReturnAmounts | null) {
  const counts = (key: RefundDestination) => Number(amounts?.[key]) > 0;
  const walletKey = TO_WALLET.find(counts);
  return walletKey
    ? { amount: roundToPaise(amounts?.[walletKey]), key: walletKey }
    : { amount: null, key: TO_CUSTOMERS.find(counts) };
}

export type RefundFigure = {
  /** The key of its text. */
  label: RefundDestination | 'willComeToSavlo' | 'willGoToCustomer' | undefined;
  amount: number | null;
};

export const plannedRefundOf = (details: ReturnDetails): RefundFigure => ({
  label: details.amountToBeReturnedToSavlo === 0 ? 'willGoToCustomer' : 'willComeToSavlo',
  amount: getReturnAmount(details.amount).amount,
});

/** Of today or a past day. When the customers kept every item, the wallet gets nothing. */
export function refundOf(details: ReturnDetails): RefundFigure {
  const { amount, key } = getReturnAmount(details.amount);
  const { itemsNotReturned, noOfProducts } = details;
  if (itemsNotReturned == null || itemsNotReturned !== noOfProducts) return { label: key, amount };
  return amount === null
    ? { label: 'willGoToCustomer', amount }
    : { label: 'willComeToSavlo', amount: 0 };
}

function isSettled(day: DayDeliveries, date: string, today: Date) {
  const waiting = [...listOf(day.usersToBeDelivered), ...listOf(day.usersToBeDeliveredFirstTime)];
  if (waiting.length === 0) return true;
  if (!day.amount || roundToPaise(day.amount.toPay) !== 0) return false;
  return (
    roundToPaise(day.amount.paid) !== 0 || dayNumber(readDate(date) ?? today) < dayNumber(today)
  );
}

/** The day's cash: what is still to be paid while there is some, else what was paid. */
export function cashOfDay(day: DayDeliveries, date: string, today = new Date()) {
  const label = isSettled(day, date, today) ? 'paid' : 'toPay';
  return { label, sum: withTwoDecimals(day.amount?.[label] ?? 0) } as const;
}
