/*
 * Draws a return pickup inside a customer's card: its figures, the returned items, then either the
 * button that marks it or the line that tells when it was marked. The entry's status alone picks
 * between the two. A press only asks the flow to act, so the drawing changes when an entry with
 * another status comes down from the page.
 */
import { StyleSheet, View } from 'react-native';

import { MarkingPicture } from '@/components/deliveries/MarkingPicture';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Figures } from '../parts/Figures';
import { Marked } from '../parts/Marked';
import { OutlinedActionButton } from '../parts/OutlinedActionButton';
import { ReturnedItems } from '../parts/ReturnedItems';
import { TaskFrame, type TaskProps } from '../parts/TaskFrame';
import { PaymentTag } from './PaymentTag';

const TEXTS = 'screens/RRD/DeliveryReturn';

/**
 * TaskFrame gets everything except the flow, which serves the buttons here.
 */
export function PickupEntry({ flow, ...frame }: TaskProps) {
  const t = useT();
  const { task } = frame;
  const { entry } = task;
  const labels = {
    count: t(`${TEXTS}/pickups/count`),
    amount: t(`${TEXTS}/pickups/amount`),
    rs: t(`${TEXTS}/rs`),
  };

  // Any status but PENDING_PICKUP_FROM_CX, null included, leads to the marked line and its unmark
  // button.
  return (
    <TaskFrame {...frame}>
      <Figures entry={entry} labels={labels}>
        <PaymentTag entry={entry} />
      </Figures>
      <ReturnedItems entry={entry} />
      {entry.status === 'PENDING_PICKUP_FROM_CX' ? (
        <View style={styles.rightHalf}>
          <OutlinedActionButton
            title={t(`${TEXTS}/markPickup`)}
            btnColor={colors.plain_red}
            isBusy={flow.isBusy(task)}
            onPress={() => flow.runMarkingAction('confirmPickup', task)}
          />
        </View>
      ) : (
        <Marked
          picture={<MarkingPicture name="pickedUp" size={20} />}
          text={t(`${TEXTS}/pickedUp`)}
          color={colors.plain_red}
          time={entry.picked_from_cx_at}
          unmarkText={t(`${TEXTS}/unmark`)}
          isBusy={flow.isBusy(task)}
          onUnmark={() => flow.runMarkingAction('unmarkPickup', task)}
        />
      )}
    </TaskFrame>
  );
}

const styles = StyleSheet.create({
  rightHalf: { width: '50%', flexDirection: 'row', alignSelf: 'flex-end' },
});
