/*
 * Draws the sheet in which the amount due is changed and paid. useAmountDue supplies the text of
 * the field and tells whether this showing's answer has come; usePayment carries out the purchase
 * described in payNowPurchase. Both follow the store's show flag, and the sheet closes by clearing
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { usePayment } from '@/behaviour/payment/usePayment';
import { UnconfirmedOrder } from '@/components/payment/UnconfirmedOrder';
import { Button } from '@/components/ui/buttons/Button';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Input } from '@/components/ui/forms/Input';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { hidePayModal, selectPayModal } from '@/store/slices/payModal';
import { colors } from '@/theme/colors';
import { variants } from '@/theme/typography';
import { height } from '@/theme/windowMetrics';

import { paymentOf, payNowPurchase } from './payNowPurchase';
import { useAmountDue } from './useAmountDue';

/** Lets the leader pay what she owes the service. The store opens it. */
export function PayNowModal() {
  const t = useT();
  const dispatch = useDispatch();
  const { show } = useAppSelector(selectPayModal);
  const { amount, setAmount, hasCome } = useAmountDue(show);
  const { isPaying, unconfirmed, pay, repeat } = usePayment(payNowPurchase, 'due', show);
  const enterAmount = t('screens/Home/PayNowModal/enterAmount');

  // The order of the checks matters. An unconfirmed order comes first, so that it is repeated and
  // not paid a second time. The spinner is for the first load only: later showings draw the former
  // amount, with the field and button off until hasCome is true. A field that was emptied holds an
  // empty string, not undefined, and so does not bring the spinner back.
  function content() {
    if (unconfirmed) return <UnconfirmedOrder compact order={unconfirmed} onRepeat={repeat} />;
    if (amount === undefined) return <Spinner />;
    return (
      <>
        <View style={styles.field}>
          <Typography variant="title_18">₹</Typography>
          <Input
            aria-label={enterAmount}
            value={amount}
            editable={hasCome}
            onChangeText={setAmount}
            style={styles.amount}
          />
        </View>
        <Button
          btnText={t('screens/Home/PayNowModal/payNow')}
          buttonWidth="100%"
          height={56}
          borderRadius={10}
          disabled={!hasCome || isPaying}
          isSubmitting={isPaying}
          onPress={() => void pay(paymentOf(amount))}
        />
      </>
    );
  }

  // The title is the prompt to enter an amount, so it is left empty while there is no field to
  // enter one in. A press on the backdrop does not close the sheet.
  return (
    <BottomSheet
      visible={show}
      title={unconfirmed || amount === undefined ? '' : enterAmount}
      closeOnBackdrop={false}
      dimColor={colors.lightMediumBlack}
      onClose={() => dispatch(hidePayModal())}
      contentStyle={styles.content}
    >
      {content()}
    </BottomSheet>
  );
}

/**
 * The least height keeps the sheet from shrinking around a lone spinner: in a window 800 high the
 * content takes at least 216.
 */
const styles = StyleSheet.create({
  content: { minHeight: 0.27 * height, justifyContent: 'space-evenly', gap: 16 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.extraLightBlack,
  },
  amount: { ...variants.title_18, flex: 1, minWidth: 0, height: 54 },
});
