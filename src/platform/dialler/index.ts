import { links } from '../links';

/** Opens the dialler at the number as it is given. Opens nothing without one, and never fails. */
export function dial(number: string | number | null | undefined): void {
  const dialled = String(number ?? '').trim();
  if (dialled) links.openURL(`tel:${dialled}`).catch(() => {});
}
