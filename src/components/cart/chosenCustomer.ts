import type { Id } from '@/api/reply';
import { getAllCartItems } from '@/store/slices/cart';
import { selectSelectedContact } from '@/store/slices/customer';
import { store } from '@/store/store';

/** As text, and empty while nobody is chosen. For the moment at which a late reply comes. */
export const chosenCustomerId = () =>
  String(selectSelectedContact(store.getState())?.user_id ?? '');

/** The store holds one cart: it is not loaded for a customer from whom the leader has turned. */
export function reloadChosenCart(customerId: Id) {
  if (chosenCustomerId() === String(customerId)) store.dispatch(getAllCartItems(customerId));
}
