import { addMonths } from 'date-fns';

import type { MonthOverview } from '../../src/api/records/shop';
import type {
  CommissionTotal,
  getCommission,
  getLastMonthsOverview,
  getSales,
  MonthReport,
  MonthwiseSales,
  storeLeader,
} from '../../src/api/shop';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get } from '../operation';
import { type Call, refuse } from '../router';
import { salesByCustomer, salesByItem, salesByProductType } from '../shop/report';
import { ordersOf } from '../trade/books';
import { monthFigures, monthOf } from '../trade/months';
import { isSold } from '../trade/orders';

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

function monthTotals(call: Call, day: Date) {
  const { phone } = signedInLeader(call);
  const figures = monthFigures(call.ledger, phone, monthOf(day));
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

function askedMonth({ query: { aggDate = '' } }: Call) {
  if (!/^\d{4}-(0[1-9]|1[0-2])-01$/.test(aggDate)) {
    refuse(400, 'aggDate must be the first day of a month, such as "2024-05-01".');
  }
  return new Date(`${aggDate}T12:00`);
}

function monthReport(call: Call): MonthReport {
  const { phone, record } = signedInLeader(call);
  const day = askedMonth(call);
  const { salesDetails, commissionsDetails } = monthTotals(call, day);
  const allSold = ordersOf(call.ledger, phone).filter(isSold);
  const sold = allSold.filter(({ placedAt }) => monthOf(placedAt) === monthOf(day));
  const earlier = allSold.filter(({ placedAt }) => monthOf(placedAt) < monthOf(day));
  return {
    customerDetails: salesByCustomer(sold, new Set(earlier.map(({ buyer }) => buyer.id))),
    productDetails: salesByProductType(sold, sayTo(record)),
    skuDetails: salesByItem(sold, sayTo(record)),
    salesOverview: salesDetails,
    commissionsOverview: commissionsDetails,
  };
}

function lastSixMonths(call: Call): MonthOverview[] {
  const { phone } = signedInLeader(call);
  return [-5, -4, -3, -2, -1, 0].map((back) => {
    const month = monthOf(addMonths(askedMonth(call), back));
    return { month: `${month}-01`, totalSales: monthFigures(call.ledger, phone, month).totalSales };
  });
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

export const salesRoutes: ApiRoute[] = [
  get<typeof getCommission>('/us/sales-report/get-total-sales').answer((call) =>
    monthTotals(call, monthLabelled(call.query.aggDate)),
  ),
  get<typeof getSales>('/us/sales-report/get-overall-report').answer(monthReport),
  get<typeof getLastMonthsOverview>('/us/sales-report/get-last-6-months-overview').answer(
    lastSixMonths,
  ),
  get<typeof storeLeader>('/leader/v2/monthwise-sales-commission').answer(thisMonthsSales),
];
