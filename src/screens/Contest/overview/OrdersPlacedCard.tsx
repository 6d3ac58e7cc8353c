/*
 * Shows how many customers have ordered and leads to the list of them. A press reports the counts
 * first and then navigates.
 */
import { StyleSheet } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { contestStyles } from '../contestStyles';
import { trackContestEvent } from '../events';
import type { ContestWidgetProps } from './widgetProps';

export function OrdersPlacedCard({ item }: ContestWidgetProps<'ORDERS_PLACED_CARD'>) {
  const t = useT();
  const { navigate } = useAppNavigation();

  // The total is sent to analytics but isn't shown on the card. The ordered count travels with the
  // route, so the next screen has the number that was pressed here.
  function openOrdered() {
    trackContestEvent(CONTEST_EVENTS.ORDERS_PLACED_CLICKED, {
      screen: 'Contest Details',
      total_customer_with_order: item.ordered_cx,
      total_customer_count: item.total_cx,
    });
    // The id is read from the item itself, not from the visit's `contest_id` as in `YourTask`.
    navigate('OrderedList', { contest_id: item.contest_id, orderedCx: item.ordered_cx });
  }

  // The number is nested in the label's text, so the two flow as one line and are cut off together
  // when space runs out.
  return (
    <Touchable onPress={openOrdered} style={[contestStyles.card, contestStyles.row, styles.card]}>
      <Typography variant="subtitle_16" numberOfLines={1} style={styles.label}>
        {`${t('screens/Contest/contestDetails/ordersPlaced')}: `}
        <Typography variant="title_18" style={contestStyles.dark}>
          {item.ordered_cx}
        </Typography>
      </Typography>
      <ChevronRightIcon strokeColor={colors.lightMediumBlack} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 24, padding: 16 },
  label: { flex: 1, textTransform: 'capitalize', color: colors.lightBlack },
});
