/*
 * Answers the leader's wallet overview: the banner, the terms with the choice of periods, and the
 * sums for a period. The summary reads `fromDate` and `toDate` from the query, narrows the
 * leader's rows to those days and builds its totals and its row for each type from that one list.
 * `askedWalletRows`, `summaryRowOf` and `WALLET_TYPE_NAMES` also serve the transaction lists, so a
 * change to them shows in both places.
 */
import type {
  WalletContent,
  WalletMetaData,
  WalletSummary,
  WalletSummaryRow,
} from '../../src/api/records/wallet';
import type { getAllWalletMetaData, getWalletSummary, savloCms } from '../../src/api/wallet';
import { pictureAddress } from '../media/addresses';
import { type Day, dayFromToday, dayOf } from '../neighbourhood/days';
import { type Say, sayTo, type Words } from '../neighbourhood/language';
import { sayIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get } from '../operation';
import { type Call, refuse } from '../router';
import { ordersOf, walletOf, withdrawableOf } from '../trade/books';
import { sumOf } from '../trade/money';
import { payableOf } from '../trade/orders';
import { LEAST_WITHDRAWAL } from '../trade/steps/withdrawals';
import { balanceOf, type WalletRow } from '../trade/wallet';

/** Each ends today. The leader moves the days of the last one. */
const PERIODS: { key: string; days: number; name: Words }[] = [
  { key: 'today', days: 1, name: ['आज', 'Today'] },
  { key: 'last_7_days', days: 7, name: ['पिछले 7 दिन', 'Last 7 days'] },
  { key: 'last_30_days', days: 30, name: ['पिछले 30 दिन', 'Last 30 days'] },
  { key: 'last_90_days', days: 90, name: ['पिछले 90 दिन', 'Last 90 days'] },
  { key: 'custom', days: 30, name: ['अपनी तारीख़ें चुनें', 'Choose dates'] },
];
const DEFAULT_PERIOD = 'last_30_days';

/**
 * Its keys are also the list of known types: the summary draws its rows in this order, and the
 * transaction route checks a requested type against it.
 */
export const WALLET_TYPE_NAMES: Record<WalletRow['type'], Words> = {
  'commission-credit': ['ऑर्डर कमीशन', 'Order commission'],
  'bonus-commission-credit': ['बोनस', 'Bonus'],
  'referral-commission-credit': ['रेफ़रल कमीशन', 'Referral commission'],
  'contest-reward-credit': ['प्रतियोगिता के इनाम', 'Contest rewards'],
  'refund-credit': ['ग्राहकों के रिफ़ंड', 'Refunds for customers'],
  withdrawal: ['निकाले गए पैसे', 'Withdrawals'],
};

const TERMS: Words[] = [
  [
    'कमीशन ऑर्डर की डिलीवरी के बाद वॉलेट में आता है।',
    'A commission reaches the wallet once its order is delivered.',
  ],
  [
    `एक बार में कम से कम ₹${LEAST_WITHDRAWAL} निकाल सकते हैं।`,
    `You can withdraw ₹${LEAST_WITHDRAWAL} or more at a time.`,
  ],
  [
    'जो पैसा बैंक तक नहीं पहुँचता, वह वॉलेट में लौट आता है।',
    'Money that does not reach the bank returns to the wallet.',
  ],
];

/**
 * Both ends belong to the period, hence `1 - days`: 7 days run from day -6 to day 0, and `today`
 * starts and ends on day 0.
 */
const filtersIn = (say: Say) =>
  PERIODS.map(({ key, days, name }) => ({
    key,
    label: say(...name),
    fromDate: dayFromToday(1 - days),
    toDate: dayFromToday(0),
  }));

function metaData(call: Call): WalletMetaData {
  const say = sayIn(call);
  // Built once, so that the default is one of the very entries offered, with the same label and
  // dates.
  const availableFilters = filtersIn(say);
  return {
    terms: TERMS.map((term) => say(...term)),
    filters: {
      availableFilters,
      default: availableFilters.find(({ key }) => key === DEFAULT_PERIOD),
    },
  };
}

function askedDay(text = ''): Day {
  // A missing date arrives here as an empty text, which does not parse, so both dates are
  // required.
  if (Number.isNaN(Date.parse(text))) refuse(400, 'fromDate and toDate must be dates.');
  // A plain day such as 2024-03-05 is kept as written. Anything longer, such as a full timestamp,
  // goes through `dayOf`, so it is turned into a day the same way as the rows' own times.
  return /^\d{4}-\d\d-\d\d$/.test(text) ? text : dayOf(text);
}

