/*
 * Lets the leader rate a delivery, either for one order or in general. The route's parameters,
 * which may be missing or of the wrong type, are first brought into a usable form and handed to
 * the rating view as starting values. That view gives back the stars and options, which are sent
 * from here. Success refreshes the orders and leaves the screen, while a failure keeps it open and
 * ends the modal mode.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_ORDERS_EVENTS } from '@/analytics/eventGroups';
import { addRatingReview, addRatingReviewForOrder } from '@/api/ratings';
import { type Id, listOf } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { MOST_STARS } from '@/components/rating/StarRow';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { readDate } from '@/i18n/dates';
import { isOn, unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { useDispatch } from '@/store/hooks';
import { refetchOrderDetails } from '@/store/slices/misc';
import { getAllOrdersReq } from '@/store/slices/orders';
import { colors } from '@/theme/colors';

import { RatingView } from './RatingView';

/**
 * Turns whatever the route gives into a whole number from 0 to MOST_STARS: "4.7" becomes 4, -2
 * becomes 0, and a text that is no number gives NaN and then 0.
 */
const starsOf = (given: unknown) =>
  Math.min(Math.max(Math.trunc(Number(given)) || 0, 0), MOST_STARS);

export function RateOrder() {
  const t = useT();
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const params = useRouteParams<'RateOrder'>();
  const { delivered_at } = params;
  const order_id = params.order_id ?? '';
  // Kept in state so that the fallback date stays that of the first render and can't move on with
  // later ones.
  const [openedAt] = useState(() => new Date());
  // A service that is down must not lock the leader out of the app.
  const [hasFailed, setHasFailed] = useState(false);
  const isModal = isOn(params.modal) && !hasFailed;
  const title = t('components/RateOrderScreen/rateUs');

  // Returning true tells the system that the back key has been dealt with, so in modal mode it
  // does nothing.
  useBackKey(() => true, isModal);

  function send(rating_pl: number, review_pl: Id[]) {
    if (!isOn(params.for_order)) return addRatingReview({ rating_pl, review_pl });
    // Reported before the request is sent, so a rating that then fails is counted too.
    trackEvent(MY_ORDERS_EVENTS.ORDER_RATE, { order_id });
    return addRatingReviewForOrder({ rating_pl, review_pl, order_id });
  }

  async function submit(stars: number, options: Id[]) {
    // Nothing below may run for a refused rating: the screen stays, and the leader can submit
    // again or go back.
    if (!(await ifAccepted(send(stars, options)))) return setHasFailed(true);
    unlessText(params.refresh)?.();
    // The news first: the list that is asked for after it knows of it.
    dispatch(refetchOrderDetails());
    // Asks for the first ten orders from the top, to replace the list instead of adding to it.
    dispatch(getAllOrdersReq({ limit: 10, offset: 0, replace: true, isPulled: true }));
    goBack();
  }

  // The rating view reads its starting values only when it mounts. Its key makes it start afresh
  // for another order, yet lets it keep the chosen stars when the heading changes after a failure.
  return (
    <View style={styles.screen}>
      {isModal ? (
        <Typography role="heading" variant="title_18" style={styles.heading}>
          {title}
        </Typography>
      ) : (
        <ScreenHeader headertitle={title} />
      )}
      <RatingView
        key={order_id}
        firstStars={starsOf(params.rating_pl)}
        firstOptions={[...listOf(unlessText(params.review_pl))]}
        deliveredAt={(typeof delivered_at === 'string' && readDate(delivered_at)) || openedAt}
        onSubmit={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryBg },
  heading: { paddingVertical: 19, textAlign: 'center' },
});
