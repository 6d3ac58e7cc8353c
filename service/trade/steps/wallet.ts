import type { Ledger } from '../../ledger';
import { wallet } from '../books';
import type { Order } from '../orders';
import { commissionEntry, FIRST_WALLET_ROW_ID, type WalletEntry, type WalletRow } from '../wallet';

/** For steps only. Rows are never taken out: one that no longer holds is cancelled. */
export function writeWalletRow(ledger: Ledger, entry: WalletEntry): WalletRow {
  const rows = ledger.open(wallet);
  const row = { ...entry, id: FIRST_WALLET_ROW_ID + rows.length };
  rows.push(row);
  return row;
}

/** Brings the order's one commission row in line with its state. */
export function settleCommission(ledger: Ledger, order: Order) {
  const row = ledger
    .open(wallet)
    .find((one) => one.type === 'commission-credit' && one.orderId === order.id);
  if (row) Object.assign(row, commissionEntry(order));
  else writeWalletRow(ledger, commissionEntry(order));
}
