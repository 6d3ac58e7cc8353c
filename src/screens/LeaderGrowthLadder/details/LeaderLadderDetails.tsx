/*
 * Shows one level: its targets, its rewards, and then the terms if it is locked or the previous
 * month's statistics if it isn't. The level and the statistics come from the route's parameters,
 * and nothing is requested here. The locked flag is worked out in one place and handed down, so
 * that the header, the rings and the rewards agree.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LGL } from '@/analytics/eventGroups';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { ladderStyles } from '../cards/ladderStyles';
import { LevelTitle } from '../cards/LevelTitle';
import { PreviousMonthStats } from '../cards/PreviousMonthStats';
import { RewardList } from '../cards/RewardList';
import { TargetRings } from '../cards/TargetProgressRing';
import { TnC } from './TnC';

const TEXTS = 'screens/LGL/LeaderLadderDetails';

/**
 * A locked level's name gets the unlock wording in front of it, and LevelTitle adds the lock.
 */
function LevelDetailsHeader({ name, locked }: { name: string; locked: boolean }) {
  const t = useT();
  const { goBack } = useAppNavigation();
  return (
    <View style={[ladderStyles.row, styles.header]}>
      <BackButton onPress={goBack} />
      <LevelTitle title={locked ? `${t(`${TEXTS}/unlock`)} ${name}` : name} locked={locked} />
    </View>
  );
}

export function LeaderLadderDetails() {
  const t = useT();
  const params = useRouteParams<'LeaderLadderDetails'>();
  // With no usable level an empty object stands in: the name is empty, the lists are undefined,
  // and the screen still draws its frame and headings.
  const level = unlessText(params.data) ?? {};
  const name = level.name ?? '';
  // Locked unless told otherwise. Both false and the text "false" unlock, while a missing
  // parameter becomes "undefined" and counts as locked. useOpenLevel depends on this, as it sends
  // no such parameter.
  const locked = String(params.locked) !== 'false';

  // Reported as the screen opens, and again if the flag changes while it is open.
  useEffect(() => trackEvent(LGL.LGL_VIEW_DETAILS, { locked }), [locked]);

  return (
    <View style={ladderStyles.page}>
      <LevelDetailsHeader name={name} locked={locked} />
      <ScrollView testID="level-details" contentContainerStyle={[ladderStyles.section, styles.end]}>
        <Typography role="heading" variant="title_18" style={styles.heading}>
          {name} {t(`${TEXTS}/targetToBecome`)}
        </Typography>
        <TargetRings targets={level.eligibility} disabled={locked} />
        <Typography role="heading" variant="title_18" style={styles.heading}>
          {name} {t(`${TEXTS}/benefitsToBecome`)}
        </Typography>
        <RewardList rewards={level.rewards} disabled={locked} />
        {locked ? (
          <TnC tnc={level.tnc} />
        ) : (
          <PreviousMonthStats widget={unlessText(params.widget)} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 60,
    gap: 4,
    paddingRight: 15,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  heading: { marginTop: 24, color: colors.mediumBlack },
  end: { paddingBottom: 24 },
});
