/*
 * Draws one refund inside a customer's card: its figures, the returned items, then what can be
 * done with it. A refund that is marked as paid shows its time and can be unmarked; any other can
 * be marked, or looked up in the passbook. Marking goes through the flow shared with the list,
 * while the passbook link goes around it through useViewRefund.
 */
import { StyleSheet, View } from 'react-native';

import { MoneyTag } from '@/components/deliveries/MoneyTag';
import { Tick } from '@/components/deliveries/Tick';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Figures } from '../parts/Figures';
import { Marked } from '../parts/Marked';
import { OutlinedActionButton } from '../parts/OutlinedActionButton';
import { ReturnedItems } from '../parts/ReturnedItems';
import { TaskFrame, type TaskProps } from '../parts/TaskFrame';
import { useViewRefund } from './passbook';

const TEXTS = 'screens/RRD/Refund';

export function RefundEntry({ flow, ...frame }: TaskProps) {
  const t = useT();
  // Sets the passbook's days anew at each press and then navigates. A wt_id of 55 opens it with {
  // wt_ids: 55 }, and a null one is passed on as undefined.
  const viewRefund = useViewRefund();
  const { task } = frame;
  const { entry } = task;
  const labels = {
    count: t(`${TEXTS}/return`),
    amount: t(`${TEXTS}/refund`),
    rs: t(`${TEXTS}/rs`),
  };

  // The whole status is compared, because MARKED_PICKUP_FROM_CX also begins with MARKED and yet is
  // a refund still to be paid. The unmark runs as 'unmarkPickup', the key under which this
  // screen's settings hold unMarkRefunded.
  return (
    <TaskFrame {...frame}>
      <Figures entry={entry} labels={labels}>
        <MoneyTag text={t(`${TEXTS}/received`)} isGreen isDone />
      </Figures>
      <View style={styles.rule} />
      <ReturnedItems entry={entry} />
      {entry.status === 'MARKED_REFUND_TO_CX' ? (
        <Marked
          picture={
            <View style={styles.badge}>
              <Tick visible fill="white" />
            </View>
          }
          text={t(`${TEXTS}/refunded`)}
          color={colors.plain_green}
          time={entry.refunded_to_cx_at}
          unmarkText={t(`${TEXTS}/unmark`)}
          isBusy={flow.isBusy(task)}
          onUnmark={() => flow.runMarkingAction('unmarkPickup', task)}
        />
      ) : (
        <View style={styles.controls}>
          <Touchable style={styles.link} onPress={() => viewRefund(entry)}>
            <Typography variant="caption_2" style={styles.linkText}>
              {t(`${TEXTS}/viewRefund`)}
            </Typography>
            <Icon name="chevronRight" size={16} color={colors.lightBlack} />
          </Touchable>
          <OutlinedActionButton
            title={t(`${TEXTS}/markRefund`)}
            btnColor={colors.plain_green}
            isBusy={flow.isBusy(task)}
            onPress={() => flow.runMarkingAction('confirmRefund', task)}
          />
        </View>
      )}
    </TaskFrame>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, backgroundColor: colors.tileBorder },
  badge: { width: 20, height: 20, borderRadius: 10, backgroundColor: colors.plain_green },
  controls: { flexDirection: 'row', gap: 8 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  linkText: { flexShrink: 1, color: colors.lightBlack },
});
