/*
 * Shows the coming and the past week as lists of days through one component, `Week`, which differs
 * by its tab and by the request it is given. An answer becomes day records, past leaves are
 * filtered out, and each remaining day is drawn as a leave notice or as its cards. The tab goes
 * down with each day's date, since the cards need both for their texts and their route.
 */
import { StyleSheet, View } from 'react-native';

import { getPreviousDeliveries, getUpcomingDeliveries } from '@/api/deliveries';
import { bodyOf } from '@/api/outcome';
import type { DeliveryDaySummary } from '@/api/records/deliveryDay';
import { type Answer, recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useDates } from '@/i18n/useDates';
import { colors } from '@/theme/colors';

import { NoUpdatesIllustration } from './deliveryDrawings';
import { look } from './look';
import { DayNotice, NoUpdates } from './NoUpdates';
import { ReturnProductInfoCard } from './ReturnProductInfoCard';
import { DeliveryCard, ReturnCard } from './WorkCards';

/**
 * These are two of the keys that `Place` allows, so they choose the cards' texts and also reach
 * the day list as a parameter.
 */
type Tab = 'Upcoming' | 'Past';

const isLeave = ({ state }: DeliveryDaySummary) => state === 'Vacationing';

/**
 * Expects the date as already written for the reader, such as "10 May", and puts it into both
 * texts.
 */
function LeaveCard({ date }: { date: string }) {
  const t = useT();
  return (
    <DayNotice
      picture={<NoUpdatesIllustration />}
      title={t('screens/MyDeliveries/components/UpcomingReturnsOrders/onLeave', { date })}
      message={t('screens/MyDeliveries/components/UpcomingReturnsOrders/leaveDesc', { date })}
      style={look.card}
    />
  );
}

/**
 * Leave is checked before the details, so a leave day that still carries deliveries or returns
 * shows neither.
 */
function Day({ day, tab, isFirst }: { day: DeliveryDaySummary; tab: Tab; isFirst: boolean }) {
  const { date, deliveryDetails, returnDetails } = day;
  // The label is for reading only; the cards get the untouched `date`, because the day list takes
  // it as its parameter.
  const label = useDates().getDayMonth(date);
  return (
    <View style={[styles.day, !isFirst && styles.belowBand]}>
      <Typography variant="subtitle_16" style={[styles.label, look.strong]}>
        {label}
      </Typography>
      {isLeave(day) ? (
        <LeaveCard date={label} />
      ) : (
        <>
          {!!deliveryDetails && <DeliveryCard details={deliveryDetails} place={{ tab, date }} />}
          {!!returnDetails && <ReturnCard details={returnDetails} place={{ tab, date }} />}
        </>
      )}
    </View>
  );
}

/**
 * `ask` is a fixed function in both uses below, which suits the empty dependency list of the load.
 */
function Week({ tab, ask }: { tab: Tab; ask: () => Answer<DeliveryDaySummary[]> }) {
  async function askDays() {
    const days = bodyOf(await ask());
    // A body that is no array gives undefined, which keeps it distinct from a week without work,
    // whose empty array is valid data.
    return Array.isArray(days) ? { data: recordsIn(days) } : undefined;
  }
  const load = useLoad(askDays, [], { follows: ['deliveries', 'leave'] });
  const isAhead = tab === 'Upcoming';
  // Only coming leaves are worth a notice. They are removed before the list counts its rows: if a
  // past week starts with a leave, the next day becomes the first and gets no band above it. A
  // past week of nothing but leaves shows the empty notice.
  const rows = (load.data ?? []).filter((day) => isAhead || !isLeave(day));

  return (
    <PagedFeed
      pullsToRefresh
      paging={{ ...load, rows }}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={isAhead ? <ReturnProductInfoCard data={rows} /> : null}
      renderItem={({ item, index }) => <Day day={item} tab={tab} isFirst={index === 0} />}
      empty={<NoUpdates />}
      contentContainerStyle={styles.list}
    />
  );
}

export const UpcomingReturnsOrders = () => <Week tab="Upcoming" ask={getUpcomingDeliveries} />;

export const PrevReturnsOrders = () => <Week tab="Past" ask={getPreviousDeliveries} />;

/**
 * `belowBand` follows `day` in the style array, so its top padding of 12 replaces the 4.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 8 },
  day: { paddingTop: 4, paddingBottom: 12 },
  belowBand: { paddingTop: 12, borderTopWidth: 8, borderColor: colors.lineColor },
  label: { marginHorizontal: 16 },
});
