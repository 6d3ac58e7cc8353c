import { StyleSheet, View } from 'react-native';

import type { CartPageSection } from '@/api/records/cartPage';
import { recordsIn } from '@/api/reply';
import { useIsPaying } from '@/components/payment/paying';
import { RadioOptionList } from '@/components/ui/forms/RadioOptionList';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function SubHeader({ title }: { title?: string }) {
  return (
    <Typography role="heading" variant="body_text_2" style={styles.subHeader}>
      {title}
    </Typography>
  );
}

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

export function Bill({ section }: { section: CartPageSection<'billingDetails'> }) {
  return (
    <>
      <SubHeader title={section.title} />
      <View style={styles.panel}>
        {recordsIn(section.items).map(({ text, amount, amountGreen, borderTop }, index) => (
          <View key={index} style={[styles.billRow, borderTop && styles.totalRow]}>
            <Typography variant="body_text_3" style={styles.label}>
              {text}
            </Typography>
            <Typography
              variant={amountGreen || borderTop ? 'body_text_2' : 'body_text_3'}
              style={amountGreen ? styles.green : styles.ink}
            >
              {amount}
            </Typography>
          </View>
        ))}
      </View>
    </>
  );
}

export function ShippingDetails({ section }: { section: CartPageSection<'shippingDetails'> }) {
  return (
    <>
      <SubHeader title={section.title} />
      <View style={[styles.panel, styles.address]}>
        <Typography variant="subtitle_16" style={styles.ink}>
          {section.name}
        </Typography>
        <Typography variant="body_text_3" style={styles.ink}>
          {section.address}
        </Typography>
        {!!section.subText && (
          <Typography variant="caption_2" style={styles.muted}>
            {section.subText}
          </Typography>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  subHeader: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 8, color: colors.mediumBlack },
  panel: { paddingHorizontal: 16, backgroundColor: colors.white },
  icon: { width: 30, height: 30 },
  billRow: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  totalRow: { paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.lighterBlack },
  label: { flex: 1, color: colors.mediumBlack },
  ink: { color: colors.mediumBlack },
  green: { color: colors.plain_green },
  muted: { color: colors.lightBlack },
  address: { gap: 4, paddingTop: 12, paddingBottom: 30 },
});
