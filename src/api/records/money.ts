/** Rupees: the service sends them now as a number, now as text. */
export type Amount = number | string;

/** What can't be read as an amount counts as 0. */
export function roundToPaise(amount: Amount | null | undefined): number {
  const paise = Math.abs(Number(amount)) * 100;
  if (!Number.isFinite(paise)) return 0;
  // In binary 1.005 × 100 falls just short of the half that it is.
  const rounded = Math.round(Number(paise.toPrecision(15))) / 100;
  return rounded && Math.sign(Number(amount)) * rounded;
}

/** The shortest form: 199, 99.5, 49.99. */
export const formatMoney = (amount: Amount | null | undefined) => String(roundToPaise(amount));

/** For figures that the service has rounded its own way. */
export const rupeesAsSent = (amount: Amount | null | undefined) => `₹${amount ?? 0}`;

export function rupees(amount: Amount | null | undefined) {
  const rounded = roundToPaise(amount);
  return `${rounded < 0 ? '-' : ''}₹${Math.abs(rounded)}`;
}

/** 199.00, 99.50. Empty for an amount that was left out. */
export const withTwoDecimals = (amount: Amount | null | undefined) =>
  amount == null ? '' : roundToPaise(amount).toFixed(2);

/** Cut off, not rounded. What can't be read as a number counts as 0. */
export const wholeOf = (value: unknown) => Math.trunc(Number(value)) || 0;

/** ₹199 for 199.9: a figure in which paise only disturb. */
export const wholeRupees = (amount: Amount | null | undefined) =>
  `₹${Math.trunc(roundToPaise(amount))}`;

/** Whole rupees in threes, not in lakhs: 1,000,000. */
export const groupedRupees = (amount: Amount | undefined) =>
  String(wholeOf(amount)).replace(/\B(?=(\d{3})+$)/g, ',');
