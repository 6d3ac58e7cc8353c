import { useState } from 'react';

import type { WalletFigure, WalletTransaction } from '@/api/records/wallet';
import { usePaging } from '@/behaviour/usePaging';
import { useWalletFigures } from '@/components/payout/useWalletFigures';
import { useAppSelector } from '@/store/hooks';
import { selectPeriodSummary } from '@/store/slices/wallet';

import { usePeriod } from '../period';

type Query = { from: string; to: string; offset: number };

type Page = {
  transactions: WalletTransaction[];
  /** Of the whole period. Without it there is no next page. */
  count?: number | string;
  totals?: WalletFigure[];
};

type Row = { transaction: WalletTransaction } & Pick<Page, 'count'>;

export type TransactionPages = ReturnType<typeof useTransactionPages>;

/** The applied period's transactions. Another period begins with a list of its own. */
export function useTransactionPages(ask: (query: Query) => Promise<Page>, subject: unknown) {
  const period = usePeriod();
  const figures = useWalletFigures(useAppSelector(selectPeriodSummary));
  const question = JSON.stringify([subject, period]);
  // By question, since a late reply to an earlier one comes here, too.
  const [totals, setTotals] = useState<Record<string, WalletFigure[]>>({});

  async function askPage(offset: number) {
    // After a link there is no period yet: the wallet's figures bring it.
    if (!period.from) return [];
    const page = await ask({ ...period, offset });
    if (offset === 0) setTotals((held) => ({ ...held, [question]: page.totals ?? [] }));
    return page.transactions.map((transaction) => ({ transaction, count: page.count }));
  }

  const pages = usePaging<Row>({
    about: [question],
    follows: ['wallet'],
    askPage,
    keyOf: ({ transaction }) => transaction.id ?? transaction,
    isLast: (page, rows) => page.length === 0 || rows.length >= (Number(rows[0]?.count) || 0),
  });

  return {
    paging: period.from ? pages : { rows: [], ...figures },
    figures,
    totals: totals[question] ?? [],
  };
}
