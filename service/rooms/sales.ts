import type { CommissionTotal, MonthwiseSales } from '../../src/api/shop';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, refuse, type Call, type Route } from '../router';
import { monthFigures, monthOf } from '../trade/months';

const monthLabel = new Intl.DateTimeFormat('en', { month: 'long', year: 'numeric' });

/** "May, 2024" */
const labelOf = (day: Date) => monthLabel.format(day).replace(' ', ', ');

function monthLabelled(label = '') {
  const year = Number(label.slice(-4)) || 0;
  const months = Array.from({ length: 12 }, (_, month) => new Date(year, month));
  return (
    months.find((month) => labelOf(month) === label) ??
    refuse(400, 'aggDate must be a month such as "May, 2024".')
  );
}

const credit = (type: string, status: string, total_commission: number): CommissionTotal => ({
  type,
  status,
  total_commission,
});

function monthTotals(call: Call) {
  const { phone } = signedInLeader(call);
  const figures = monthFigures(call.ledger, phone, monthOf(monthLabelled(call.query.aggDate)));
  const { deliveredSales, pendingSales, totalSales } = figures;
  return {
    salesDetails: { deliveredSales, pendingSales, totalSales },
    commissionsDetails: [
      credit('commission-credit', 'processed', figures.earnedCommission),
      credit('commission-credit', 'processing', figures.pendingCommission),
      credit('bonus-commission-credit', 'processed', figures.bonus),
    ],
  };
}

function thisMonthsSales(call: Call) {
  const today = new Date();
  const figures = monthFigures(call.ledger, signedInLeader(call).phone, monthOf(today));
  const sales = {
    delivered_sales: figures.deliveredSales,
    processing_sales: figures.pendingSales,
    rto_sales: figures.refusedSales,
    returned_sales: figures.returnedSales,
  } satisfies MonthwiseSales;
  return { ...sales, formattedData: { [labelOf(today)]: sales } };
}

export const salesRoutes: Route[] = [
  get('/us/sales-report/get-total-sales', monthTotals),
  get('/leader/v2/monthwise-sales-commission', thisMonthsSales),
];
