/*
 * Draws the timeline's title and, when there are packets, a menu that lists them. The packet count
 * decides whether the menu appears, is printed beside its icon and goes into the event sent on
 * opening. The remaining event fields come from the timeline context, so this needs the provider
 * above it.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_TRACKING } from '@/analytics/eventGroups';
import { PopupMenu } from '@/components/ui/modals/PopupMenu';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { InfoIcon } from '../InfoIcon';
import { useTimeLineContext } from './useTimeline';

export function Heading({ packets }: { packets: readonly string[] }) {
  const t = useT();
  const { who, amount } = useTimeLineContext().facts;
  // For two packets the menu holds two entries, the label ends in 2 and the event carries 2. For
  // none, only the title is left.
  const no_of_shipments = packets.length;

  return (
    <View style={styles.heading}>
      <Typography role="heading" variant="subtitle_16">
        {t('screens/OrderDetails/DeliveryTimeline/View/Heading/orderTracking')}
      </Typography>
      {no_of_shipments > 0 && (
        <PopupMenu
          entries={packets.map((text) => ({ text }))}
          style={styles.anchor}
          onOpen={() =>
            trackEvent(ORDER_TRACKING.SHIPMENTS_ICON_CLICK, { ...who, amount, no_of_shipments })
          }
        >
          <InfoIcon />
          <Typography variant="body_text_3" style={styles.grey}>
            {t('screens/OrderDetails/DeliveryTimeline/View/Heading/packets')} : {no_of_shipments}
          </Typography>
        </PopupMenu>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    minHeight: 44,
    marginBottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  anchor: { flexDirection: 'row', gap: 6 },
  grey: { color: colors.lightBlack },
});
