import type { Id, OpenRecord } from '../reply';
import type { Amount } from './money';

export type WalletPeriod = { fromDate?: string; toDate?: string };

export type WalletFilter = OpenRecord & WalletPeriod & { key?: string; text?: string };

export type WalletMetaData = {
  terms?: string[];
  filters?: { availableFilters?: (WalletFilter & { label?: string })[]; default?: WalletFilter };
};

export type WalletFigure = { key?: string; label?: string; value?: Amount | null };

/** What the transactions of one type, the `key`, come to in a period. */
export type WalletSummaryRow = WalletFigure & { count?: number | string; data?: WalletFigure[] };

export type WalletSummary = {
  /** `balance` is what can be withdrawn now, whatever the period. */
  totals?: { balance?: Amount; total_sales?: Amount; total_commission?: Amount };
  /** The caption, with the period's name in double quotes. */
  appliedFilter?: string;
  summary?: WalletSummaryRow[];
};

/** One entry of the wallet. */
export type WalletTransaction = {
  id?: Id;
  /** "commission-credit", "withdrawal", or the name of another credit. */
  type?: string | null;
  typeHi?: string | null;
  /** "pending", "processing", "processed", "errored" or "cancelled". */
  status?: string | null;
  statusHi?: string | null;
  /** Worded by the service. */
  date?: string | null;
  amount?: Amount | null;
  reason?: string | null;
  customer_name?: string | null;
  order_id?: Id | null;
  is_delivered_by_pzo?: boolean | null;
  /** Of a commission: the sale, and then the commission. */
  data?: WalletFigure[] | null;
  withdrawal_mode?: string | null;
  upi_address?: string | null;
  account_number?: string | null;
  is_blacklisted?: boolean | null;
  failure_reason?: string | null;
  utr?: string | null;
};

/** `count` is that of the whole period. */
export type PassbookPage = { data?: WalletTransaction[]; count?: number | string };

/** The first entry of `summary` describes the type that was asked for. */
export type TransactionsOfType = { data?: WalletTransaction[]; summary?: WalletSummaryRow[] };

/** The head of the money page. */
export type WalletContent = {
  backgroundImg?: string | null;
  aspectRatio?: number | string | null;
  title?: string | null;
  subTitle?: string | null;
};

/** A bank account ("bank_account") or UPI address ("vpa") that money is paid out to. */
export type FundAccount = {
  id?: Id;
  account_type?: string;
  account_number?: string | null;
  ifsc_code?: string | null;
  upi_address?: string | null;
  user_name?: string | null;
  /** The service has found the details wrong. */
  is_blacklisted?: boolean;
  /** Goes back as a withdrawal's `mode`. */
  default_mode?: string;
};

/** Whose money a withdrawal takes: the wallet's, or that of the children's savings plan. */
export type WithdrawalMode = 'default' | 'pcfp';

export type PcfpSummary = { total_fund_balance?: Amount };
