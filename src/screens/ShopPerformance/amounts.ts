import { type Amount, groupedRupees } from '@/api/records/money';

/** "₹1,000.0", and a plain "₹0". */
export function popupAmount(amount: Amount | undefined) {
  if (!Number(amount)) return '₹0';
  const [whole, tenth] = Number(amount).toFixed(1).split('.');
  return `₹${groupedRupees(whole)}.${tenth}`;
}

/** "₹1234.5", and "₹0" for whatever is not above it. */
export const rowAmount = (amount: Amount | undefined) =>
  `₹${Number(amount) > 0 ? Number(amount).toFixed(1) : 0}`;
