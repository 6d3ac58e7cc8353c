import { CommonActions, useNavigation } from '@react-navigation/native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import { isFormerSession, isNoAnswer } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { setMarked } from '@/store/slices/rrd';
import { store } from '@/store/store';

import { codeMarkingOf, eventFieldsOf, type Marking } from './markings';

async function sendCode(marking: Marking, code: string) {
  try {
    const notice = bodyOf(await codeMarkingOf(marking)?.send(marking.id, code));
    return { kind: 'accepted', message: notice?.toastMessage } as const;
  } catch (error) {
    if (isFormerSession(error)) return undefined;
    return { kind: isNoAnswer(error) ? 'unknown' : 'refused' } as const;
  }
}

/** Sends the marking again with the customer's code, and leaves the screen once it is accepted. */
export function useVerify(marking: Marking) {
  const { goBack, replace, isFocused } = useAppNavigation();
  const stack = useNavigation();

  function showDeliveredOrder() {
    const state = stack.getState();
    const below = state?.routes.at(-2);
    // The details that led here would still offer the marking.
    if (state && below?.name === 'OrderDetails') {
      const routes = state.routes.filter((route) => route !== below);
      stack.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    }
    replace('OrderDetails', { order_id: marking.id });
  }

  return async function verify(code: string) {
    const result = await sendCode(marking, code);
    if (!result) return;
    if (result.kind === 'refused') return showAlert(t('screens/RRD/OTPVerification/invalidOtp'));

    if (result.kind === 'unknown') return showAlert(t('common/tryLater'));

    const accepted = codeMarkingOf(marking);
    if (accepted) store.dispatch(setMarked({ ...accepted, id: marking.id }));
    trackEvent(RRD_EVENTS.OTP_SUBMIT, eventFieldsOf(marking));
    showToast('success', result.message);
    if (!isFocused()) return;
    if (marking.action === 'confirmDelivery') showDeliveredOrder();
    else goBack();
  };
}
