/*
 * Draws one contest of a list as a card that can be pressed: a banner, a status row where one
 * applies, and a strip with the lead text. The `state` comes from the list, not from the contest's
 * own dates, and it decides the status, the lead and what the next page is told. A press first
 * reports the contest to analytics and then opens its overview.
 */
import { StyleSheet, View } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import type { ContestRecord } from '@/api/records/contest';
import { useClock } from '@/behaviour/useClock';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { type DateInput, getTime } from '@/i18n/dates';
import { useDates } from '@/i18n/useDates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { CardStrip } from '../CardStrip';
import { CelebrationPicture } from '../contestDrawings';
import { contestStyles } from '../contestStyles';
import { trackContestEvent, typeLabelOf } from '../events';
import { hasPassed, timeToNextUpdate } from '../times';

type Props = { contest: ContestRecord; state: 'Live' | 'Upcoming' | 'Past' };

const SKY = [{ color: colors.darkSkyBlue }, { color: colors.veryLightSkyBlue }];

/**
 * A contest without a banner picture gets one drawn from its name and description, at the same
 * height, so cards line up either way.
 */
function Banner({ contest_banner, contest_name, description }: ContestRecord) {
  if (contest_banner) {
    return (
      <CachedImage source={{ uri: contest_banner }} resizeMode="stretch" style={styles.banner} />
    );
  }
  return (
    <View style={styles.banner}>
      <Gradient diagonal stops={SKY} />
      <View style={styles.celebration}>
        <CelebrationPicture />
      </View>
      <View style={styles.words}>
        <Typography variant="title_18" numberOfLines={3} style={[contestStyles.dark, styles.name]}>
          {contest_name}
        </Typography>
        <Typography variant="caption_2" numberOfLines={4} style={contestStyles.dark}>
          {description}
        </Typography>
      </View>
    </View>
  );
}

/**
 * A component of its own, so that a redraw caused by the clock stays within this line and doesn't
 * reach the whole card. It is mounted just for live contests that show their processing times, so
 * other cards don't use the clock at all.
 */
function NextUpdate({ at }: { at: DateInput }) {
  const t = useT();
  const language = useAppSelector(selectLanguage);
  const time = timeToNextUpdate(at, useClock(), language);

  return (
    <Typography variant="caption_2" numberOfLines={1} style={styles.update}>
      {t('screens/Contest/nextUpdateTime', { time })}
    </Typography>
  );
}

function Status({ contest, state }: Props) {
  const t = useT();
  // The times can be missing altogether; `last` and `next` are then undefined instead of the read
  // throwing.
  const { last, next } = contest.processing_times ?? {};

  // This comes before the check for a live contest, so a contest that can only be viewed shows the
  // warning in place of its update times. An upcoming one shows neither.
  if (state !== 'Upcoming' && contest.can_only_view) {
    return (
      <View style={[contestStyles.row, styles.status]}>
        <WarningTriangleIcon />
        <Typography variant="body_text_3" numberOfLines={1} style={styles.warning}>
          {t('screens/Contest/contestDetails/notEligible')}
        </Typography>
      </View>
    );
  }
  if (state !== 'Live' || !contest.show_processing_times) return null;
  return (
    <View style={[contestStyles.row, styles.status, styles.spread]}>
      <Typography variant="caption_2" numberOfLines={1} style={styles.update}>
        {`${t('screens/Contest/contestUpdateTime')} ${getTime(last)}`}
      </Typography>
      <NextUpdate at={next} />
    </View>
  );
}

export function ContestCard({ contest, state }: Props) {
  const t = useT();
  const { getDayMonthTime } = useDates();
  const { navigate } = useAppNavigation();
  // An upcoming contest says when it starts; the others invite the user to look at them.
  const lead =
    state === 'Upcoming' ? getDayMonthTime(contest.start_time) : t('screens/Contest/seeContest');
  // The same condition as in `Status`. Keep the two alike, or the spoken label and the visible
  // warning will disagree.
  const isShutOut = state !== 'Upcoming' && contest.can_only_view;
  // Parts that are false or empty are filtered out before joining, so no stray commas are read. If
  // nothing is left, the label falls back to the invitation.
  const spoken = [
    contest.contest_name,
    isShutOut && t('screens/Contest/contestDetails/notEligible'),
    lead,
  ];

  function open() {
    // Null becomes undefined, since the default id in `ContestOverview` steps in for undefined but
    // not for null.
    const contest_id = contest.contest_id ?? undefined;
    trackContestEvent(CONTEST_EVENTS.CONTEST_CLICKED, {
      contest_id,
      state,
      title: contest.contest_name,
      from_date: contest.start_time,
      to_date: contest.end_time,
      eligible: !contest.can_only_view,
      contest_type: typeLabelOf(contest.contest_type),
      payout_sent: hasPassed(contest.payout_time) ? 'Yes' : 'No',
    });
    // False for a contest opened from the live list, even if it has ended since. The overview
    // therefore also looks at `contest_ended` in the details it loads.
    navigate('ContestOverview', { contest_id, isPastContest: state === 'Past' });
  }

  return (
    <Touchable
      aria-label={spoken.filter(Boolean).join(', ') || t('screens/Contest/seeContest')}
      onPress={open}
      style={[contestStyles.card, styles.card]}
    >
      <Banner {...contest} />
      <Status contest={contest} state={state} />
      <CardStrip text={lead} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 4, marginBottom: 12 },
  banner: { width: '100%', height: 167, justifyContent: 'center' },
  celebration: { position: 'absolute', right: -8 },
  words: { width: normalize(161), marginLeft: 16, gap: 4 },
  name: { lineHeight: 25 },
  status: { height: 40, paddingHorizontal: 16 },
  spread: { justifyContent: 'space-between' },
  warning: { flex: 1, color: colors.errorRed },
  update: { flexShrink: 1, fontSize: 11, color: colors.lightBlack },
});
