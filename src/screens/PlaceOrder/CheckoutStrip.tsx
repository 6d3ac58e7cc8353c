import { StyleSheet, View } from 'react-native';

import { CheckRow } from '@/components/ui/forms/CheckRow';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

import { SumStrip, type SumStripProps } from './SumStrip';

type Props = SumStripProps & {
  showOosWarning?: boolean;
  isWhatsappOpted: boolean;
  setWhatsappOpted: (isOpted: boolean) => void;
};

export function CheckoutStrip({
  showOosWarning,
  isWhatsappOpted,
  setWhatsappOpted,
  ...sum
}: Props) {
  const t = useT();
  const hasOptedIn = useAppSelector((state) => selectUser(state).whatsapp_opted_in === true);
  const warning = sum.strip.minCartWarning;

  return (
    <SumStrip {...sum} disabled={sum.disabled || !!warning?.show} isGreyed={showOosWarning}>
      {!!warning?.show && (
        <View style={[styles.above, styles.warning]}>
          <CachedImage source={warning.icon} resizeMode="contain" style={styles.icon} />
          <Typography variant="body_text_3" style={styles.text}>
            {warning.text}
          </Typography>
        </View>
      )}
      {!warning?.show && !hasOptedIn && (
        <CheckRow
          checked={isWhatsappOpted}
          color={colors.darkVeil}
          label={t('screens/PlaceOrder/PlaceOrderView/subscribeForWA')}
          disabled={sum.isBusy}
          onToggle={() => setWhatsappOpted(!isWhatsappOpted)}
          style={styles.above}
          labelStyle={styles.text}
        />
      )}
    </SumStrip>
  );
}

const styles = StyleSheet.create({
  above: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.fadedWhite },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  icon: { width: normalize(15), height: normalize(15) },
  text: { flex: 1, color: colors.white },
});
