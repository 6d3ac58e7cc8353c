import { StyleSheet } from 'react-native';

import type { CartPageSection } from '@/api/records/cartPage';
import { recordsIn } from '@/api/reply';
import { useIsPaying } from '@/behaviour/payment/paying';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { colors } from '@/theme/colors';

import { SubHeader } from './SubHeader';

type PaymentProps = {
  section: CartPageSection<'paymentOptionsV2'>;
  chosen: string;
  onChoose: (key: string) => void;
};

export function PaymentOptions({ section, chosen, onChoose }: PaymentProps) {
  const isPaying = useIsPaying();
  const options = recordsIn(section.items).map((item) => ({
    key: item.payment_method ?? '',
    text: item.partner_name,
    subTitle: item.sub_text,
    rightIcon: <CachedImage source={item.icon} resizeMode="contain" style={styles.icon} />,
  }));
  return (
    <>
      <SubHeader title={section.title} />
      <RadioOptionList
        radioOptions={options}
        default={chosen}
        active={chosen}
        disabled={isPaying}
        setSelectedOption={onChoose}
        radionButtonContainerStyle={styles.panel}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, backgroundColor: colors.white },
  icon: { width: 30, height: 30 },
});
