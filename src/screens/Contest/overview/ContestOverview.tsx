/*
 * Loads one contest and shows its widgets, with a countdown bar at the bottom while a start date
 * is given. The id from the route goes into the request, the answer arrives through the store, and
 * `WidgetList` draws it. What the widgets need to know about this visit is kept here, above the
 * list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/api/reply';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { isOn } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { contestActions, contestDetailsSelector } from '@/store/slices/contest';
import type { ContestStartCountdown } from '@/store/slices/contestViews';
import { colors } from '@/theme/colors';

import { ContestPage, ContestSpinner } from '../ContestPage';
import { contestStyles } from '../contestStyles';
import { useOwnContest } from '../useOwnContest';
import { WidgetList } from './WidgetList';

/**
 * With `time_flag` set, `final_date` is placed inside a translated sentence; without it, it is put
 * before the words for days to go, so a value of 3 reads as 3 followed by those words.
 */
function CountdownBar({ final_date, time_flag }: ContestStartCountdown) {
  const t = useT();
  return (
    <View style={[contestStyles.row, styles.bar]}>
      <Icon name="clock" color={colors.lightOrange} />
      <Typography variant="subtitle_16" numberOfLines={1} style={styles.countdown}>
        {time_flag
          ? t('screens/Contest/remainingTimeMessage', { time: final_date })
          : `${final_date} ${t('screens/Contest/daysToGo')}`}
      </Typography>
    </View>
  );
}

function Overview({ contest_id, isPastContest }: { contest_id: Id; isPastContest: boolean }) {
  const t = useT();
  const dispatch = useDispatch();
  const { data, api } = useAppSelector(contestDetailsSelector);
  const ask = () => dispatch(contestActions.getContestDetailsContest.pending({ contest_id }));
  const asked = useOwnContest('contestDetails', contest_id, ask);
  // These two flags live here because a spinner can take the list's place and unmount it. They go
  // from false to true and don't go back during a visit.
  const [journeyVisible, setJourneyVisible] = useState(false);
  const [hasShownResult, setHasShownResult] = useState(false);
  const onResultShown = () => setHasShownResult(true);

  // What an earlier visit has left is not shown, but what this one shows stays until the answer comes.
  const [hasCome, setHasCome] = useState(false);
  // Until this visit has asked, the store may hold another contest's details, so that counts as
  // waiting too.
  const isComing = !asked || api.pending;
  // Set during render, so React renders again at once with the new value. The `!hasCome` check is
  // what ends that loop.
  if (!isComing && !hasCome) setHasCome(true);
  // On a reload after a first answer, the page stays as long as it has a name to show. A retry
  // after a failed load without a name gets the spinner.
  if (isComing && !(hasCome && asked && data.contest_name)) return <ContestSpinner />;
  return (
    <ContestPage underSky title={data.contest_name || t('screens/Contest/Contest')}>
      {data.contest_name || data.list_items?.length ? (
        <WidgetList
          details={data}
          visit={{ contest_id, isPastContest, journeyVisible, hasShownResult, onResultShown }}
          onJourneySeen={() => setJourneyVisible(true)}
        />
      ) : (
        <FailedLoad onRetry={ask} />
      )}
      {data.contest_start_date && <CountdownBar {...data.contest_start_date} />}
    </ContestPage>
  );
}

export function ContestOverview() {
  const { contest_id = 0, isPastContest } = useRouteParams<'ContestOverview'>();
  // The key remounts the page when the id changes, so the flags of one contest don't carry over to
  // the next. Without an id in the route, 0 is used.
  return <Overview key={contest_id} contest_id={contest_id} isPastContest={isOn(isPastContest)} />;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 64,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.profileNavy,
  },
  countdown: { flexShrink: 1, color: colors.white },
});
