import type { CartReply } from '@/api/records/cart';
import type { Contact } from '@/api/records/contact';
import { useDispatch } from '@/store/hooks';
import { resetCart, viewCartLiteRequest, viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';

/** Gives the step that chooses whom the leader orders for. Their cart is loaded unless it is given. */
export function useChooseCustomer() {
  const dispatch = useDispatch();

  return function chooseCustomer(customer: Contact, cart?: CartReply) {
    // Until their own cart has come, the former customer's must not pass for it.
    dispatch(cart ? viewCartLiteSuccess(cart, customer.user_id) : resetCart());
    if (!cart) dispatch(viewCartLiteRequest(customer));
    dispatch(setSelectedContact(customer));
  };
}
