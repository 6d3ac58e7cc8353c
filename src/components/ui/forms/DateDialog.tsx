import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import type { DateDialogProps } from './DateDialog.types';

/** The system's own dialog, which lies above any sheet. */
export function DateDialog({ visible, date, minimumDate, maximumDate, ...owner }: DateDialogProps) {
  const pick = useEffectEvent(owner.onPick);
  const cancel = useEffectEvent(owner.onCancel);
  // Taken once: opening it anew would throw away what the leader has chosen so far.
  const choice = useEffectEvent(() => ({ value: date, minimumDate, maximumDate }));

  useEffect(() => {
    if (!visible) return;
    let isOpen = true;
    function end(picked?: Date) {
      if (!isOpen) return;
      isOpen = false;
      if (picked) pick(picked);
      else cancel();
    }

    DateTimePickerAndroid.open({
      ...choice(),
      mode: 'date',
      onValueChange: (_, picked) => end(picked),
      onDismiss: () => end(),
      onError: () => end(),
    });
    return () => {
      if (isOpen) void DateTimePickerAndroid.dismiss('date');
      isOpen = false;
    };
  }, [visible]);

  return null;
}
