import { StyleSheet, View } from 'react-native';

import type { VacationDetails } from '@/api/records/vacation';
import { recordsIn } from '@/api/reply';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { LeaveTitle } from '../components/LeaveTitle';
import { Chips, Section } from './Section';
import { UpcomingDates } from './UpcomingDates';

export function PreviousLeaves({ details }: { details: VacationDetails }) {
  const t = useT();
  const boxes = [
    { type: 'PAID' as const, days: recordsIn(details.past_paid_leaves) },
    { type: 'UNPAID' as const, days: recordsIn(details.past_unpaid_leaves) },
  ].filter(({ days }) => days.length > 0);
  if (boxes.length === 0) return null;

  return (
    <Section heading={t('screens/Vacation/index/previousLeaves')}>
      {boxes.map(({ type, days }) => (
        <View key={type} style={styles.box}>
          <LeaveTitle type={type} />
          <Chips>
            {days.map(({ vacation_date }, index) => (
              <UpcomingDates key={index} day={vacation_date} scheme="previous" />
            ))}
          </Chips>
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10, padding: 12, borderWidth: 1, borderRadius: 10, borderColor: colors.blank_grey },
});
