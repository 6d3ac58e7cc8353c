/*
 * Draws one customer's card: a line for the cash, then an entry for each task. Pickups and
 * deliveries are first merged into one list of tasks, and that list decides whether the cash still
 * matters, which component draws an entry and how it is shaded. The flow passes through to the
 * entries, whose buttons start the marking.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import type { RrdCustomer, RrdSection } from '@/api/records/delivery';
import { roundToPaise } from '@/api/records/money';
import { recordsIn } from '@/api/reply';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { keyOf, type Task } from '../marks';
import { CustomerCard } from '../parts/CustomerCard';
import type { MarkingFlow } from '../useMarkingFlow';
import { DeliveryEntry } from './DeliveryEntry';
import { PickupEntry } from './PickupEntry';

function CashDirectionIcon({ pay }: { pay: boolean }) {
  return (
    <View style={[styles.coin, { backgroundColor: pay ? colors.plain_green : colors.plain_red }]}>
      <Icon name="rupee" size={13} strokeWidth={2.4} color={colors.white} />
    </View>
  );
}

function CashLine({ cash }: { cash: number }) {
  const t = useT();
  // The sign tells the direction, and the icon and the words carry it from here on: -80 is drawn
  // as 80 for the leader to pay.
  if (cash === 0) return null;
  return (
    <View style={styles.cash}>
      <CashDirectionIcon pay={cash > 0} />
      <Typography variant="body_text_3" style={styles.cashText}>
        {t(`screens/RRD/DeliveryReturn/${cash > 0 ? 'pay_by_cx' : 'pay_cx'}`)}
        <Typography variant="body_text_2">{Math.abs(cash)}</Typography>
      </Typography>
    </View>
  );
}

type Props = { customer: RrdCustomer; section: RrdSection; flow: MarkingFlow };

export function DeliveryReturnCard({ customer, section, flow }: Props) {
  const { user_id, user_name } = customer;
  const tasks = [
    ...recordsIn(customer.pickups).map((entry): Task => ({ kind: 'pickup', entry, customer })),
    ...recordsIn(customer.delivery).map((entry): Task => ({ kind: 'delivery', entry, customer })),
  ];
  // A null or absent status counts as settled, and so does a card without tasks, since every() is
  // true for an empty list. With two deliveries of which one is marked, the cash line stays, still
  // with the whole sum.
  const isSettled = tasks.every(({ entry }) => !entry.status?.startsWith('PENDING'));
  const trackCall = () =>
    trackEvent(RRD_EVENTS.MARKING_WIDGET_CLICKED, { type: 'call', user_id, user_name });

  return (
    <CustomerCard customer={customer} pinSize={16} onCall={trackCall}>
      {!isSettled && <CashLine cash={roundToPaise(customer.pay_by_cx)} />}
      {tasks.map((task, index) => {
        const Entry = task.kind === 'pickup' ? PickupEntry : DeliveryEntry;
        // The index runs on from pickups to deliveries, so one pickup and two deliveries come out
        // plain, grey, plain.
        return <Entry key={keyOf(task)} isGrey={index % 2 === 1} {...{ task, section, flow }} />;
      })}
    </CustomerCard>
  );
}

const styles = StyleSheet.create({
  cash: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.silver,
  },
  coin: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  cashText: { flexShrink: 1 },
});
