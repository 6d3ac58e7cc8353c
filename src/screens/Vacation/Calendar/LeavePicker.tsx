import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { VACATION_EVENTS } from '@/analytics/eventGroups';
import { LoaderButton } from '@/components/ui/buttons/LoaderButton';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { type CalendarDay, MonthCalendar } from '@/components/ui/forms/MonthCalendar';
import { useT } from '@/i18n';
import { writeDay } from '@/i18n/dates';
import { useDates, useToday } from '@/i18n/useDates';
import { showToast } from '@/platform/toast';
import { colors } from '@/theme/colors';

import { BottomBar } from '../components/BottomBar';
import { LeaveBalanceCard } from '../components/LeaveBalanceCard';
import { LeaveInfo } from '../components/LeaveInfo';
import type { LeaveProps } from '../components/LeaveScreen';
import { DayCell } from './DayCell';
import { type DayMark, dayMarksOf, FREE_DAY } from './dayMarks';
import { NoLeaveNotice } from './NoLeaveNotice';
import { daysIn, NO_DAYS, notBefore, onlyDay, toggled } from './selection';
import { useSubmitLeave } from './useSubmitLeave';

const MONTHS_AHEAD = [0, 1, 2];

type Props = LeaveProps & {
  /** The leave that is moved, in an edit. */ moved?: { day: string; type: unknown };
};

export function LeavePicker({ details, hint, moved }: Props) {
  const t = useT();
  const unlessSending = useUnlessSending();
  const { getHardDayMonth } = useDates();
  // `useToday` counts the days from 1970 on.
  const today = new Date(1970, 0, 1 + useToday());
  const [chosen, setSelection] = useState(moved ? onlyDay(moved.day, moved.type) : NO_DAYS);
  const selection = notBefore(writeDay(today), chosen);
  const barHeight = useRef(0);
  const [closedDay, setClosedDay] = useState<DayMark>();
  const { submit, isBusy } = useSubmitLeave({
    details,
    movedDay: moved?.day,
    onEnd: () => setSelection(NO_DAYS),
  });
  const { labels, can_apply_until: lastDay } = details;
  const marks = dayMarksOf(details, selection, today);
  const days = daysIn(selection);

  // Its button would take the taps that fall on a toast.
  const tell = (text?: string | null) =>
    showToast('info', text, undefined, 'bottom', barHeight.current);

  function toggle(day: string) {
    const next = toggled(selection, day, details);
    if (next) {
      setSelection(next);
      trackEvent(VACATION_EVENTS.MARK_LEAVE);
    } else if (days.length > 0) {
      // With nothing to choose at all, the balance card says so already.
      tell(labels?.limit_exceed);
    }
  }

  function tap(day: string, mark: DayMark) {
    if (mark.status === 'cancelled_by_admin') tell(labels?.selecting_cancelled_date);
    else if (mark.status === 'today') tell(labels?.selecting_before_first_date);
    else if (mark.status === 'not_allowed') setClosedDay(mark);
    else if (moved) setSelection(onlyDay(day, moved.type));
    else if (mark.status !== 'already_taken') toggle(day);
  }

  function renderDay({ day, dayOfMonth }: CalendarDay) {
    const mark = marks.get(day) ?? FREE_DAY;
    return (
      <DayCell
        {...{ day, dayOfMonth, mark }}
        name={getHardDayMonth(day)}
        isInReach={day >= writeDay(today) && (!lastDay || day <= lastDay)}
        onPress={unlessSending(() => tap(day, mark))}
      />
    );
  }

  return (
    <>
      <LeaveBalanceCard details={details} hint={hint} />
      <ScrollView style={styles.months}>
        {MONTHS_AHEAD.map((ahead) => (
          <MonthCalendar
            key={ahead}
            month={new Date(today.getFullYear(), today.getMonth() + ahead)}
            renderDay={renderDay}
          />
        ))}
      </ScrollView>
      <BottomBar
        onLayout={({ nativeEvent }) => void (barHeight.current = nativeEvent.layout.height)}
      >
        {moved && <LeaveInfo text={t('screens/Vacation/index/updateInfo')} />}
        {!moved && days.length === 0 && <LeaveInfo text={labels?.select_date} />}
        <LoaderButton
          text={t(`screens/Vacation/index/${moved ? 'update' : 'submit'}`)}
          disabled={days.length === 0}
          loading={isBusy}
          onPress={() => submit(days)}
        />
      </BottomBar>
      {closedDay && (
        <NoLeaveNotice
          rule={labels?.selecting_no_leave_date}
          occasion={closedDay.occasion}
          onClose={() => setClosedDay(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ months: { backgroundColor: colors.white } });
