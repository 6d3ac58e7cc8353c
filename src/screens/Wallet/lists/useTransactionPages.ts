import { useState } from 'react';

import type { WalletFigure, WalletTransaction } from '@/api/records/wallet';
import { useLoad } from '@/behaviour/useLoad';
import { type Paging, usePaging } from '@/behaviour/usePaging';

import { currentPeriod, type DateRange, daysOf } from '../period';

type Page = {
  rows: WalletTransaction[];
  /** Of the whole period. Without it there is no next page. */
  count?: number | string;
  totals?: WalletFigure[];
};

export type TransactionPages = ReturnType<typeof useTransactionPages>;

/** A period's transactions. Until the next Apply, every page takes the dates of the first. */
export function useTransactionPages(
  ask: (query: DateRange & { offset: number }) => Promise<Page>,
  subject: unknown,
) {
  const [applied, setApplied] = useState<{ turn: number; range?: DateRange }>({ turn: 0 });

  const load = useLoad(async () => {
    const range = applied.range ?? (await currentPeriod());
    return { data: { turn: applied.turn, range, ...(await ask({ ...range, offset: 0 })) } };
  }, [subject]);
  const first = load.data;

  const pages = usePaging({
    about: [subject, first?.turn],
    first: first?.rows ?? [],
    askPage: async (offset) => (await ask({ ...first?.range, offset })).rows,
    isLast: (page, rows) => page.length === 0 || rows.length >= (Number(first?.count) || 0),
  });

  const isPending = load.isLoading || load.isRefreshing;
  const paging: Paging<WalletTransaction> = {
    ...pages,
    isLoading: isPending && pages.rows.length === 0,
    hasFailed: !isPending && first?.turn !== applied.turn,
    reload: load.refresh,
  };

  function apply(range: DateRange) {
    setApplied(({ turn }) => ({ turn: turn + 1, range: daysOf(range) }));
    load.refresh();
  }

  return { paging, totals: first?.totals ?? [], shownTurn: first?.turn ?? 0, apply };
}
