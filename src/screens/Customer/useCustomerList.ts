/*
 * Keeps the customers and phone contacts for the customer screen, on show and in a stored copy.
 * With a stored list, opening shows it and fetches only the customers; without one, it asks for
 * permission and builds both halves side by side. Changes go through show, which sets the held ref
 * at once and the state with it, so overlapping steps build on each other's result and not on an
 * older render. The steps that fetch or read tell by a boolean whether they changed the list, and
 * it is stored only if they did.
 */
import { useEffect, useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { getAllTeamLeaderUsers } from '@/api/customers';
import { bodyOf } from '@/api/outcome';
import type { Contact } from '@/api/records/contact';
import { recordsIn } from '@/api/reply';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import {
  type CustomerList,
  readStoredList,
  storeList,
  withSavedMoved,
} from '@/components/customers/customerList';
import { useAfterOpening } from '@/components/location/useAfterOpening';
import { contacts as phoneBook } from '@/platform/contacts';

import { askForContacts } from './askForContacts';
import { checkConatctPermission, removeDuplicates, transformContactsArray } from './phoneContacts';

/**
 * Leaving the screen within this time means that open neither shows the stored list nor fetches
 * anything.
 */
const READ_DELAY_MS = 400;

export type CustomersState = 'loading' | 'loaded' | 'failed';

/** The stored list at once, the customers anew on each visit, the contacts once and on request. */
export function useCustomerList() {
  const [list, setList] = useState<CustomerList>({ customers: [], contacts: [] });
  const [customersState, setCustomersState] = useState<CustomersState>('loading');
  const [mayReadContacts, setMayReadContacts] = useState(true);
  const [isUpdating, setUpdating] = useState(false);
  const updating = useOneAtATime();
  // Steps run side by side: each changes the list as it is when its answer arrives.
  const held = useRef(list);
  // Set to true again inside the effect, since React may run an effect anew after its cleanup and
  // the ref would otherwise stay false.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  function show(changed: CustomerList) {
    held.current = changed;
    setList(changed);
  }

  async function store() {
    if (isOpen.current) await storeList(withSavedMoved(held.current));
  }

  // A failed request and a reply that is not an array end alike: the state becomes 'failed', the
  // list stays as it was and false keeps the caller from storing.
  async function fetchCustomers() {
    setCustomersState('loading');
    const answered = await getAllTeamLeaderUsers()
      .then(bodyOf)
      .catch(() => undefined);
    setCustomersState(Array.isArray(answered) ? 'loaded' : 'failed');
    if (!Array.isArray(answered)) return false;

    const { contacts } = held.current;
    const madeHere = contacts.filter(({ saved }) => saved);
    // The order matters: the contacts are compared with the customers that this line yields.
    const customers = removeDuplicates(recordsIn(answered), madeHere);
    show({ customers, contacts: removeDuplicates(contacts, customers) });
    return true;
  }

  async function readContacts() {
    const found = await phoneBook.read().then(transformContactsArray, () => undefined);
    if (!found) return false;
    const { customers, contacts } = withSavedMoved(held.current);
    // Of several with one number, the first counts.
    const known = new Map([...contacts].reverse().map((one) => [String(one.user_id), one]));
    // The entry already held under the same user_id wins over the fresh reading. As the result is
    // built from what was found, contacts gone from the phone book drop out.
    const merged = found.map((one) => ({ ...(known.get(one.user_id) ?? one) }));
    show({ customers, contacts: removeDuplicates(merged, customers) });
    return true;
  }

  async function refreshCustomers() {
    if (await fetchCustomers()) await store();
  }

  // Takes a promise, not a function: the step is already running, which lets buildList start the
  // contacts beside it.
  async function whileUpdating(step: Promise<boolean>) {
    setUpdating(true);
    const hasChanged = await step;
    setUpdating(false);
    return hasChanged;
  }

  // Stored only when both have ended: a stored list keeps later visits from reading the contacts.
  async function buildList() {
    const changes = await Promise.all([whileUpdating(fetchCustomers()), readContacts()]);
    if (changes.includes(true)) await store();
  }

  async function refreshContacts() {
    if (await whileUpdating(readContacts())) await store();
  }

  // A refusal does not end the visit: the customers are still fetched, only the contacts are left
  // out.
  async function withPermission(goOn: () => Promise<void>) {
    const isGranted = await askForContacts();
    setMayReadContacts(isGranted);
    if (isOpen.current) await (isGranted ? goOn() : refreshCustomers());
  }

  async function open() {
    void checkConatctPermission().then(setMayReadContacts);
    await new Promise((resolve) => setTimeout(resolve, READ_DELAY_MS));
    const stored = await readStoredList();
    if (!isOpen.current) return;
    if (stored) show(stored);
    await (stored ? refreshCustomers() : withPermission(buildList));
  }

  useAfterOpening(() => void open());

  return {
    list,
    customersState,
    mayReadContacts,
    isUpdating,
    refreshCustomers,
    updateContacts: () =>
      updating.run(() => {
        trackEvent(ORDER_FLOW_EVENTS.CONTACT_SYNCED);
        return withPermission(refreshContacts);
      }),
    // Puts the new customer in the contact's place in the list. The match is by identity, so the
    // contact must be the very object held, not an equal copy.
    async noteCustomer(contact: Contact, customer: Contact) {
      const { customers, contacts } = held.current;
      const made = { ...customer, saved: true };
      show({ customers, contacts: contacts.map((one) => (one === contact ? made : one)) });
      await store();
    },
  };
}
