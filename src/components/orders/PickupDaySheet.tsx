import { StyleSheet } from 'react-native';

import type { PickupDay } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { Button } from '@/components/ui/buttons/Button';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { OrdersTexts } from './hindi';

type Props = {
  visible: boolean;
  pickupDays?: PickupDay[] | null;
  /** The day that the owner holds, or the empty text. */
  selpickupDate: string;
  setSelPickupDate: (day: string) => void;
  onPress: () => void;
  /** Asked to close. Only a submit also clears the day. */
  setShowModal: () => void;
};

function OpenSheet({ pickupDays, selpickupDate, setSelPickupDate, onPress, setShowModal }: Props) {
  const days = recordsIn(pickupDays).flatMap(({ date, date_text }) =>
    date ? { key: date, text: date_text ?? date } : [],
  );
  const submit = useFirstPress(() => {
    onPress();
    setShowModal();
    setSelPickupDate('');
  });

  return (
    <BottomSheet
      visible
      title={OrdersTexts.choosePickupDay}
      onClose={setShowModal}
      style={styles.sheet}
      contentStyle={styles.days}
      footer={
        <Button
          btnText={OrdersTexts.submitPickupDay}
          fontFamily={fontFamily.semiBold}
          buttonWidth="100%"
          borderRadius={6}
          // Overnight, the day may have gone from the list.
          disabled={!days.some(({ key }) => key === selpickupDate)}
          containerStyle={styles.submit}
          onPress={submit}
        />
      }
    >
      <RadioOptionList
        radioOptions={days}
        default={selpickupDate}
        setSelectedOption={setSelPickupDate}
      />
    </BottomSheet>
  );
}

export function PickupDaySheet(props: Props) {
  return props.visible && <OpenSheet {...props} />;
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: normalize(20), borderTopRightRadius: normalize(20) },
  days: {
    paddingBottom: 4,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
  },
  submit: { marginTop: 12 },
});
