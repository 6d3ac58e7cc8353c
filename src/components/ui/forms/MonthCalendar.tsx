/*
 * Draws one month as a grid: a heading, a row of weekday names and the weeks that `weeksOf` works
 * out. What a day looks like is left to `renderDay`, which isn't called for the gaps.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/i18n';
import { writeDay } from '@/i18n/dates';
import { useDates } from '@/i18n/useDates';
import { colors } from '@/theme/colors';

import { Typography } from '../text/Typography';

/**
 * 0 is Sunday, as in `Date.getDay()`, so the names stand over the columns of `weeksOf`. The number
 * is also the end of the translation key.
 */
const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6] as const;

export type CalendarDay = { /** "2023-05-09" */ day: string; dayOfMonth: number };

type Props = {
  /** Any moment in the month. */
  month: Date;
  /** Fills a cell: a seventh of the width, and 50 high. */
  renderDay: (day: CalendarDay) => ReactNode;
};

/** Rows of seven from Sunday on, with gaps for the days of the months around. */
export function weeksOf(month: Date) {
  const dayAt = (count: number) => new Date(month.getFullYear(), month.getMonth(), count);
  // The number of gaps before the first day. May 2023 begins on a Monday, so it is 1.
  const lead = dayAt(1).getDay();
  // Day 0 of the next month is the last day of this one. It holds for December too, since month 12
  // rolls over into January.
  const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();

  return Array.from({ length: Math.ceil((lead + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday): CalendarDay | undefined => {
      // For May 2023 there are ceil((1 + 31) / 7) = 5 rows. Week 0, weekday 1 gives 0 + 1 - 1 + 1
      // = 1, and week 4, weekday 3 gives 28 + 3 - 1 + 1 = 31.
      const dayOfMonth = week * 7 + weekday - lead + 1;
      if (dayOfMonth < 1 || dayOfMonth > length) return undefined;
      return { day: writeDay(dayAt(dayOfMonth)), dayOfMonth };
    }),
  );
}

export function MonthCalendar({ month, renderDay }: Props) {
  const { getMonthYear } = useDates();
  const t = useT();

  return (
    <View>
      <Typography role="heading" variant="subtitle_16" style={styles.month}>
        {getMonthYear(month)}
      </Typography>
      <View style={styles.week}>
        {WEEKDAYS.map((weekday) => (
          <Typography key={weekday} variant="caption_2" style={styles.weekday}>
            {t(`screens/PlTask/dayName/${weekday}`)}
          </Typography>
        ))}
      </View>
      {weeksOf(month).map((days, week) => (
        <View key={week} style={styles.week}>
          {days.map((day, weekday) => (
            <View key={weekday} style={styles.cell}>
              {day && renderDay(day)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingVertical: 12, textAlign: 'center', color: colors.mediumBlack },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 6, textAlign: 'center', color: colors.lightBlack },
  cell: { flex: 1, height: 50 },
});