const askedPeriod = ({ query }: Call) =>
  [askedDay(query.fromDate), askedDay(query.toDate)] as const;

/** The leader's rows from `fromDate` to `toDate`, both days included, the newest first. */
export function askedWalletRows(call: Call) {
  const rows = walletOf(call.ledger, signedInLeader(call).phone);
  const [from, to] = askedPeriod(call);
  // Days are compared as text, which works because they are written year first with padded months
  // and days. A `fromDate` after `toDate` gives an empty list, not an error.
  return rows.filter(({ at }) => dayOf(at) >= from && dayOf(at) <= to);
}

/** Of the orders whose commission these rows have paid. */
function salesBehind(call: Call, rows: WalletRow[]) {
  // Rows of other types, and commissions not yet `processed`, yield an empty list that `flatMap`
  // drops. The set makes an order count once even if several rows name it.
  const paid = new Set(
    rows.flatMap((row) =>
      row.type === 'commission-credit' && row.status === 'processed' ? row.orderId : [],
    ),
  );
  // The sum is over what the orders came to, not over the commission. The orders are picked by id
  // alone, so one placed before the period counts if its commission row falls inside it.
  const sold = ordersOf(call.ledger, signedInLeader(call).phone).filter(({ id }) => paid.has(id));
  return sumOf(sold, payableOf);
}

/** `count` takes in every row of the type; `value` only those that moved the balance. */
export function summaryRowOf(
  call: Call,
  key: WalletRow['type'],
  all: WalletRow[],
): WalletSummaryRow {
  const say = sayIn(call);
  const rows = all.filter(({ type }) => type === key);
  // The sign is dropped, since the label already tells the direction: rows that take 500 out of
  // the balance show as 500.
  const value = Math.abs(balanceOf(rows));
  const row = { key, label: say(...WALLET_TYPE_NAMES[key]), value, count: rows.length };
  // Only the order commission has a breakdown; the other types end here without `data`.
  if (key !== 'commission-credit') return row;

  const sales = { key: 'sales', label: say('बिक्री', 'Sales'), value: salesBehind(call, rows) };
  return { ...row, data: [sales, { key: 'commission', label: say('कमीशन', 'Commission'), value }] };
}

function captionOf(call: Call, say: Say) {
  const [from, to] = askedPeriod(call);
  // The name is found by the dates, as the app does not send the key of the period. `custom`
  // starts with the same 30 days as `last_30_days`, and `find` takes the earlier entry, so those
  // dates are captioned as the last 30 days.
  const named = filtersIn(say).find(({ fromDate, toDate }) => fromDate === from && toDate === to);
  // Turns 2024-03-05 into 05/03/2024, for dates that match no named period.
  const written = (day: Day) => day.split('-').reverse().join('/');
  const name = named?.label ?? `${written(from)} - ${written(to)}`;
  return `"${name}" ${say('का हिसाब', 'summary')}`;
}

function summary(call: Call): WalletSummary {
  const { phone, record } = signedInLeader(call);
  // The sales, the commission and the rows by type all follow the asked period. `balance` does
  // not: it is what the leader can withdraw now, whichever dates she looks at.
  const rows = askedWalletRows(call);
  // Each type gets its row even when the period has none of it, with a count of 0.
  const types = Object.keys(WALLET_TYPE_NAMES) as WalletRow['type'][];
  return {
    totals: {
      balance: withdrawableOf(call.ledger, phone),
      total_sales: salesBehind(call, rows),
      total_commission: balanceOf(rows.filter(({ type }) => type === 'commission-credit')),
    },
    appliedFilter: captionOf(call, sayTo(record)),
    summary: types.map((type) => summaryRowOf(call, type, rows)),
  };
}

function content(call: Call): WalletContent {
  const say = sayIn(call);
  // One size feeds both the picture and the ratio, 720 / 480 = 1.5, so the space the app is told
  // of fits the picture.
  const size = { width: 720, height: 480 };
  return {
    backgroundImg: pictureAddress(call.origin, { ...size, motif: 'wallet', colours: 'blush' }),
    aspectRatio: size.width / size.height,
    title: say('आपकी कमाई', 'Your earnings'),
    subTitle: say('जब चाहें, बैंक या UPI में निकालें', 'Withdraw to your bank or UPI at any time'),
  };
}

export const walletSummaryRoutes: ApiRoute[] = [
  get<typeof savloCms>('/leader/wallet/cms').answer(content),
  get<typeof getAllWalletMetaData>('/leader/wallet-metadata').answer(metaData),
  get<typeof getWalletSummary>('/leader/wallet-summary').answer(summary),
];
