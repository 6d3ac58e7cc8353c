import type { LeaveBalance, VacationDetails } from '@/api/records/vacation';

/** The chosen days, each list in the order of its taps. */
export type Selection = { paid: string[]; unpaid: string[] };

export const NO_DAYS: Selection = { paid: [], unpaid: [] };

export const daysIn = ({ paid, unpaid }: Selection) => [...paid, ...unpaid];

export const onlyDay = (day: string, type: unknown): Selection =>
  type === 'PAID' ? { paid: [day], unpaid: [] } : { paid: [], unpaid: [day] };

/** What has passed since it was chosen can be neither taken nor tapped. */
export const notBefore = (today: string, { paid, unpaid }: Selection): Selection => ({
  paid: paid.filter((day) => day >= today),
  unpaid: unpaid.filter((day) => day >= today),
});

/** A missing balance sets no limit. */
const hasRoom = (days: string[], balance?: LeaveBalance | null) =>
  days.length < (balance?.value ?? Infinity);

/** Frees a chosen day, or chooses a free one, paid before unpaid. Nothing when no leave is left. */
export function toggled(selection: Selection, day: string, details: VacationDetails) {
  const { paid, unpaid } = selection;
  const others = (days: string[]) => days.filter((one) => one !== day);
  if (daysIn(selection).includes(day)) return { paid: others(paid), unpaid: others(unpaid) };
  if (hasRoom(paid, details.paid_leaves)) return { paid: [...paid, day], unpaid };
  if (hasRoom(unpaid, details.unpaid_leaves)) return { paid, unpaid: [...unpaid, day] };
  return undefined;
}
