import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { COUPON_FLOW_EVENTS } from '@/analytics/eventGroups';
import { removeCouponCode } from '@/api/cart';
import type { CartPageSection } from '@/api/records/cartPage';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useIsPaying } from '@/behaviour/payment/paying';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { asCartChange } from '@/components/cart/cartChanges';
import { reloadChosenCart } from '@/components/cart/chosenCustomer';
import { CouponIcon } from '@/components/cart/CouponIcon';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { getAddedProductListIds, selectCart } from '@/store/slices/cart';
import { colors, designColors } from '@/theme/colors';

type Props = { section: CartPageSection<'applyCouponCode'>; customerId: Id };

function AppliedCoupon({ section, customerId }: Props) {
  const t = useT();
  const isPaying = useIsPaying();
  const { run, isBusy } = useOneAtATime();
  const isValid = section.is_coupon_valid;

  async function remove() {
    if (await ifAccepted(asCartChange(removeCouponCode({ user_id: customerId }))))
      reloadChosenCart(customerId);
  }

  return (
    <View style={[styles.row, isValid ? styles.valid : styles.invalid]}>
      <View style={styles.words}>
        <Typography variant="body_text_2">{section.applied_coupon_code}</Typography>
        <Typography
          variant="body_text_3"
          style={{ color: isValid ? colors.plain_green : colors.plain_red }}
        >
          {section.text}
        </Typography>
      </View>
      <Touchable
        aria-label={t('screens/PlaceOrder/PlaceOrderView/removeCoupon')}
        aria-busy={isBusy}
        disabled={isPaying}
        onPress={() => run(remove)}
        style={styles.cross}
      >
        {isBusy ? <Spinner size="small" /> : <Icon name="close" size={20} />}
      </Touchable>
    </View>
  );
}

function CouponInvitation({ section }: Pick<Props, 'section'>) {
  const { navigate } = useAppNavigation();
  const isPaying = useIsPaying();
  const cart = useAppSelector(selectCart);

  function openCoupons() {
    const fields = { cart_value: section.total ?? '', ...getAddedProductListIds(cart) };
    trackEvent(COUPON_FLOW_EVENTS.APPLY_COUPON, fields);
    navigate('CouponScreen', fields);
  }

  return (
    <Touchable disabled={isPaying} onPress={openCoupons} style={styles.row}>
      <CouponIcon />
      <Typography variant="body_text_2" style={styles.words}>
        {section.text}
      </Typography>
      <Icon name="chevronRight" color={colors.primary} />
    </Touchable>
  );
}

export const ApplyCouponRow = (props: Props) =>
  props.section.applied_coupon_code ? (
    <AppliedCoupon {...props} />
  ) : (
    <CouponInvitation {...props} />
  );

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  valid: { backgroundColor: designColors.green3 },
  invalid: { backgroundColor: designColors.softPink2 },
  words: { flex: 1 },
  cross: { padding: 12, marginRight: -12 },
});
