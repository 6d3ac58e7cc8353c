import type { Contact } from '@/api/records/contact';
import { recordsIn } from '@/api/reply';
import { t } from '@/i18n';
import { CUSTOMERS_CONTACTS } from '@/platform/storage';
import { getJsonData, saveJsonData } from '@/platform/storage/json';

/** The leader's customers, and those in the phone book who aren't yet. */
export type CustomerList = { customers: readonly Contact[]; contacts: readonly Contact[] };

type StoredSection = { title?: string; data?: Contact[] } | null;

export const SECTION_TITLES = {
  customers: 'screens/Customer/Customer/yourCustomer',
  contacts: 'screens/Customer/Customer/yourContacts',
} as const;

/** Nothing also for a list that can't be read. */
export async function readStoredList(): Promise<CustomerList | undefined> {
  const stored = await getJsonData(CUSTOMERS_CONTACTS);
  const [customers, contacts]: StoredSection[] = Array.isArray(stored) ? stored : [];
  if (!Array.isArray(customers?.data) || !Array.isArray(contacts?.data)) return undefined;
  return { customers: recordsIn(customers.data), contacts: recordsIn(contacts.data) };
}

export const storeList = (list: CustomerList | undefined) =>
  saveJsonData(
    CUSTOMERS_CONTACTS,
    list && [
      { title: t(SECTION_TITLES.customers), data: list.customers },
      { title: t(SECTION_TITLES.contacts), data: list.contacts },
    ],
  );

export const isSamePerson = (one: Contact, other: Contact | undefined) =>
  String(one.user_id) === String(other?.user_id);

/** With the customer at the end of their section, once, and without the contact they were made of. */
export function withCustomer(list: CustomerList, customer: Contact, madeOf?: Contact) {
  const others = list.customers.filter((one) => !isSamePerson(one, customer));
  return {
    customers: [...others, { ...customer, saved: true }],
    contacts: list.contacts.filter((contact) => contact !== madeOf),
  };
}

/**
 * As it is stored. On view, a contact who was made a customer keeps their place until the list is next
 * opened: a second press must not meet the neighbour.
 */
export const withSavedMoved = (list: CustomerList) =>
  list.contacts
    .filter(({ saved }) => saved)
    .reduce((now, customer) => withCustomer(now, customer, customer), list);

export function searchList({ customers, contacts }: CustomerList, text: string): CustomerList {
  const wanted = text.toUpperCase();
  const matches = ({ user_name }: Contact) =>
    String(user_name ?? '')
      .toUpperCase()
      .includes(wanted);
  return { customers: customers.filter(matches), contacts: contacts.filter(matches) };
}
