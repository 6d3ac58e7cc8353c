import { StyleSheet, View } from 'react-native';

import { MarkingPicture } from '@/components/deliveries/MarkingPicture';
import { ShipmentTooltip } from '@/components/deliveries/ShipmentTooltip';
import { useOpenOrder } from '@/components/orders/useOpenOrder';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';

import { trackTaskTap } from '../marks';
import { Figures } from '../parts/Figures';
import { Marked } from '../parts/Marked';
import { OutlinedActionButton } from '../parts/OutlinedActionButton';
import { TaskFrame, type TaskProps } from '../parts/TaskFrame';
import { PaymentTag } from './PaymentTag';

const TEXTS = 'screens/RRD/DeliveryReturn';

const ENDINGS = {
  returned: {
    color: designColors.skyBlue1,
    timeField: 'cx_rto_raised_at',
    undo: 'confirmCancelReturnReq',
  },
  delivered: { color: colors.plain_green, timeField: 'delivered_to_cx_at', undo: 'unmarkDelivery' },
} as const;

type ControlProps = Pick<TaskProps, 'task' | 'flow'>;

function OpenControls({ task, flow }: ControlProps) {
  const t = useT();
  return (
    <>
      <View style={styles.buttons}>
        <OutlinedActionButton
          title={t(`${TEXTS}/cancelDelivery`)}
          onPress={() => flow.runMarkingAction('cancelDelivery', task)}
        />
        <OutlinedActionButton
          title={t(`${TEXTS}/markDelivery`)}
          btnColor={colors.plain_green}
          isBusy={flow.isBusy(task)}
          onPress={() => flow.runMarkingAction('confirmDelivery', task)}
        />
      </View>
      {!!task.entry.is_otp_enabled && (
        <Typography variant="caption_2" style={styles.note}>
          {t(`${TEXTS}/verifyOTP`)}
        </Typography>
      )}
    </>
  );
}

function Ending({ task, flow }: ControlProps) {
  const t = useT();
  const ending = task.entry.status === 'MARKED_FULL_RTO' ? 'returned' : 'delivered';
  const { color, timeField, undo } = ENDINGS[ending];
  return (
    <Marked
      picture={<MarkingPicture name={ending} size={20} />}
      text={t(`${TEXTS}/${ending}`)}
      color={color}
      time={task.entry[timeField]}
      unmarkText={t(`${TEXTS}/unmark`)}
      isBusy={flow.isBusy(task)}
      onUnmark={() => flow.runMarkingAction(undo, task)}
    />
  );
}

export function DeliveryEntry({ flow, ...frame }: TaskProps) {
  const t = useT();
  const openOrder = useOpenOrder();
  const { task } = frame;
  const { entry } = task;
  const labels = {
    count: t(`${TEXTS}/delivery/count`),
    amount: t(`${TEXTS}/delivery/amount`),
    rs: t(`${TEXTS}/rs`),
  };
  const Controls = entry.status === 'PENDING_DELIVERY_TO_CX' ? OpenControls : Ending;

  function open() {
    trackTaskTap(task);
    openOrder(entry.order_id);
  }

  return (
    <TaskFrame {...frame} onPress={open}>
      <Figures
        entry={entry}
        labels={labels}
        count={<ShipmentTooltip list={entry.shipments_list} label={labels.count} />}
      >
        <PaymentTag entry={entry} />
        <IconButton
          name="chevronRight"
          color={colors.lightBlack}
          label={t('screens/RRD/openOrder', { id: entry.order_id })}
          style={styles.arrow}
          onPress={open}
        />
      </Figures>
      <Controls task={task} flow={flow} />
    </TaskFrame>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 32, marginLeft: 'auto', marginRight: -8 },
  buttons: { flexDirection: 'row', gap: 10 },
  note: { marginTop: -4, textAlign: 'right', color: colors.lightBlack },
});
