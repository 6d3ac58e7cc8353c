/*
 * Puts the store's delivery page, the marking flow and the card together into one screen.
 * useMarkingFlow turns the settings below into a single flow object, which goes both to
 * MarkingList for the popup and to the cards for their buttons. The refund strip stands after the
 * list, outside its scrolling.
 */
import { StyleSheet, View } from 'react-native';

import { eventActionMapping } from '@/analytics/eventGroups';
import { markDelivery, markPickup, unMarkDelivery, unMarkPickup } from '@/api/deliveries';
import { returnRequestCancelV2 } from '@/api/returns';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectDeliveryReturnData } from '@/store/slices/rrd';
import { colors } from '@/theme/colors';

import { MarkingList } from '../MarkingList';
import { trackMark } from '../marks';
import { type MarkingSettings, useMarkingFlow } from '../useMarkingFlow';
import { DeliveryReturnCard } from './DeliveryReturnCard';
import { RefundStrip } from './RefundStrip';

const MARKING: MarkingSettings = {
  requests: {
    confirmPickup: markPickup,
    unmarkPickup: unMarkPickup,
    confirmDelivery: markDelivery,
    unmarkDelivery: unMarkDelivery,
    // The id has to go into a body beside a fixed type, hence the wrapper: return 9 sends {
    // return_req_id: 9, type: 'cx_rto' }.
    confirmCancelReturnReq: (id) => returnRequestCancelV2({ return_req_id: id, type: 'cx_rto' }),
  },
  // Runs once the service has accepted the mark, so a refused one logs nothing. The mapping
  // renames the action: confirmDelivery is logged as 'delivery'.
  onAccepted: (mark) => trackMark(mark, { Marking_type: eventActionMapping[mark.action] }),
};

/** The deliveries and return pickups to mark, customer by customer. */
export function DeliveryReturn() {
  const t = useT();
  const page = useAppSelector(selectDeliveryReturnData);
  const flow = useMarkingFlow(MARKING);

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/RRD/DeliveryReturn/heading')} />
      <MarkingList
        screen="DeliveryReturn"
        page={page}
        flow={flow}
        renderCard={(customer, section) => <DeliveryReturnCard {...{ customer, section, flow }} />}
      />
      <RefundStrip />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.darkBackground } });
