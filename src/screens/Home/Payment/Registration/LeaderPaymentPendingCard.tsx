/*
 * Offers the registration fee with a message from the service and a pay button, and adds a
 * reminder dialog when the state is PAYMENT_PENDING. Card and dialog share one pay function, so
 * both follow the same path: repeat an unconfirmed payment, or begin a new order through feeOrder.
 * The gateway's result comes back through handleProcessResult, and feePurchase then decides what
 * completing the order means.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { getLeaderPaymentDetails } from '@/api/leaderPayments';
import { usePayment } from '@/behaviour/payment/usePayment';
import { handleInitiateResult, type JuspayProps, withJuspay } from '@/behaviour/payment/withJuspay';
import { useLoad } from '@/behaviour/useLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getUserDetailsByTokenRequest, selectUser } from '@/store/slices/auth';
import { FEE } from '@/store/storedOrders';

import { cardStyles } from '../cardStyles';
import { RegistrationFeeIllustration } from '../illustrations';
import { LEADER_STATES } from '../leaderStates';
import { feeOrder, handleProcessResult } from './feeOrder';
import { feePurchase } from './feePurchase';
import { PayButton } from './PayButton';
import { PaymentPendingModal } from './PaymentPendingModal';

function PayCard({ processPayment, setInitiateResult, setProcessResult }: JuspayProps) {
  const dispatch = useDispatch();
  const { leader_state } = useAppSelector(selectUser);
  const payment = usePayment(feePurchase, FEE.subject);
  const details = useLoad(() => getLeaderPaymentDetails());
  // While the details load, or when they fail to, both values are undefined. The button still pays
  // then, since the amount is used just for tracking.
  const { payable_amount, custom_message } = details.data?.orderItem ?? {};
  const isRecordStale = details.data?.refresh;

  // The process handler is a module function, not a closure of this card, so a card built later
  // registers the very same one and can deliver the result of a payment begun earlier.
  useEffect(() => {
    setInitiateResult(handleInitiateResult);
    setProcessResult(handleProcessResult);
  }, [setInitiateResult, setProcessResult]);

  useEffect(() => {
    if (isRecordStale) dispatch(getUserDetailsByTokenRequest({ reDir: false }));
  }, [isRecordStale, dispatch]);

  function pay() {
    // An unconfirmed payment already has its order. Calling pay() here instead could charge the
    // leader for a second one.
    if (payment.unconfirmed) void payment.repeat();
    else void payment.pay(feeOrder(payable_amount, processPayment));
  }

  return (
    <View testID="fee-card" style={[cardStyles.card, cardStyles.row]}>
      <RegistrationFeeIllustration />
      <View style={styles.offer}>
        {details.isLoading ? (
          <Spinner />
        ) : (
          <>
            {!!custom_message && (
              <Typography variant="body_text_4" numberOfLines={3} style={cardStyles.words}>
                {custom_message}
              </Typography>
            )}
            <PayButton onPress={pay} />
          </>
        )}
      </View>
      {leader_state === LEADER_STATES.PAYMENT_PENDING && (
        <PaymentPendingModal message={custom_message} onPay={pay} />
      )}
    </View>
  );
}

export const LeaderPaymentPendingCard = withJuspay(PayCard);

const styles = StyleSheet.create({ offer: { flex: 1, gap: 8 } });
