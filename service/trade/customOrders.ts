import { defineBook } from '../ledger';
import { daysAgo } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';

/** A shop supply that the leader buys for herself. Only a "PAID" one can be cancelled. */
export type CustomOrder = {
  /** From `newPaymentId`. */
  id: number;
  leaderPhone: string;
  skuId: string;
  quantity: number;
  /** Of one unit. */
  price: number;
  payment: 'cash' | 'online';
  placedAt: string;
  status: 'PAID' | 'DELIVERED' | 'CANCELLED';
};

export type PreparedCustomOrder = Omit<CustomOrder, 'payment' | 'placedAt' | 'status'>;

export const customOrders = defineBook<CustomOrder[]>('customOrders', () => {
  const bought = { leaderPhone: leaderPhones.approved, quantity: 1, payment: 'online' } as const;
  return [
    {
      ...bought,
      id: 470_001,
      skuId: '9001',
      price: 199,
      placedAt: daysAgo(150),
      status: 'DELIVERED',
    },
    { ...bought, id: 470_002, skuId: '9002', price: 249, placedAt: daysAgo(1), status: 'PAID' },
  ];
});
