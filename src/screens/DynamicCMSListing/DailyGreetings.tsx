import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TrackEvent, trackEvent } from '@/analytics/AnalyticsTracker';
import { DPG_EVENTS } from '@/analytics/eventGroups';
import { bodyOf } from '@/api/outcome';
import { getCMSEntityById, getPDG, resetPlCache } from '@/api/pages';
import type { Id } from '@/api/reply';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { LoadedPage, usePageLoad } from '@/components/cms/LoadedPage';
import { PageNotFound } from '@/components/pageNotFound/PageNotFound';
import { readToday } from '@/i18n/useDates';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

const FORWARDED: string[] = [DPG_EVENTS.DPG_SAVE, DPG_EVENTS.DPG_SHARE, DPG_EVENTS.DPG_BANNER_TAP];

const trackGreeting: TrackEvent = (name) => {
  if (FORWARDED.includes(name)) trackEvent(name, {});
};

/**
 * The service makes the day's greetings for this leader, and must then forget yesterday's page.
 * Gives the day that they are for.
 */
async function prepareGreetings(id: Id) {
  bodyOf(await getPDG());
  bodyOf(await resetPlCache());
  bodyOf(await getCMSEntityById({ id }));
  return readToday();
}

function Greetings({ id, day }: { id: Id; day: number }) {
  useEffect(() => trackEvent(DPG_EVENTS.DPG_LANDING, {}), []);
  // Asked anew for each day: what it loads by itself at midnight is still yesterday's page.
  return <CmsEntityLoader key={day} id={id} trackEvent={trackGreeting} fillsScreen />;
}

function PreparedGreetings({ id }: { id: Id }) {
  const prepared = usePageLoad(() => prepareGreetings(id));
  return <LoadedPage load={prepared}>{(day) => <Greetings id={id} day={day} />}</LoadedPage>;
}

export function DailyGreetings() {
  const { entityId = '' } = useRouteParams<'DailyGreetings'>();
  if (!entityId) return <PageNotFound />;
  return (
    <View style={styles.page}>
      <PreparedGreetings key={entityId} id={entityId} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
