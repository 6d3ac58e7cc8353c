/*
 * Shows the title, the ticket and the terms of the coupon it is given, in a sheet over the page.
 * The parent holds the open or closed state by passing a coupon or none, and onClose asks it to
 * clear that coupon.
 */
import { StyleSheet } from 'react-native';

import type { CouponRecord } from '@/api/records/cartPage';
import { listOf } from '@/api/reply';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { type CouponProps, CouponTicket } from './CouponTicket';

type Props = Pick<CouponProps, 'onApply'> & { activeCoupon?: CouponRecord; onClose: () => void };

/** One coupon with its terms. */
export function CouponToBeApplied({ activeCoupon, onApply, onClose }: Props) {
  const t = useT();
  // This return has to stay below useT, because hooks must run in the same order on every render.
  // Past it the sheet can simply be "visible".
  if (!activeCoupon) return null;

  // Applying does not call onClose, so a refused coupon stays open with its terms.
  return (
    <BottomSheet
      visible
      testID="coupon-details"
      title={t('screens/CouponScreen/CouponToBeApplied/offerDetails')}
      onClose={onClose}
      contentStyle={styles.content}
    >
      <Typography variant="body_text_2">{activeCoupon.coupon_title}</Typography>
      <CouponTicket coupon={activeCoupon} onApply={onApply} />
      <Typography variant="body_text_2" style={styles.heading}>
        {t('screens/CouponScreen/CouponToBeApplied/couponTnC')}
      </Typography>
      {listOf(activeCoupon.coupon_terms).map((term, index) => (
        <Typography key={index} variant="body_text_3" style={styles.term}>
          • {term}
        </Typography>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8 },
  heading: { marginTop: 12 },
  term: { color: colors.lightBlack },
});
