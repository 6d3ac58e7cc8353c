import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UpcomingLeave } from '@/api/records/vacation';
import { recordsIn } from '@/api/reply';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { LeaveDaySheet } from '../components/LeaveDaySheet';
import { LeaveInfo } from '../components/LeaveInfo';
import type { LeaveProps } from '../components/LeaveScreen';
import { Chips, Section } from './Section';
import { UpcomingDates } from './UpcomingDates';
import { useDeleteLeave } from './useDeleteLeave';

export function UpcomingLeaves({ details, hint }: LeaveProps) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const deleteLeave = useDeleteLeave();
  const [leaveData, setLeaveData] = useState<UpcomingLeave>();
  const upcoming = recordsIn(details.upcoming_leaves);
  const cancelled = recordsIn(details.upcoming_cancelled_leaves);
  if (upcoming.length + cancelled.length === 0) return null;

  function openSheet(leave: UpcomingLeave) {
    hint.closeSoon();
    setLeaveData(leave);
  }

  const edit = ({ vacation_date, type }: UpcomingLeave) =>
    navigate('VacationCalendar', {
      isEdit: true,
      vacation_date: vacation_date ?? '',
      type: type ?? '',
    });

  return (
    <Section heading={t('screens/Vacation/index/upcomingLeaves')}>
      {upcoming.length > 0 && (
        <>
          <Chips>
            {upcoming.map((leave, index) => (
              <UpcomingDates
                key={index}
                day={leave.vacation_date}
                scheme={leave.type === 'PAID' ? 'paid' : 'unpaid'}
                onEdit={leave.editable === false ? undefined : () => openSheet(leave)}
              />
            ))}
          </Chips>
          <LeaveInfo text={details.labels?.delete_edit_text} />
          {cancelled.length > 0 && <View style={styles.dottedLine} />}
        </>
      )}
      {cancelled.map(({ vacation_date, deleted_reason }, index) => (
        <Fragment key={index}>
          <UpcomingDates day={vacation_date} scheme="cancelled" />
          <LeaveInfo text={deleted_reason} color={colors.plain_red} />
        </Fragment>
      ))}
      {leaveData && (
        <LeaveDaySheet
          leaveData={leaveData}
          onEdit={edit}
          onDelete={(leave) => void deleteLeave(leave)}
          onClose={() => setLeaveData(undefined)}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  dottedLine: {
    marginVertical: 4,
    borderTopWidth: 1,
    borderStyle: 'dotted',
    borderColor: colors.silver,
  },
});
