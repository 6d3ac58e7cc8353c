/*
 * Loads today's work and lists it hub by hub, each with a delivery card or a notice and, where
 * there are returns, a return card. The reply's `state` is judged first and can empty the list, in
 * which case the same state chooses the notice shown instead. The reply's date and each hub's name
 * travel down in `place`, from which the cards build the route to their day list.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { getTodaysDeliveries } from '@/api/deliveries';
import { recordOf } from '@/api/outcome';
import type { Spoke } from '@/api/records/deliveryDay';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { NoDeliveryDrawing } from './deliveryDrawings';
import { look } from './look';
import { DayNotice, NoUpdates } from './NoUpdates';
import { ReturnProductInfoCard } from './ReturnProductInfoCard';
import { DeliveryCard, ReturnCard } from './WorkCards';

const TEXTS = 'screens/MyDeliveries/components/ReturnsOrders';

/**
 * The line lies at the middle of a canvas 2 high, so its default stroke of 1 covers 0.5 to 1.5 and
 * is not clipped. It is hidden from screen readers, being mere decoration.
 */
function Dashes() {
  return (
    <View style={look.filling}>
      <Svg aria-hidden width="100%" height={2}>
        <Line x1={0} y1={1} x2="100%" y2={1} stroke={colors.silver} strokeDasharray="4 4" />
      </Svg>
    </View>
  );
}

/**
 * Stands between two hubs, so it is drawn above every row but the first.
 */
function NextHub() {
  const t = useT();
  return (
    <View style={[look.row, styles.separator]}>
      <Dashes />
      <Typography variant="caption_1" style={[styles.pill, look.label]}>
        {t(`${TEXTS}/sectionHeader`)}
      </Typography>
      <Dashes />
    </View>
  );
}

/**
 * A hub without deliveries still gets a notice in place of the card, and its returns are shown
 * below either one.
 */
function HubCards({ spoke, date }: { spoke: Spoke; date?: string | null }) {
  const t = useT();
  const { deliveryDetails, returnDetails, deliveryBoyInfo, spokeName } = spoke;
  // The tab selects the cards' texts and goes along to the day list. A missing date is left as it
  // is here, and the card puts in the current day when pressed.
  const place = { tab: 'Current day', date, spokeName } as const;
  return (
    <>
      {deliveryDetails ? (
        <DeliveryCard details={deliveryDetails} partner={deliveryBoyInfo} place={place} />
      ) : (
        <DayNotice
          picture={<NoDeliveryDrawing />}
          title={t(`${TEXTS}/title`)}
          message={t(`${TEXTS}/desc`)}
          style={look.card}
        />
      )}
      {!!returnDetails && <ReturnCard details={returnDetails} place={place} />}
    </>
  );
}

/** The Today tab: the work from each hub. */
export function ReturnsOrders() {
  const load = useLoad(async () => ({ data: recordOf(await getTodaysDeliveries()) }), [], {
    follows: ['deliveries'],
  });
  // Before the first answer there is no data, so the empty object leaves all three undefined and
  // the rows empty.
  const { state, date, spokeDetails } = load.data ?? {};
  // The state outweighs the hubs: a reply with `Vacationing` and one hub gives no rows, and the
  // notice takes their place. The header reads these rows too, so it does not speak of returns on
  // such a day.
  const rows = state === 'Rescheduled' || state === 'Vacationing' ? [] : recordsIn(spokeDetails);

  return (
    <PagedFeed
      pullsToRefresh
      paging={{ ...load, rows }}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={<ReturnProductInfoCard data={rows} />}
      renderItem={({ item, index }) => (
        <View testID="todays-work">
          {index > 0 && <NextHub />}
          <HubCards spoke={item} date={date} />
        </View>
      )}
      empty={<NoUpdates deliveryState={state} />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  separator: { marginHorizontal: 16, marginVertical: 12 },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 13,
    backgroundColor: colors.lineColor,
  },
});
