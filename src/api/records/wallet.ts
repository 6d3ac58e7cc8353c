import type { OpenRecord } from '../reply';

export type WalletPeriod = { fromDate?: string; toDate?: string };

export type WalletFilter = OpenRecord & WalletPeriod & { key?: string; text?: string };

export type WalletMetaData = {
  terms?: unknown[];
  filters?: { availableFilters?: (WalletFilter & { label?: string })[]; default?: WalletFilter };
};

export type WalletSummary = OpenRecord & {
  totals?: { balance?: number; total_sales?: number; total_commission?: number };
  summary?: OpenRecord[];
};

/** A bank account or UPI address that money is paid out to. */
export type FundAccount = OpenRecord;

export type PcfpSummary = OpenRecord & { total_fund_balance?: number };
