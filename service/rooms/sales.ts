import { salesOf, totalOf, type Sale } from '../neighbourhood/sales';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, refuse, type Call, type Route } from '../router';

const BONUS = { rupees: 150, forEvery: 10_000 };

const monthLabel = new Intl.DateTimeFormat('en', { month: 'long', year: 'numeric' });

/** "May, 2024" */
const monthOf = (day: Date) => monthLabel.format(day).replace(' ', ', ');

function salesIn(call: Call, month: string) {
  const sales = salesOf(call.ledger, signedInLeader(call).phone).filter(
    ({ at }) => monthOf(new Date(at)) === month,
  );
  const inState = (wanted: Sale['state']) => sales.filter(({ state }) => state === wanted);
  return {
    delivered: inState('delivered'),
    processing: inState('processing'),
    returned: inState('returned'),
  };
}

function monthTotals(call: Call) {
  const month = call.query.aggDate ?? '';
  const { delivered, processing } = salesIn(call, month);
  if (!/^[A-Z][a-z]+, \d{4}$/.test(month))
    refuse(400, 'aggDate must be a month such as "May, 2024".');
  const deliveredSales = totalOf(delivered, 'amount');
  const credit = (type: string, status: string, total_commission: number) => ({
    type,
    status,
    total_commission,
  });

  return {
    salesDetails: {
      deliveredSales,
      pendingSales: totalOf(processing, 'amount'),
      totalSales: totalOf([...delivered, ...processing], 'amount'),
    },
    commissionsDetails: [
      credit('commission-credit', 'processed', totalOf(delivered, 'commission')),
      credit('commission-credit', 'processing', totalOf(processing, 'commission')),
      credit(
        'bonus-commission-credit',
        'processed',
        Math.floor(deliveredSales / BONUS.forEvery) * BONUS.rupees,
      ),
    ],
  };
}

function thisMonthsSales(call: Call) {
  const month = monthOf(new Date());
  const { delivered, processing, returned } = salesIn(call, month);
  const figures = {
    delivered_sales: totalOf(delivered, 'amount'),
    processing_sales: totalOf(processing, 'amount'),
    returned_sales: totalOf(returned, 'amount'),
  };
  return { ...figures, formattedData: { [month]: figures } };
}

export const salesRoutes: Route[] = [
  get('/us/sales-report/get-total-sales', monthTotals),
  get('/leader/v2/monthwise-sales-commission', thisMonthsSales),
];
