import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { REMOVE_PRODUCTS_FROM_CART } from '@/api/checkout';
import { failureBody } from '@/api/failure';
import { type CartPage, holdsLargeItem } from '@/api/records/cartPage';
import { payAtGateway } from '@/behaviour/payment/payAtGateway';
import type { Ending } from '@/behaviour/payment/purchase';
import { usePayment } from '@/behaviour/payment/usePayment';
import { showAlert } from '@/platform/alert';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectIsSuspended, showSuspensionModal } from '@/store/slices/auth';

import { cartOrder, cartPurchase, type OrderChoices } from './cartPurchase';
import { PlaceOrderTexts } from './hindi';

type Sheet = { name: 'outOfStock' } | { name: 'address'; removeUnavailable: boolean };

const FROM_CONFIRMATION = { screen_name: 'Detail Confirmation Pop' };

function hasSoldOut(ending: Ending) {
  const { error, removedItems } = (ending.kind === 'refused' && failureBody(ending.error)) || {};
  return error === REMOVE_PRODUCTS_FROM_CART && Array.isArray(removedItems) && !!removedItems[0];
}

/** The road from the order button, through the two sheets, to the payment. */
export function useCheckout(page: CartPage | undefined, choices: OrderChoices) {
  const dispatch = useDispatch();
  const { push } = useAppNavigation();
  const isSuspended = useAppSelector(selectIsSuspended);
  const payment = usePayment(cartPurchase, choices.customerId);
  const [sheet, setSheet] = useState<Sheet>();

  function follow(ending: Ending) {
    if (hasSoldOut(ending)) setSheet({ name: 'outOfStock' });
    else if (ending.kind === 'completed' || ending.kind === 'unconfirmed') setSheet(undefined);
  }

  /** On Android the gateway's page lies within the app's window, where an open sheet covers it. */
  const openGateway: typeof payAtGateway = (order, leaderId) =>
    payAtGateway(order, leaderId, () => setSheet(undefined));

  function placeOrder(removeUnavailable: boolean, isAddressConfirmed: boolean) {
    if (isSuspended) {
      setSheet(undefined);
      dispatch(showSuspensionModal(true));
    } else if (page && holdsLargeItem(page) && !isAddressConfirmed) {
      setSheet({ name: 'address', removeUnavailable });
      trackEvent(ORDER_FLOW_EVENTS.DETAIL_CONFIRMATION_OPENED);
    } else {
      if (isAddressConfirmed) {
        setSheet(undefined);
        trackEvent(ORDER_FLOW_EVENTS.ADDRESS_CONFIRM_CLICK, FROM_CONFIRMATION);
      }
      const order = cartOrder(choices, removeUnavailable);
      void payment.pay({ ...order, openGateway }).then(follow);
    }
  }

  function checkForOOSProducts(isAddressConfirmed: boolean) {
    if (!choices.paymentMethod) {
      showAlert(PlaceOrderTexts.choosePayment, PlaceOrderTexts.pleaseChoosePayment);
    } else if (page?.showOosWarning) setSheet({ name: 'outOfStock' });
    else placeOrder(false, isAddressConfirmed);
  }

  return {
    isOrderSubmitting: payment.isPaying,
    unconfirmed: payment.unconfirmed,
    openSheet: sheet?.name,
    order: () => checkForOOSProducts(false),
    repeat: () => void payment.repeat().then(follow),
    orderWhatIsLeft: () => placeOrder(true, false),
    closeSheet: () => setSheet(undefined),
    confirmAddress() {
      // The button can still be pressed while its sheet fades away.
      if (sheet?.name !== 'address') return;
      // The checks would open the out-of-stock sheet again, which the leader has just answered.
      if (sheet.removeUnavailable) placeOrder(true, true);
      else checkForOOSProducts(true);
    },
    changeAddress() {
      setSheet(undefined);
      push('TLAddress');
      trackEvent(ORDER_FLOW_EVENTS.CHANGE_ADDRESS_CLICK, FROM_CONFIRMATION);
    },
    closeAddress() {
      setSheet(undefined);
      trackEvent(ORDER_FLOW_EVENTS.DETAIL_CONFIRMATION_CLOSE_CLICK);
    },
  };
}
