/*
 * Draws a coupon as a ticket with its discount and code, and beside it either a button or a note
 * that it cannot be used. The record's is_applicable decides both that choice and the colour of
 * the outline. A press hands the whole record to onApply; the ticket itself sends nothing and
 * keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import type { CouponRecord } from '@/api/records/cartPage';
import { Button } from '@/components/ui/buttons/Button';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

export type CouponProps = { coupon: CouponRecord; onApply: (coupon: CouponRecord) => void };

/**
 * Turns text, numbers and missing values into a whole number: "14.6" gives 15, while undefined
 * becomes NaN and then 0.
 */
const rounded = (value: unknown) => Math.round(Number(value)) || 0;

/** All of the cart, up to a cap, is the service's way to say "so many rupees". */
function discountOf({ percentage_value, max_value }: CouponRecord) {
  const percentage = rounded(percentage_value);
  // The comparison comes after rounding. A percentage of 100 with a max_value of 50 reads "₹ 50";
  // a percentage of 15 reads "15%", whatever its cap.
  return percentage === 100 ? `₹ ${rounded(max_value)}` : `${percentage}%`;
}

/** The ticket with discount and code, and the button that applies it. */
export function CouponTicket({ coupon, onApply }: CouponProps) {
  const t = useT();
  // Outline, divider and notches take the same colour, so the ticket reads as one shape.
  const edge = { borderColor: coupon.is_applicable ? colors.primary : colors.lightMediumBlack };
  const apply = t('screens/CouponScreen/AvailableCoupon/apply');

  // The button's label adds the code, since a list of buttons that all say "Apply" could not be
  // told apart by a screen reader. The note is as wide as the button, 100, which keeps the tickets
  // aligned down the list.
  return (
    <View style={styles.line}>
      <View style={styles.ticket}>
        <View style={[styles.face, edge]}>
          <Typography variant="body_text_2">
            {discountOf(coupon)}
            <Typography variant="caption_2"> OFF</Typography>
          </Typography>
          <View style={[styles.divider, edge]} />
          <Typography variant="body_text_2" numberOfLines={1} style={styles.code}>
            {coupon.coupon_code}
          </Typography>
        </View>
        <View style={[styles.notch, styles.left, edge]} />
        <View style={[styles.notch, styles.right, edge]} />
      </View>
      {coupon.is_applicable ? (
        <Button
          btnText={apply}
          aria-label={`${apply} ${coupon.coupon_code ?? ''}`}
          buttonWidth={100}
          height={40}
          borderRadius={6}
          fontSize={14}
          onPress={() => onApply(coupon)}
        />
      ) : (
        <Typography variant="caption_1" style={styles.notAvailable}>
          {t('screens/CouponScreen/AvailableCoupon/couponNotAvailable')}
        </Typography>
      )}
    </View>
  );
}

/**
 * The notches are circles of 12 set 6 outside each side; the ticket's hidden overflow cuts off the
 * outer half. Their top of 14 centres them on the face: (40 - 12) / 2. A change to the face's
 * height has to change it too.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  ticket: { flexShrink: 1, minWidth: '50%', maxWidth: '70%', overflow: 'hidden' },
  face: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 5,
  },
  divider: { height: 22, borderLeftWidth: 1, borderStyle: 'dashed' },
  code: { flexShrink: 1 },
  notch: {
    position: 'absolute',
    top: 14,
    width: 12,
    height: 12,
    borderWidth: 1,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  left: { left: -6 },
  right: { right: -6 },
  notAvailable: { width: 100, lineHeight: 18, textAlign: 'right', color: colors.lightBlack },
});
