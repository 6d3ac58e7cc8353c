/*
 * Carries out what a press on a row of the customer screen asks for. An existing customer is
 * chosen for the order, after the product named in the route params has gone into their cart; a
 * phone contact is first made a customer. Both paths pass through onPress, which ignores presses
 * once the screen has lost focus and hands the work to one shared runner, whose busy state goes
 * out as isWaiting.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import type { Contact } from '@/api/records/contact';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useChooseCustomer } from '@/components/customers/useChooseCustomer';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { addProduct, createCustomer } from './customerWrites';

const { CX_SELECTED, NEW_CX_ADDED, PLACE_ORDER_CLICKED, PRODUCT_ADDED } = ORDER_FLOW_EVENTS;

const reportPress = () => trackEvent(PLACE_ORDER_CLICKED, { screen: 'CxSelect' });

const reportChoice = ({ user_id, user_name }: Contact, source: 'My_Cx' | 'Contacts') =>
  trackEvent(CX_SELECTED, { cx_id: user_id, cx_name: user_name, source });

/** What the button of each kind of row does. */
export function useChoice(noteCustomer: (contact: Contact, customer: Contact) => Promise<void>) {
  const params = useRouteParams<'Customer'>();
  const { goBack, isFocused } = useAppNavigation();
  const chooseCustomer = useChooseCustomer();
  const { run, isBusy } = useOneAtATime();

  async function orderFor(customer: Contact) {
    reportChoice(customer, 'My_Cx');
    const added = params.sku_id ? await addProduct(customer.user_id, params.sku_id) : undefined;
    // A cart that came back with an error is not reported as a product added, yet the customer is
    // still chosen with it below.
    if (added?.cart && !added.cart.error) trackEvent(PRODUCT_ADDED, { ...params });
    // A session that ended meanwhile has closed the screen.
    if (!isFocused()) return;
    chooseCustomer(customer, added?.cart);
    goBack();
  }

  async function makeCustomerOf(contact: Contact) {
    const customer = await createCustomer(contact.user_name, contact.user_phone);
    if (!customer) return;
    reportChoice(customer, 'Contacts');
    trackEvent(NEW_CX_ADDED, { source: 'Contacts' });
    await noteCustomer(contact, customer);
    // The note has to be awaited before leaving, because the noteCustomer of useCustomerList no
    // longer stores after its screen has unmounted.
    if (params.fromCustomer) goBack();
    else if (isFocused()) chooseCustomer(customer);
  }

  // The rows can still be pressed while the screen slides away.
  const onPress = (step: (person: Contact) => Promise<void>) => (person: Contact) =>
    isFocused() &&
    run(() => {
      // The step runs up to its first await before the press is reported, so for an existing
      // customer CX_SELECTED goes out ahead of PLACE_ORDER_CLICKED.
      const ending = step(person);
      reportPress();
      return ending;
    });

  return {
    isWaiting: isBusy,
    pressSelf: reportPress,
    pressCustomer: onPress(orderFor),
    pressContact: onPress(makeCustomerOf),
  };
}
