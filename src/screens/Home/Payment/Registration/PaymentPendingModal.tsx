import { trackEvent } from '@/analytics/AnalyticsTracker';
import { isPaying } from '@/behaviour/payment/paying';
import { PAYMENT_PENDING_MODAL, setText, SHOW_IJ_FLOW } from '@/platform/storage';
import { getJsonData } from '@/platform/storage/json';

import { RegistrationFeeIllustration } from '../illustrations';
import { LEADER_STATES } from '../leaderStates';
import { Prompt, PROMPT_DELAY_MS } from '../Prompt';
import { useShownIfDue } from '../useShownIfDue';
import { PayButton } from './PayButton';

/** True once on the weekday that the reminder is due, which then moves on to tomorrow. */
async function takeTodaysReminder() {
  const isQuestionnaireAhead = await getJsonData(SHOW_IJ_FLOW);
  const dueDay = await getJsonData(PAYMENT_PENDING_MODAL);
  const today = new Date().getDay();
  if (isQuestionnaireAhead === true || isQuestionnaireAhead === undefined) return false;
  // A leader who is paying needs no reminder, and it would cover the payment page.
  if (dueDay !== today || isPaying()) return false;

  void setText(PAYMENT_PENDING_MODAL, JSON.stringify((today + 1) % 7));
  return true;
}

type Props = { message?: string; onPay: () => void };

export function PaymentPendingModal({ message, onPay }: Props) {
  const [isShown, close] = useShownIfDue(takeTodaysReminder, PROMPT_DELAY_MS);

  function pay() {
    trackEvent('Payment Modal Clicked', { leader_state: LEADER_STATES.PAYMENT_PENDING });
    close();
    onPay();
  }

  return (
    <Prompt
      testID="fee-reminder"
      visible={isShown}
      picture={<RegistrationFeeIllustration />}
      message={message}
      onClose={close}
    >
      <PayButton onPress={pay} />
    </Prompt>
  );
}
