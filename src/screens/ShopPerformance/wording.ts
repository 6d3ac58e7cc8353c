import { type Amount, groupedRupees } from '@/api/records/money';
import { monthsArray } from '@/i18n/dates';

/** "2024-03-01" reads "March, 2024", or with three letters "Mar, 2024", in either language. */
export function monthLabelOf(month: string, letters?: number) {
  const name = monthsArray[Number(month.slice(5, 7)) - 1] ?? '';
  return `${name.slice(0, letters)}, ${month.slice(0, 4)}`;
}

/** "₹1,000.0", and a plain "₹0". */
export function popupAmount(amount: Amount | undefined) {
  if (!Number(amount)) return '₹0';
  const [whole, tenth] = Number(amount).toFixed(1).split('.');
  return `₹${groupedRupees(whole)}.${tenth}`;
}

/** "₹1234.5", and "₹0" for whatever is not above it. */
export const rowAmount = (amount: Amount | undefined) =>
  `₹${Number(amount) > 0 ? Number(amount).toFixed(1) : 0}`;
