import { wholeOf, withTwoDecimals } from '@/api/records/money';
import { recordsIn } from '@/api/reply';
import type { CommissionTotal, MonthwiseSales, SalesTotals } from '@/api/shop';
import type { CommissionTotals } from '@/store/slices/shopPerformance';

export const salesRecordOf = (sales: SalesTotals): SalesTotals => ({
  deliveredSales: withTwoDecimals(wholeOf(sales.deliveredSales)),
  pendingSales: withTwoDecimals(wholeOf(sales.pendingSales)),
  totalSales: wholeOf(sales.totalSales),
});

/** An empty list says that nothing was earned. Without a list, that is unknown. */
export function commissionRecordOf(entries: unknown): CommissionTotals | undefined {
  if (!Array.isArray(entries)) return undefined;
  const totals = { totalCommission: 0, bonus: 0, processed: 0, processing: 0 };
  for (const { type, status, total_commission } of recordsIn<CommissionTotal>(entries)) {
    const amount = wholeOf(total_commission);
    if (type === 'bonus-commission-credit' && status === 'processed') totals.bonus += amount;
    if (type === 'commission-credit' && (status === 'processed' || status === 'processing')) {
      totals[status] = amount;
      totals.totalCommission += amount;
    }
  }
  return totals;
}

export const countKindsOfSales = (sales: MonthwiseSales) =>
  [sales.delivered_sales, sales.processing_sales, sales.rto_sales, sales.returned_sales].filter(
    (amount) => Number(amount),
  ).length;
