/*
 * Sends the typed code for a marking and, on success, records the mark, tracks it, shows a toast
 * and leaves. The action selects the request; sendMark runs it and gets tellFailure for failures,
 * after which the screen stays as it is.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import { isNoAnswer } from '@/api/failure';
import { sendMark } from '@/components/deliveries/sendMark';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { setMarked } from '@/store/slices/rrd';
import { store } from '@/store/store';

import { codeMarkingOf, eventFieldsOf, type Marking } from './markings';

const tellFailure = (error?: unknown) =>
  showAlert(t(isNoAnswer(error) ? 'common/tryLater' : 'screens/RRD/OTPVerification/invalidOtp'));

/** Sends the marking again with the customer's code, and leaves the screen once it is accepted. */
export function useVerify(marking: Marking) {
  const { goBack, replace, isFocused } = useAppNavigation();
  const stack = useNavigation();

  function showDeliveredOrder() {
    const state = stack.getState();
    const below = state?.routes.at(-2);
    // The details that led here would still offer the marking.
    if (state && below?.name === 'OrderDetails') {
      // With Home, OrderDetails and this screen open, the reset leaves Home and this screen;
      // replace then puts fresh details on top. The index must shrink with the list.
      const routes = state.routes.filter((route) => route !== below);
      stack.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    }
    replace('OrderDetails', { order_id: marking.id });
  }

  return async function verify(code: string) {
    const { id } = marking;
    const way = codeMarkingOf(marking);
    if (!way) return tellFailure();
    // Splits off the request function, so that the mark put in the store is plain data.
    const { send, ...asked } = way;
    const mark = { ...asked, id };
    const sent = await sendMark(mark, () => send(id, code), tellFailure);
    if (!sent) return;

    store.dispatch(setMarked(mark));
    trackEvent(RRD_EVENTS.OTP_SUBMIT, eventFieldsOf(marking));
    showToast('success', sent.body?.toastMessage);
    // A leader who has already left is not moved again, though the mark is stored.
    if (!isFocused()) return;
    if (marking.action === 'confirmDelivery') showDeliveredOrder();
    else goBack();
  };
}
