import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WalletPeriod } from '@/api/records/wallet';
import { useT } from '@/i18n';
import { readDate } from '@/i18n/dates';

import { DateField } from './DateField';

type Props = {
  dates: WalletPeriod;
  handleDateChanged: (kind: keyof WalletPeriod, date: Date) => void;
};

/** What the two boxes show: today for a bound that is missing. */
export const getDates = ({ fromDate, toDate }: WalletPeriod, today: Date) =>
  [readDate(fromDate) ?? today, readDate(toDate) ?? today] as const;

/** "From" may be moved beyond "to": neither date changes the other, and both are applied as chosen. */
export function DatePicker({ dates, handleDateChanged }: Props) {
  const t = useT();
  const [today] = useState(() => new Date());
  const [from, to] = getDates(dates, today);

  return (
    <View style={styles.boxes}>
      <DateField
        title={t('components/DatePicker/from')}
        date={from}
        maximumDate={today}
        handleDateChanged={(date) => handleDateChanged('fromDate', date)}
      />
      <DateField
        title={t('components/DatePicker/to')}
        date={to}
        minimumDate={from}
        handleDateChanged={(date) => handleDateChanged('toDate', date)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ boxes: { flexDirection: 'row', gap: 16, marginTop: 4 } });
