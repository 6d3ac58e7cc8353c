/*
 * Flattens people into one entry for each number, leaving out missing ones. Keys count places, so
 * equal numbers stay apart.
 */
import type { PhoneContact } from './types';

type Person = { name?: string | null; numbers: (string | undefined)[] };

export function entriesOf(people: Person[]): PhoneContact[] {
  return people
    .flatMap(({ name, numbers }) =>
      numbers.flatMap((number) => (number ? [{ name: name ?? '', number }] : [])),
    )
    .map((entry, place) => ({ key: `contact-${place}`, ...entry }));
}
