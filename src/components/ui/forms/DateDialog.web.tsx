/*
 * Asks for a day in a dialog around the browser's date field. The chosen day is kept as text and
 * turned into a date only when it lies within the limits, which also decides the border colour and
 * whether OK can be pressed. The owner hides the dialog after `onPick` or `onCancel`.
 */
import { type CSSProperties, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useT } from '@/i18n';
import { readDate, writeDay } from '@/i18n/dates';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { ProceedButton } from '../buttons/ProceedButton';
import { TextButton } from '../buttons/TextButton';
import { Dialog } from '../modals/Dialog';
import type { DateDialogProps } from './DateDialog.types';

function OpenDialog({ date, minimumDate, maximumDate, onPick, onCancel }: DateDialogProps) {
  const t = useT();
  // Days written year first, with four-digit years, sort as text in the order of time, so plain
  // comparison and `sort` are enough. With a least day of 2026-04-01, a date of 2026-03-10 sorts
  // first and the limit lands in the middle.
  const min = writeDay(minimumDate) || '1900-01-01';
  const max = writeDay(maximumDate) || '9999-12-31';
  // The middle one of the three: the day itself, or the limit that it is beyond.
  const [day, setDay] = useState([min, writeDay(date), max].sort()[1] ?? '');
  const title = t('components/DatePicker/selectDate');
  // A browser keeps its calendar within the limits, but not what is typed.
  const picked = day >= min && day <= max ? readDate(day) : undefined;

  // Works on a copy, so the owner's `date` stays as it was and its time of day carries over: 14:30
  // remains 14:30.
  function confirm() {
    if (!picked) return;
    const moment = new Date(date);
    // Year, month and day are set in one call. Setting the month alone on a 31st could roll over
    // into the month after.
    moment.setFullYear(picked.getFullYear(), picked.getMonth(), picked.getDate());
    onPick(moment);
  }

  return (
    <Dialog visible title={title} onClose={onCancel}>
      <input
        type="date"
        aria-label={title}
        aria-invalid={!picked}
        min={min}
        max={max}
        value={day}
        onChange={({ target }) => setDay(target.value)}
        style={{ ...FIELD, borderColor: picked ? colors.silver : colors.errorRed }}
      />
      <View style={styles.buttons}>
        <TextButton label={t('common/cancel')} color={colors.lightBlack} onPress={onCancel} />
        <ProceedButton
          text={t('common/ok')}
          disabled={!picked}
          onPress={confirm}
          buttonStyle={styles.ok}
        />
      </View>
    </Dialog>
  );
}

/** The browser's own date field, in a dialog that lies above any sheet. */
export function DateDialog(props: DateDialogProps) {
  // Mounted only while visible, so each opening starts from the current `date` and not from a day
  // left over from last time.
  return props.visible ? <OpenDialog {...props} /> : null;
}

const FIELD: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 52,
  padding: '0 12px',
  borderWidth: 1,
  borderStyle: 'solid',
  borderRadius: 10,
  fontFamily: fontFamily.regular,
  fontSize: 18,
  color: colors.mediumBlack,
  backgroundColor: colors.white,
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 20 },
  ok: { minWidth: 112, paddingHorizontal: 16 },
});
