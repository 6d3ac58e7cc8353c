/*
 * Presents the user's task in a contest, with the count of customers who have ordered out of the
 * total, and leads to the customers. The whole card is one button, and the strip at its foot
 * merely names where it goes.
 */
import { StyleSheet, View } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { CardStrip } from '../CardStrip';
import { contestStyles } from '../contestStyles';
import { trackContestEvent, typeLabelOf } from '../events';
import { OrderedCount } from '../OrderedCount';
import { Block } from './Block';
import type { ContestWidgetProps } from './widgetProps';

/**
 * The counts and the type come from the entry, while `contest_id` comes from the visit that
 * `ContestWidgetSwitch` spreads into the props.
 */
export function YourTask({ item, contest_id }: ContestWidgetProps<'YOUR_TASK'>) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { ordered_cx, total_cx } = item;

  // The same id goes to analytics and to the route, so the event and the customer list refer to
  // one contest. A type without a label is sent as undefined.
  function openCustomers() {
    trackContestEvent(CONTEST_EVENTS.CONTEST_TASK_CLICKED, {
      screen: 'Contest details page',
      contest_type: typeLabelOf(item.contest_type),
      ordered_cx,
      total_cx,
      contest_id,
    });
    navigate('MyCustomers', { contest_id });
  }

  // The switch mounts this just while the contest is running and the user takes part, so no such
  // check is needed here.
  return (
    <Block title={t('screens/Contest/contestDetails/yourTask')}>
      <Touchable onPress={openCustomers} style={contestStyles.card}>
        <View style={styles.content}>
          <Typography variant="subtitle_16" numberOfLines={1} style={contestStyles.dark}>
            {t('screens/Contest/contestDetails/placeOrderCustomerWin')}
          </Typography>
          <Typography variant="body_text_3" numberOfLines={5} style={contestStyles.dim}>
            {t('screens/Contest/contestDetails/placeOrderCustomerWinRule')}
          </Typography>
          <OrderedCount ordered={ordered_cx} total={total_cx} />
        </View>
        <CardStrip text={t('screens/Contest/contestDetails/viewCustomers')} />
      </Touchable>
    </Block>
  );
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
});
