import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RVP_EVENTS } from '@/analytics/eventConstants';
import type { ReturnRequest } from '@/api/records/returns';
import type { Id } from '@/api/reply';
import { useFreshState } from '@/behaviour/useFreshState';
import { cardStyles } from '@/components/orders/cardStyles';
import { PickupDaySheet } from '@/components/orders/PickupDaySheet';
import { ServiceQuestion } from '@/components/orders/ServiceQuestion';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useDispatch } from '@/store/hooks';
import { cancelReturnRequest, pickupRVPScheduleReq } from '@/store/slices/returnOrders';
import { colors } from '@/theme/colors';

import { ReturnFacts, ReturnHeading } from './ReturnFacts';

type ButtonsProps = { item: ReturnRequest; onCancel: () => void; onSchedule: () => void };

function Buttons({ item, onCancel, onSchedule }: ButtonsProps) {
  const { cant_cancel_text, enable_cancel, enable_schedule } = item;
  if (!cant_cancel_text && !enable_cancel && !enable_schedule) return null;
  return (
    <View style={cardStyles.buttons}>
      {!!cant_cancel_text && (
        <Typography variant="body_text_4" style={styles.note}>
          {cant_cancel_text}
        </Typography>
      )}
      {!cant_cancel_text && !!enable_cancel && (
        <Touchable style={[cardStyles.button, styles.button]} onPress={onCancel}>
          <Typography variant="body_text_2" style={styles.label}>
            {item.cancel_btn_text}
          </Typography>
        </Touchable>
      )}
      {!!enable_schedule && (
        <Touchable style={[cardStyles.button, styles.button, styles.filled]} onPress={onSchedule}>
          <Typography variant="body_text_2" style={[styles.label, styles.white]}>
            {item.set_schedule_date_text}
          </Typography>
        </Touchable>
      )}
    </View>
  );
}

function reportCancel(item: ReturnRequest) {
  const { return_req_id, sku_id, returnable, days_left, return_reason, request_type } = item;
  trackEvent(RVP_EVENTS.RETURN_CANCELLED, {
    order_id: item.order_id ?? '',
    return_req_id,
    sku_id,
    returnable,
    days_left,
    return_reason,
    request_type,
    return_qty: item.return_qty,
  });
}

type Props = {
  item: ReturnRequest;
  navigateToDetails: (order_id: Id, isVacationOrder?: boolean | null) => void;
};

export function ReturnRequestCard({ item, navigateToDetails }: Props) {
  const dispatch = useDispatch();
  const return_req_id = item.return_req_id ?? '';
  const type = item.type ?? undefined;
  const request = `${type} ${return_req_id}`;
  const [asked, setAsked] = useFreshState<'cancel' | 'day' | null>(request, null);
  const [day, setDay] = useFreshState(request, '');
  const open = () => navigateToDetails(item.parent_order ?? '', item.is_vacation_order);
  const close = () => setAsked(null);

  function askToCancel() {
    reportCancel(item);
    setAsked('cancel');
  }

  return (
    <View testID={`return_${return_req_id}`} style={styles.row}>
      {/* A button can't hold buttons: for a screen reader the heading opens the order. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        android_ripple={{ color: colors.shadowLighter }}
        style={cardStyles.card}
        onPress={open}
      >
        <Touchable onPress={open}>
          <ReturnHeading item={item} />
        </Touchable>
        <ReturnFacts item={item} />
        <Buttons item={item} onCancel={askToCancel} onSchedule={() => setAsked('day')} />
      </Pressable>
      <ServiceQuestion
        visible={asked === 'cancel'}
        heading={item.cancel_confirmation_heading}
        message={item.cancel_confirmation_text}
        buttons={item.cancel_confirm_options}
        onPress={() => dispatch(cancelReturnRequest({ return_req_id, type }))}
        setShowModal={close}
      />
      <PickupDaySheet
        visible={asked === 'day'}
        pickupDays={item.possible_pickup_days}
        selpickupDate={day}
        setSelPickupDate={setDay}
        onPress={() => dispatch(pickupRVPScheduleReq({ return_req_id, scheduled_date: day }))}
        setShowModal={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 8 },
  note: { flex: 1, alignSelf: 'center', color: colors.lightBlack },
  button: { alignSelf: 'center', minHeight: 42, borderRadius: 6 },
  filled: { borderColor: colors.primary, backgroundColor: colors.primary },
  label: { textAlign: 'center' },
  white: { color: colors.white },
});
