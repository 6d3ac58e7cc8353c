import { StyleSheet, View } from 'react-native';

import { type CartPageSection, CartSectionKeys, sectionOf } from '@/api/records/cartPage';
import { Button } from '@/components/ui/buttons/Button';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';
import { width } from '@/theme/windowMetrics';

type Props = {
  visible: boolean;
  details: CartPageSection[] | undefined;
  onClose: () => void;
  onAddressChangeClick: () => void;
  onConfirmOrderClick: () => void;
};

const OUTLINED = {
  buttonWidth: width / 2 - 25,
  height: 40,
  borderRadius: 6,
  fontSize: 14,
  fontFamily: fontFamily.semiBold,
  buttonColor: 'transparent',
  borderColor: colors.primary,
  textColor: colors.primary,
};

/** A large item is hard to carry on, so its address is confirmed before each order. */
export function AddressConfirmationModal({ visible, details, onClose, ...press }: Props) {
  const t = useT();
  const shipping = sectionOf(details, CartSectionKeys.SHIPPING_DETAILS);
  if (!shipping) return null;

  return (
    <BottomSheet
      visible={visible}
      title={t('screens/PlaceOrder/AddressConfirmationModal/cnfmAddForDelivery')}
      onClose={onClose}
      style={styles.sheet}
      footer={
        <View style={styles.buttons}>
          <Button
            {...OUTLINED}
            btnText={t('screens/PlaceOrder/AddressConfirmationModal/changeAdd')}
            onPress={press.onAddressChangeClick}
          />
          <Button
            {...OUTLINED}
            btnText={t('screens/PlaceOrder/AddressConfirmationModal/cnfmAdd')}
            onPress={press.onConfirmOrderClick}
          />
        </View>
      }
    >
      <Typography variant="body_text_3" style={styles.name}>
        {shipping.name}
      </Typography>
      <Typography variant="body_text_3" style={styles.address}>
        {shipping.address}
      </Typography>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 230 },
  name: { color: colors.mediumBlack },
  address: { marginTop: 4, color: colors.lightBlack },
  // Clear of the order button beneath, where her finger still is.
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 48 },
});
