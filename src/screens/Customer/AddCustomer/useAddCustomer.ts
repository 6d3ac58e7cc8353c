/*
 * Creates a customer from a typed name and number, adds the product the route may carry, and then
 * moves on to another screen. The whole sequence goes through `run`, whose busy flag the form
 * shows.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import type { Contact } from '@/api/records/contact';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { readStoredList, storeList, withCustomer } from '@/components/customers/customerList';
import { useChooseCustomer } from '@/components/customers/useChooseCustomer';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { addProduct, createCustomer } from '../customerWrites';

export function useAddCustomer() {
  const { fromCustomer, sku_id } = useRouteParams<'AddCustomer'>();
  const { navigate, isFocused } = useAppNavigation();
  const chooseCustomer = useChooseCustomer();
  const { run, isBusy } = useOneAtATime();
  // Set once the service has accepted the customer, before the product is added. If that add
  // fails, a second press with the same name and number goes straight to the product instead of
  // creating the customer again.
  const lastCreated = useRef<Contact>(undefined);

  async function create(user_name: string, user_phone: string) {
    const created = await createCustomer(user_name, user_phone);
    if (!created) return undefined;
    const customer = { user_id: created.user_id, user_name, user_phone };
    lastCreated.current = customer;
    const stored = await readStoredList();
    await storeList(stored && withCustomer(stored, customer));
    trackEvent(ORDER_FLOW_EVENTS.NEW_CX_ADDED, { source: 'Manually' });
    return customer;
  }

  async function add(name: string, mobile: string) {
    Keyboard.dismiss();
    const earlier = lastCreated.current;
    const isRepeat = earlier?.user_name === name && earlier.user_phone === mobile;
    const customer = isRepeat ? earlier : await create(name, mobile);
    if (!customer) return;

    // Without a product, `{}` stands for success with no cart, so only a failed add, which gives
    // undefined, stops below.
    const added = sku_id ? await addProduct(customer.user_id, sku_id) : {};
    // The leader may have left the form while the requests ran, and must not be pulled to another
    // screen then.
    if (!added || !isFocused()) return;
    if (!fromCustomer) chooseCustomer(customer, added.cart);
    navigate(fromCustomer ? 'Customers' : 'Home');
  }

  return {
    isWaiting: isBusy,
    addCustomer: (name: string, mobile: string) => void run(() => add(name, mobile)),
  };
}
