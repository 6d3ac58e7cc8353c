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
