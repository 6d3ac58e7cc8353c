/*
 * Keeps the deliveries, pickups and refunds that leaders have to do at customers' doors. An errand
 * names only its customer, so errandsOf finds a leader's errands by way of customersOf, and those
 * of a deleted customer drop out.
 */
import { defineBook, type Ledger } from '../ledger';
import { customersOf } from './customers';
import { daysAgo, HOUR_MS } from './days';

/** Something a leader does at a customer's door, and marks in the app when it is done. */
export type Errand = {
  kind: 'delivery' | 'pickup' | 'refund';
  customerId: number;
  orderId: number;
  amount: number;
  paymentMode: 'COD' | 'PREPAID';
  dueAt: string;
  doneAt?: string;
  /** Of a pickup or a refund. */
  returned?: { requestId: number; name: string; quantity: number };
};

const errands = defineBook<Errand[]>('errands', () => {
  // Shared fields are spread first, so that a row can replace them: order 480112 is due a day ago
  // instead of twelve hours ahead, and 480131 is PREPAID.
  const dueToday = { paymentMode: 'COD', dueAt: daysAgo(-0.5) } as const;
  const delivery = { ...dueToday, kind: 'delivery' } as const;
  return [
    { ...delivery, customerId: 70002, orderId: 480_112, amount: 342, dueAt: daysAgo(1) },
    { ...delivery, customerId: 70001, orderId: 480_127, amount: 618.5 },
    { ...delivery, customerId: 70005, orderId: 480_131, amount: 249, paymentMode: 'PREPAID' },
    { ...delivery, customerId: 70007, orderId: 480_135, amount: 455, doneAt: daysAgo(0.05) },
    {
      ...dueToday,
      kind: 'pickup',
      customerId: 70001,
      orderId: 480_064,
      amount: 165,
      returned: { requestId: 3108, name: 'सरसों का तेल 1 लीटर', quantity: 1 },
    },
    {
      ...dueToday,
      kind: 'refund',
      customerId: 70004,
      orderId: 480_021,
      amount: 96,
      returned: { requestId: 3094, name: 'चीनी 1 किलो', quantity: 2 },
    },
  ];
});

export function errandsOf(ledger: Ledger, leaderPhone: string) {
  const ids = customersOf(ledger, leaderPhone).map(({ id }) => id);
  return ledger.open(errands).filter(({ customerId }) => ids.includes(customerId));
}

/**
 * Counts full hours only. An errand due 90 minutes ago is 1 hour late, and one that is done or not
 * yet due gives 0.
 */
export const hoursLate = ({ dueAt, doneAt }: Errand) =>
  doneAt ? 0 : Math.max(0, Math.floor((Date.now() - Date.parse(dueAt)) / HOUR_MS));
