/*
 * Loads the selected customer's coupons and lists them under a field for a typed code. Asking for
 * a ticket's details puts its record into state, and that record is what makes the sheet appear;
 * clearing it takes the sheet away. Field, tickets and sheet each apply through their own function
 * of one useApplyCoupon call, so they share its busy flag. The overlay covers the page while that
 * flag is set or the list is loading.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { getCouponsForUser } from '@/api/cart';
import type { CouponRecord } from '@/api/records/cartPage';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { CouponIcon } from '@/components/cart/CouponIcon';
import { withStaleRefresh } from '@/components/refresh/withStaleRefresh';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedContact } from '@/store/slices/customer';
import { REFRESH_KEYS } from '@/store/slices/refresh';
import { colors } from '@/theme/colors';

import { AvailableCoupon } from './AvailableCoupon';
import { CouponToBeApplied } from './CouponToBeApplied';
import { ManualApplyCoupon } from './ManualApplyCoupon';
import { useApplyCoupon } from './useApplyCoupon';

/**
 * Two filters instead of a sort keep the service's order within each group and leave its list
 * untouched: A (no), B (yes), C (no) becomes B, A, C.
 */
const applicableFirst = (coupons: CouponRecord[]) => [
  ...coupons.filter((coupon) => coupon.is_applicable),
  ...coupons.filter((coupon) => !coupon.is_applicable),
];

function Coupons() {
  const t = useT();
  const userId = useAppSelector((state) => selectSelectedContact(state)?.user_id ?? '');
  // The customer's id is the dependency of the load, so the list follows a change of customer.
  const load = useLoad(() => getCouponsForUser(userId), [userId]);
  const { isApplying, applyFromList, applyFromSheet, applyTyped } = useApplyCoupon(userId);
  const [activeCoupon, setActiveCoupon] = useState<CouponRecord>();
  const coupons = applicableFirst(recordsIn(load.data?.coupons));

  // Taps count as "handled" while the keyboard is open; otherwise the first tap on a button would
  // just close it. The empty picture waits until loading has ended without a failure, so it does
  // not show beside the retry or before the first answer. A coupon without an id takes its
  // position as key.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ManualApplyCoupon onApply={applyTyped} />
      {coupons.length > 0 && (
        <Typography role="heading" variant="body_text_4" style={styles.heading}>
          {t('screens/CouponScreen/index/availableCoupons')}
        </Typography>
      )}
      {coupons.map((coupon, index) => (
        <AvailableCoupon
          key={coupon.id ?? index}
          coupon={coupon}
          onApply={applyFromList}
          onDetails={setActiveCoupon}
        />
      ))}
      {load.hasFailed && <FailedLoad onRetry={load.reload} />}
      {coupons.length === 0 && !load.isLoading && !load.hasFailed && (
        <EmptyView
          picture={<CouponIcon size={88} strokeWidth={1} />}
          title={t('screens/CouponScreen/index/couponNotAvailable')}
        />
      )}
      <CouponToBeApplied
        activeCoupon={activeCoupon}
        onApply={applyFromSheet}
        onClose={() => setActiveCoupon(undefined)}
      />
      <LoadingOverlay loading={load.isLoading || isApplying} veilColor={colors.modalBg} />
    </ScrollView>
  );
}

export const CouponScreen = withStaleRefresh(REFRESH_KEYS.refresh.coupons)(Coupons);

/**
 * With flexGrow the content is at least as tall as the page, even when the list is short or empty.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.primaryBg },
  content: { flexGrow: 1, gap: 15, padding: 15 },
  heading: { color: colors.lightBlack },
});
