import type { Contact } from '@/api/records/contact';
import type { CustomerList } from '@/components/customers/customerList';

type Section = keyof CustomerList;

export type ListRow = { key: string } & (
  | { kind: 'self' }
  | { kind: 'header'; section: Section }
  | { kind: 'person'; section: Section; person: Contact }
  /** Stands for the customers while there are none yet, or they couldn't be loaded. */
  | { kind: 'awaited' }
);

type View = { isAdding: boolean; isSearching: boolean; lacksCustomers: boolean };

export function listRows(list: CustomerList, view: View): ListRow[] {
  // Two contacts can share a number, and with it their id.
  const rowsOf = (section: Section): ListRow[] => [
    { key: section, kind: 'header', section },
    ...list[section].map((person, place) => ({
      key: `${section}-${place}`,
      kind: 'person' as const,
      section,
      person,
    })),
  ];
  if (view.isAdding) return rowsOf('contacts');

  const self: ListRow[] = view.isSearching ? [] : [{ key: 'self', kind: 'self' }];
  const awaited: ListRow[] = view.lacksCustomers ? [{ key: 'awaited', kind: 'awaited' }] : [];
  return [...self, ...rowsOf('customers'), ...awaited, ...rowsOf('contacts')];
}
