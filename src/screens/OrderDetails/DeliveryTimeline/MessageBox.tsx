/*
 * Shows the message attached to an order state and, where the state allows it, buttons to act on
 * it. A press either posts to a URL named in the info or puts a question into the shared timeline
 * state. OrderTrackingTimeline then opens the dialog for that question. The context's isPosting
 * flag dims and disables the buttons while a request runs.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_TRACKING } from '@/analytics/eventGroups';
import type { OrderStateDetail, OrderStateInfo, StateButton } from '@/api/records/orderStates';
import { recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { InfoIcon } from '../InfoIcon';
import { useTimeLineContext } from './useTimeline';

const REPORT =
  'screens/OrderDetails/DeliveryTimeline/View/TimeLineItem/InfoContainer/MessageBox/report';

type Props = { entry: OrderStateDetail; info: OrderStateInfo };

/**
 * The buttons in a row differ only in label and colour. They all run the same act, which reads the
 * info and not the button pressed.
 */
function ActionRow({ entry, info }: Props) {
  const t = useT();
  const { facts, isPosting, handlePostActionCall, setModalInformation } = useTimeLineContext();
  const given = recordsIn(info.buttons);
  // With no buttons given, one is made from the translated report label. It has no data_props, so
  // it takes the mercury background.
  const buttons: StateButton[] = given.length > 0 ? given : [{ data: t(REPORT) }];

  // An 'apiCall' effect takes precedence: if its URL is missing, nothing happens, even when the
  // info also has a modal.
  function act() {
    if (info.actionEffect === 'apiCall') {
      if (info.actionEffectPayload?.url) handlePostActionCall(info.actionEffectPayload.url);
    } else if (info.modal) {
      // This is the total of this one entry, not facts.amount, which comes from the whole reply. A
      // missing total is sent as 0.
      const amount = entry.data?.total_amount ?? 0;
      trackEvent(ORDER_TRACKING.REPORT_RTO_CLICKED, { ...facts.who, city: facts.city, amount });
      // The modal's data lacks this name, so it is added to the question here. ReportRtoModal
      // later copies it into the report.
      const delivery_boy_username = entry.status_message?.delivery_boy_username ?? '';
      setModalInformation({ ...info.modal, delivery_boy_username });
    }
  }

  return (
    <View style={styles.actionRow}>
      <View style={styles.buttons}>
        {buttons.map(({ data, data_props }, index) => (
          <Touchable
            key={index}
            disabled={isPosting}
            aria-busy={isPosting}
            style={[
              styles.button,
              { backgroundColor: data_props?.buttonColor || colors.mercury },
              isPosting && styles.waiting,
            ]}
            onPress={act}
          >
            <Typography variant="caption_1" style={styles.label}>
              {data}
            </Typography>
          </Touchable>
        ))}
      </View>
      <View style={styles.note}>
        {!!info.sub_message && <InfoIcon />}
        <Typography variant="caption_2" style={styles.grey}>
          {info.sub_message}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The two flags exclude each other. Actionable and not reported gives the buttons; reported and
 * not actionable gives the grey note; both or neither leaves just the heading and text. Data that
 * is not a string is not shown here.
 */
export function MessageBox({ entry, info }: Props) {
  const { is_actionable, isFakeDeliveryReported } = info;
  return (
    <View style={styles.box}>
      {!!info.heading && <Typography variant="caption_1">{info.heading}</Typography>}
      {typeof info.data === 'string' && (
        <Typography variant="caption_2" style={styles.grey}>
          {info.data}
        </Typography>
      )}
      {!!is_actionable && !isFakeDeliveryReported && <ActionRow entry={entry} info={info} />}
      {!is_actionable && !!isFakeDeliveryReported && (
        <View style={[styles.button, styles.reported]}>
          <Typography variant="caption_1" style={styles.grey}>
            {info.sub_message}
          </Typography>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.amberBorder,
    backgroundColor: colors.amberTint,
  },
  actionRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  buttons: { flex: 2, gap: 8 },
  button: { minHeight: 40, paddingHorizontal: 10, justifyContent: 'center', borderRadius: 8 },
  waiting: { opacity: 0.4 },
  label: { textAlign: 'center' },
  reported: { alignSelf: 'flex-start', marginTop: 10, backgroundColor: colors.mercury },
  note: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: 6 },
  grey: { flexShrink: 1, color: colors.lightBlack },
});
