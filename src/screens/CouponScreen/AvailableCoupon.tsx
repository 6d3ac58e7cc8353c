import { StyleSheet, View } from 'react-native';

import type { CouponRecord } from '@/api/records/cartPage';
import { listOf } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getShortMonthName, readDate, twoDigits } from '@/i18n/dates';
import { colors } from '@/theme/colors';

import { type CouponProps, CouponTicket } from './CouponTicket';

/** "Mar 05 2024", in both languages. */
function lastDayOf({ valid_to }: CouponRecord) {
  const date = readDate(valid_to);
  if (!date) return '';
  return `${getShortMonthName(date)} ${twoDigits(date.getDate())} ${date.getFullYear()}`;
}

type Props = CouponProps & { onDetails: (coupon: CouponRecord) => void };

export function AvailableCoupon({ coupon, onApply, onDetails }: Props) {
  const t = useT();
  const hasTerms = listOf(coupon.coupon_terms).length > 0;

  return (
    <View testID="coupon" style={styles.card}>
      <View style={styles.head}>
        <Typography variant="body_text_2" style={styles.title}>
          {coupon.coupon_title}
        </Typography>
        {hasTerms && (
          <Touchable onPress={() => onDetails(coupon)} style={styles.link}>
            <Typography variant="caption_1" style={styles.linkText}>
              {t('screens/CouponScreen/AvailableCoupon/viewDetail')}
            </Typography>
            <Icon name="chevronRight" size={14} color={colors.primary} strokeWidth={2.5} />
          </Touchable>
        )}
      </View>
      <CouponTicket coupon={coupon} onApply={onApply} />
      {hasTerms && !!coupon.coupon_description && (
        <Typography variant="body_text_3">{coupon.coupon_description}</Typography>
      )}
      <Typography variant="caption_2" style={styles.validity}>
        <Typography variant="caption_1">{lastDayOf(coupon)}</Typography>{' '}
        {t('screens/CouponScreen/AvailableCoupon/validUpTo')}
      </Typography>
      {!coupon.is_applicable && !!coupon.invitation_message && (
        <Typography variant="body_text_3" style={styles.invitation}>
          {coupon.invitation_message}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.lighterBlack}`,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  link: { minHeight: 40, flexDirection: 'row', alignItems: 'center', marginVertical: -10 },
  linkText: { color: colors.primary },
  validity: { color: colors.lightBlack },
  invitation: { color: colors.plain_red },
});
