import { type Amount, rupees } from '@/api/records/money';

/** An amount that the service left out is not 0: only the sign shows. */
export const shownAmount = (amount: Amount | null | undefined) =>
  amount == null ? '₹' : rupees(amount);
