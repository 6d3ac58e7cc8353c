/*
 * Draws the bar under the order, with a help button and, for a return that can still be cancelled,
 * a button to withdraw it. Withdrawing takes two steps: the bar button opens a question, and the
 * question's answer starts the request. After the request the order is loaded afresh through the
 * open order that the screen passes in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CxRtoDetails } from '@/api/records/orderDetails';
import { returnRequestCancelV2 } from '@/api/returns';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { ServiceQuestion } from '@/components/orders/ServiceQuestion';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { Typography } from '@/components/ui/text/Typography';
import { showToast } from '@/platform/toast';
import { openRootHelpList } from '@/routes/openRootHelpList';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { OrderDetailsTexts } from './hindi';
import type { OpenOrder } from './useOrder';

type BarButtonProps = { icon: IconName; label: string; isBusy?: boolean; onPress: () => void };

/**
 * While busy the button is disabled and a spinner stands in for the icon; the label stays.
 */
function BarButton({ icon, label, isBusy, onPress }: BarButtonProps) {
  return (
    <Touchable disabled={isBusy} aria-busy={isBusy} style={styles.button} onPress={onPress}>
      {isBusy ? <Spinner size="small" /> : <Icon name={icon} size={20} />}
      <Typography variant="subtitle_16" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </Touchable>
  );
}

function WithdrawReturn({ wholeReturn, open }: { wholeReturn: CxRtoDetails; open: OpenOrder }) {
  // The request goes through run, and isBusy then blocks the bar button until it has ended.
  const { run, isBusy } = useOneAtATime();
  const [isAsking, setAsking] = useState(false);
  // The wording of the question comes with the return itself. If it is missing, heading, message
  // and buttons are passed on as undefined.
  const question = wholeReturn.cancel_confirmation_modal_info;

  async function withdraw() {
    // A return without a type is sent as 'cx_rto', and a missing id as an empty string.
    const call = returnRequestCancelV2({
      return_req_id: wholeReturn.return_req_id ?? '',
      type: wholeReturn.type ?? 'cx_rto',
    });
    // The order is loaded afresh after a refusal too, since what the screen shows may then be out
    // of date. finally passes the outcome of the call on, so ifAccepted still sees whether it was
    // accepted.
    const accepted = await ifAccepted(call.finally(open.startAfresh));
    if (accepted) showToast('success', accepted.body?.message);
  }

  return (
    <>
      <BarButton
        icon="closeCircle"
        label={OrderDetailsTexts.cancelReturn}
        isBusy={isBusy}
        onPress={() => setAsking(true)}
      />
      <ServiceQuestion
        visible={isAsking}
        heading={question?.heading}
        message={question?.message}
        buttons={question?.cancel_confirm_options}
        fontFamily={false}
        headingFontWeight="bold"
        onPress={() => void run(withdraw)}
        setShowModal={() => setAsking(false)}
      />
    </>
  );
}

type Props = { wholeReturn: CxRtoDetails | null | undefined; open: OpenOrder };

/**
 * Without a return, or with one that is not cancellable, the help button has the bar to itself and
 * fills it, as each button has flex 1.
 */
export function OrderDetailsBottomBar({ wholeReturn, open }: Props) {
  return (
    <View style={styles.bar}>
      {!!wholeReturn?.is_cancellable && <WithdrawReturn wholeReturn={wholeReturn} open={open} />}
      <BarButton icon="help" label={OrderDetailsTexts.help} onPress={openRootHelpList} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 90,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    boxShadow: `0 -1px 6px ${colors.lighterBlack}`,
  },
  button: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.lighterBlack,
  },
  label: { flexShrink: 1, fontFamily: fontFamily.bold },
});
