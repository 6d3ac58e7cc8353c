import type { Words } from '../neighbourhood/language';
import { sumOf } from './money';
import { commissionOn, isOpen, type Order } from './orders';
import type { Return } from './returns';

export const REFERRAL_REWARD = 500;
export const WITHDRAWAL_REASON: Words = ['वॉलेट से पैसे निकाले', 'Withdrawal from the wallet'];
export const FIRST_WALLET_ROW_ID = 800_001;

export type WalletStatus = 'pending' | 'processing' | 'processed' | 'errored' | 'cancelled';

export type Withdrawal = {
  type: 'withdrawal';
  mode: 'IMPS' | 'UPI';
  accountNumber?: string;
  upiId?: string;
  utr?: string;
  failureReason?: Words;
};

type Cause =
  | { type: 'commission-credit'; orderId: number }
  | { type: 'bonus-commission-credit' }
  | { type: 'referral-commission-credit'; referredPhone: string }
  | { type: 'contest-reward-credit'; contestId: number }
  | { type: 'refund-credit'; orderId: number; returnId: number }
  | Withdrawal;

/** No amount is below 0: the type says which way the money goes. */
export type WalletEntry = Cause & {
  leaderPhone: string;
  at: string;
  status: WalletStatus;
  amount: number;
  reason: Words;
};

export type WalletRow = WalletEntry & { id: number };

function effectOf({ type, status, amount }: WalletEntry) {
  if (type !== 'withdrawal') return status === 'processed' ? amount : 0;
  return status === 'errored' || status === 'cancelled' ? 0 : -amount;
}

/** A credit counts once it is processed; a withdrawal at once, unless it came to nothing. */
export const balanceOf = (rows: WalletEntry[]) => sumOf(rows, effectOf);

/** An order has one row from the day it is placed, whose status follows the order. */
export function commissionEntry(order: Order): WalletEntry {
  const ending = order.state === 'delivered' ? 'processed' : 'cancelled';
  return {
    type: 'commission-credit',
    orderId: order.id,
    leaderPhone: order.leaderPhone,
    at: order.reached.delivered ?? order.placedAt,
    status: isOpen(order) ? 'processing' : ending,
    amount: commissionOn(order.lines),
    reason: [`ऑर्डर ${order.id} का कमीशन`, `Commission on order ${order.id}`],
  };
}

export const refundEntry = (
  { id, orderId, leaderPhone, amount }: Return,
  at: string,
): WalletEntry => ({
  type: 'refund-credit',
  orderId,
  returnId: id,
  leaderPhone,
  at,
  status: 'processed',
  amount,
  reason: [`ऑर्डर ${orderId} का रिफ़ंड, ग्राहक के लिए`, `Customer's refund on order ${orderId}`],
});
