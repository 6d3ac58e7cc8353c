/*
 * Lists the leader's wallet rows, either as the whole passbook or for one type with its summary
 * row on top. Both routes start from `askedWalletRows`, so the leader and the dates are settled
 * there, then narrow the rows and hand them to `askedPage`. That cuts out the page and words each
 * row in the leader's language, with `causeOf` adding what lies behind it.
 */
import type { WalletTransaction } from '../../src/api/records/wallet';
import type { getPassbookTransactions, getWalletTransactionSummary } from '../../src/api/wallet';
import type { Say, Words } from '../neighbourhood/language';
import { sayIn } from '../neighbourhood/sessions';
import { type ApiRoute, get } from '../operation';
import { dateText } from '../orders/wording';
import { type Call, refuse } from '../router';
import { payableOf } from '../trade/orders';
import { isSamePayee, payoutAccountsOf } from '../trade/payoutAccounts';
import type { WalletRow, WalletStatus } from '../trade/wallet';
import { askedOrder } from './asked';
import { pageOf } from './input';
import { askedWalletRows, summaryRowOf, WALLET_TYPE_NAMES } from './walletSummary';

const STATUS_NAMES: Record<WalletStatus, Words> = {
  pending: ['पेंडिंग', 'Pending'],
  processing: ['प्रोसेसिंग', 'Processing'],
  processed: ['सक्सेसफुल', 'Successful'],
  errored: ['फेल्ड', 'Failed'],
  cancelled: ['कैंसिल', 'Cancelled'],
};

/**
 * The fields depend on the type of the row: a commission tells of its order, a withdrawal of where
 * the money went, and the other types add nothing.
 */
function causeOf(call: Call, row: WalletRow, say: Say): WalletTransaction {
  if (row.type === 'commission-credit') {
    const order = askedOrder(call, row.orderId);
    return {
      order_id: order.id,
      customer_name: order.buyer.name,
      is_delivered_by_pzo: !!order.isDeliveredByCompany,
      data: [
        { label: say('बिक्री', 'Sale'), value: payableOf(order) },
        { label: say('कमीशन', 'Commission'), value: row.amount },
      ],
    };
  }
  if (row.type !== 'withdrawal') return {};

  // Judged by the leader's accounts as they are now, so an old withdrawal is marked once an
  // account with the same payee is known to have wrong details.
  const accounts = payoutAccountsOf(call.ledger, row.leaderPhone);
  // Missing values become null because JSON would drop an undefined field altogether.
  return {
    withdrawal_mode: row.mode,
    upi_address: row.upiId ?? null,
    account_number: row.accountNumber ?? null,
    utr: row.utr ?? null,
    failure_reason: row.failureReason ? say(...row.failureReason) : null,
    is_blacklisted: accounts.some((one) => one.hasWrongDetails && isSamePayee(one, row)),
  };
}

function askedPage(call: Call, rows: WalletRow[]) {
  const say = sayIn(call);
  // The page is cut before the rows are worded, so orders and accounts are looked up only for the
  // rows sent.
  return pageOf(rows, call.query).map((row): WalletTransaction => ({
    id: row.id,
    type: row.type,
    typeHi: say(...WALLET_TYPE_NAMES[row.type]),
    status: row.status,
    statusHi: say(...STATUS_NAMES[row.status]),
    date: dateText(row.at),
    amount: row.amount,
    reason: say(...row.reason),
    ...causeOf(call, row, say),
  }));
}

/**
 * `Object.hasOwn` looks at the table's own keys only; with `in`, an inherited name such as
 * `toString` would pass as a type.
 */
const isWalletType = (type: string): type is WalletRow['type'] =>
  Object.hasOwn(WALLET_TYPE_NAMES, type);

export const walletTransactionRoutes: ApiRoute[] = [
  get<typeof getPassbookTransactions>('/leader/all-wallet-transactions').answer((call) => {
    // "12,15" becomes [12, 15]. Without the parameter `ids` stays undefined and no row is filtered
    // out.
    const ids = call.query.wt_ids?.split(',').map(Number);
    const rows = askedWalletRows(call).filter(({ id }) => !ids || ids.includes(id));
    // `count` is taken before paging, so it tells how many rows there are in all, not how many are
    // in this page.
    return { count: rows.length, data: askedPage(call, rows) };
  }),

  get<typeof getWalletTransactionSummary>('/leader/wallet-transaction-by-type').answer((call) => {
    const { type = '' } = call.query;
    const rows = askedWalletRows(call).filter((row) => row.type === type);
    // Must come before `summaryRowOf`, which looks the type up in the table of names. A known type
    // without rows is no error and gives an empty list.
    if (!isWalletType(type)) refuse(400, 'There is no such type of transaction.');
    return { summary: [summaryRowOf(call, type, rows)], data: askedPage(call, rows) };
  }),
];
