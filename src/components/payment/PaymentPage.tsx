import { ScrollView, StyleSheet, View } from 'react-native';

import { rupees } from '@/api/records/money';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import type { PaymentOutcome, PaymentPageRequest } from '@/platform/paymentGateway/types';
import { colors } from '@/theme/colors';

const CHOICES: { outcome: PaymentOutcome; icon: IconName; color: string }[] = [
  { outcome: 'paid', icon: 'checkCircle', color: colors.darkGreen },
  { outcome: 'cash', icon: 'rupee', color: colors.darkGreen },
  { outcome: 'pending', icon: 'refresh', color: colors.plain_amber },
  { outcome: 'failed', icon: 'closeCircle', color: colors.errorRed },
  { outcome: 'tooSlow', icon: 'clock', color: colors.errorRed },
  { outcome: 'back', icon: 'back', color: colors.lightBlack },
];

/** The stand-in's page: one button for each way in which a payment can end. */
export function PaymentPage({ order, chosen, choose }: PaymentPageRequest) {
  const t = useT();
  return (
    <ScrollView testID="payment-page">
      <View style={styles.bill}>
        <Typography role="heading" variant="subtitle_16" style={styles.onBill}>
          {t('components/PaymentPage/title')}
        </Typography>
        <Typography variant="display2" style={styles.onBill}>
          {rupees(order.amount)}
        </Typography>
        <Typography variant="body_text_3" style={styles.onBill}>
          {[order.description, t('components/PaymentPage/order', { id: order.order_id ?? '' })]
            .filter(Boolean)
            .join(' · ')}
        </Typography>
      </View>
      <View style={styles.choices}>
        <Typography variant="subtitle_16" style={styles.words}>
          {t('components/PaymentPage/choose')}
        </Typography>
        {CHOICES.map(({ outcome, icon, color }) => (
          <Pressable
            key={outcome}
            role="button"
            testID={`payment-${outcome}`}
            disabled={chosen !== undefined}
            onPress={() => choose(outcome)}
            style={({ pressed }) => [
              styles.choice,
              (pressed || (chosen && chosen !== outcome)) && styles.faded,
            ]}
          >
            <Icon name={icon} color={color} />
            <Typography variant="body_text_1" style={[styles.words, styles.label]}>
              {t(`components/PaymentPage/${outcome}`)}
            </Typography>
            {chosen === outcome && <Spinner size="small" color={color} />}
          </Pressable>
        ))}
        <Typography variant="body_text_3" style={styles.notice}>
          {t('components/PaymentPage/notice')}
        </Typography>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bill: { paddingHorizontal: 16, paddingVertical: 20, backgroundColor: colors.ceruleanBlue },
  onBill: { color: colors.white, textAlign: 'center' },
  choices: { gap: 8, padding: 16 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.mercury,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  faded: { opacity: 0.5 },
  words: { color: colors.mediumBlack },
  label: { flex: 1 },
  notice: { marginTop: 8, color: colors.lightBlack, textAlign: 'center' },
});
