import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { DateDialog } from '@/components/ui/forms/DateDialog';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { writeDay } from '@/i18n/dates';
import { colors, designColors } from '@/theme/colors';

type Props = {
  title: string;
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Told the box's date whenever the dialog closes, also when none was picked. */
  handleDateChanged: (date: Date) => void;
};

const EARLIEST = new Date(1950, 0, 1);

export function DateField({
  title,
  date,
  minimumDate = EARLIEST,
  maximumDate,
  handleDateChanged,
}: Props) {
  const [isAsking, setAsking] = useState(false);
  const written = writeDay(date).split('-').reverse().join('/');

  function take(chosen: Date) {
    setAsking(false);
    handleDateChanged(chosen);
  }

  return (
    <View style={styles.field}>
      <Typography variant="caption_2" style={styles.title}>
        {title}
      </Typography>
      <Touchable
        aria-label={`${title} ${written}`}
        onPress={() => setAsking(true)}
        style={styles.box}
      >
        <Typography variant="body_text_3">{written}</Typography>
        <Icon name="calendar" size={20} color={colors.primary} />
      </Touchable>
      <DateDialog
        visible={isAsking}
        date={date}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onPick={take}
        onCancel={() => take(date)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: 4 },
  title: { color: colors.lightBlack },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: designColors.gray4,
    borderRadius: 8,
  },
});
