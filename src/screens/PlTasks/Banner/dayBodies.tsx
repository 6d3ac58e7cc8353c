/*
 * Holds the three bodies of the day's card: customers waiting, work under way and all done. Each
 * draws from the counts it is given, and the card decides which one is shown. Only the one for
 * work under way follows the clock, to tell how much of the day is left.
 */
import { StyleSheet, View } from 'react-native';

import { useClock } from '@/behaviour/useClock';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { type Translate, useT } from '@/i18n';
import { colors } from '@/theme/colors';

import type { Counts } from '../counts';
import { DayArc } from '../gauges';
import { TaskIcon, Trophy } from '../pictures';
import { taskStyles } from '../taskStyles';

/**
 * Hour 24 of today is the next midnight in the device's own time zone. Whole minutes are cut, not
 * rounded, and so are the hours: at 22:30 there are 90 minutes left, shown as 1 hour. From 60
 * minutes up it names hours, below that minutes, down to 0 in the last minute.
 */
export function timeToMidnight(now: number, t: Translate) {
  const minutes = Math.floor((new Date(now).setHours(24, 0, 0, 0) - now) / 60_000);
  return minutes >= 60
    ? `${Math.floor(minutes / 60)} ${t('components/PlTaskHomeBanner/hoursRemaing')}`
    : `${minutes} ${t('components/PlTaskHomeBanner/minutesRemaing')}`;
}

/**
 * One of the two counts may be 0, since the card asks only that their sum is above it.
 */
export function WaitingCustomers({ carts, cashbacks }: { carts: number; cashbacks: number }) {
  const t = useT();

  // A plain function called in place, not a component: it must not use hooks.
  const column = (icon: 'interestedCustomer' | 'wallet', count: number, label: string) => (
    <View style={styles.column}>
      <View style={taskStyles.row}>
        <TaskIcon name={icon} onWhite />
        <Typography variant="heading_24" style={taskStyles.white}>
          {count}
        </Typography>
      </View>
      <Typography variant="body_text_4" style={[taskStyles.white, styles.centred]}>
        {label}
      </Typography>
    </View>
  );

  return (
    <View style={styles.band}>
      {column('interestedCustomer', carts, t('components/PlTaskHomeBanner/cartCustomer'))}
      {column('wallet', cashbacks, t('components/PlTaskHomeBanner/cashbackCustomers'))}
    </View>
  );
}

export function UnderWay({ counts }: { counts: Counts }) {
  const t = useT();
  // Worked out anew on each render, so the text moves on whenever the clock gives a new time.
  const timeLeft = timeToMidnight(useClock(), t);
  return (
    <>
      <DayArc counts={counts} ink={colors.mediumBlack} />
      <View style={styles.pill}>
        <Icon name="clock" size={14} strokeWidth={2.2} color={colors.primary} />
        <Typography variant="caption_1" style={styles.timeLeft}>
          {timeLeft}
        </Typography>
      </View>
    </>
  );
}

/**
 * The count is laid over the trophy by its absolute position, 34 from the top. That offset goes
 * with the size of 140, so change them together.
 */
export function AllDone({ counts: { done, total } }: { counts: Counts }) {
  return (
    <View style={styles.trophy}>
      <Trophy size={140} />
      <Typography variant="title_20" style={[taskStyles.white, styles.onTrophy]}>
        {`${done}/${total}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.storyTrack,
    backgroundColor: colors.lighterBlack,
  },
  column: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 6 },
  centred: { textAlign: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    marginTop: 10,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 13,
    backgroundColor: colors.white,
  },
  timeLeft: { color: colors.primary },
  trophy: { alignItems: 'center' },
  onTrophy: { position: 'absolute', top: 34 },
});
