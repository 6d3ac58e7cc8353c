/*
 * Opens each kind of sheet and modal from a row of triggers, filled with sample data. One state
 * value names the open sheet, and each sheet compares it with its own name. The date dialog is
 * nested in the dragged sheet and has a flag of its own, because both are on show together.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { OrderItemsModal } from '@/components/orderItems/OrderItemsModal';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { DateDialog } from '@/components/ui/forms/DateDialog';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { CenteredModal } from '@/components/ui/modals/CenteredModal';
import { Typography } from '@/components/ui/text/Typography';
import { writeDay } from '@/i18n/dates';

import { samplePicture } from '../samplePicture';
import { Specimen } from '../Specimen';
import { Trigger } from '../Trigger';
import { useSample } from '../useSample';

/**
 * These names are trigger labels, keys and the type of the open state at once, so a misspelt
 * comparison below fails to compile.
 */
const SHEETS = ['Dragged sheet', 'CenteredModal', 'OrderItemsModal'] as const;
/**
 * Months count from zero: 4 is May, so the dialog's limit is 31 May 2026.
 */
const LAST_DAY = new Date(2026, 4, 31);

/**
 * Against the fixed mrp of 120, the prices cover a lower one (99), an equal one (120) and a
 * fraction (85.5). Quantities run from 1 to 6.
 */
const ITEMS = [99, 120, 85.5, 60, 110, 45].map((price, index) => ({
  product_name_hi: 'चक्की का ताज़ा आटा, पूरे गेहूँ से बना, 5 किलो',
  product_name_en: 'Fresh stone-ground flour of whole wheat, 5 kg',
  product_image: samplePicture({ motif: 'basket', colours: 'saffron' }),
  quantity: index + 1,
  mrp: 120,
  price,
}));

export function Sheets() {
  const sample = useSample();
  // Undefined means that none is open. A single value keeps two of the three from being open
  // together.
  const [open, setOpen] = useState<(typeof SHEETS)[number]>();
  const [date, setDate] = useState(new Date(2026, 4, 9));
  const [asksDate, setAsksDate] = useState(false);
  // Held here and not inside the modal, so the count outlasts closing and reopening it.
  const [presses, setPresses] = useState(0);
  // Also passed as setVisible. It ignores its argument, so whatever value a modal hands over, the
  // modal closes.
  const close = () => setOpen(undefined);
  const words = sample('noLeave');

  return (
    <>
      <Specimen name="BottomSheet with DateDialog, CenteredModal, OrderItemsModal" row>
        {SHEETS.map((name) => (
          <Trigger key={name} name={name} onPress={() => setOpen(name)} />
        ))}
      </Specimen>

      <BottomSheet
        closeOnDrag
        visible={open === 'Dragged sheet'}
        title={writeDay(date)}
        onClose={close}
      >
        <Trigger name="DateDialog" onPress={() => setAsksDate(true)} />
        <DateDialog
          visible={asksDate}
          date={date}
          maximumDate={LAST_DAY}
          onPick={(picked) => {
            // The new date shows at once as the sheet's title, through writeDay.
            setDate(picked);
            // The dialog's visibility follows this flag alone, so a pick has to lower it just as a
            // cancel does.
            setAsksDate(false);
          }}
          onCancel={() => setAsksDate(false)}
        />
      </BottomSheet>
      <CenteredModal visible={open === 'CenteredModal'} setVisible={close}>
        <Typography variant="body_text_1" style={styles.notice}>
          {words}
        </Typography>
        <TextButton label={`Pressed: ${presses}`} onPress={() => setPresses(presses + 1)} />
      </CenteredModal>
      <OrderItemsModal
        visible={open === 'OrderItemsModal'}
        setVisible={close}
        data={ITEMS}
        user_name={sample('customerName')}
      />
    </>
  );
}

const styles = StyleSheet.create({ notice: { padding: 20 } });
