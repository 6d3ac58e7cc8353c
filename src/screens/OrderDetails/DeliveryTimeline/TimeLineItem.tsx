/*
 * Draws one state of the timeline: an icon and a connecting line on the left, its texts on the
 * right. Below the texts comes whichever box suits the state's info. A state without a status is
 * still to come, so its title is faded.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderStateDetail } from '@/api/records/orderStates';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { DeliveryBoyCallCard } from './DeliveryBoyCallCard';
import { MarkDelivery } from './MarkDelivery';
import { MessageBox } from './MessageBox';
import { Connector, StateIcon } from './stateMarks';

/**
 * Order matters here. An info that is not actionable gets the message box whatever its action, so
 * 'call' without is_actionable shows no call card. An actionable info with an unknown action shows
 * nothing.
 */
function InfoContainer({ entry }: { entry: OrderStateDetail }) {
  const { info } = entry;
  if (!info) return null;
  if (!info.is_actionable || info.action === 'modal') {
    return <MessageBox entry={entry} info={info} />;
  }
  if (info.action === 'call') return <DeliveryBoyCallCard info={info} />;
  return info.action === 'submit' ? <MarkDelivery /> : null;
}

type Props = { entry: OrderStateDetail; next: OrderStateDetail | undefined };

/**
 * The line below this icon is coloured by the next state's connecting_color. Without a next state,
 * or without that colour, no line is drawn.
 */
export function TimeLineItem({ entry, next }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        <StateIcon name={entry.icon} />
        {!!next?.connecting_color && <Connector colorName={next.connecting_color} />}
      </View>
      <View style={styles.texts}>
        <Typography variant="body_text_4" style={!entry.status && styles.toCome}>
          {entry.status_message?.data}
        </Typography>
        <Typography variant="caption_2" style={styles.date}>
          {entry.date?.data}
        </Typography>
        <InfoContainer entry={entry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14 },
  rail: { width: 20, alignItems: 'center' },
  texts: { flex: 1, paddingBottom: 20 },
  toCome: { opacity: 0.5 },
  date: { color: colors.lightBlack },
});
