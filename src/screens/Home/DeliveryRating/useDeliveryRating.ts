/*
 * Holds the answers to one rating request and sends each as it is given. Every save goes through a
 * single queue, kept in refs so that it doesn't depend on renders. Failures of single taps are
 * only remembered; both ways of submitting first call sendMissed, which repeats the chosen
 * answers.
 */
import { lightFormat } from 'date-fns/lightFormat';
import { useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { bodyOf } from '@/api/outcome';
import { addRatingReviewForOrderNew, type DeliveryRating } from '@/api/ratings';
import type { DeliveryRatingTemplate } from '@/api/records/rating';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { MOST_STARS } from '@/components/rating/StarRow';
import { links } from '@/platform/links';
import { APP_PLAY_STORE_URL } from '@/platform/settings';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { resetDeliveryReview } from '@/store/slices/delayedDataReducer';

/** One request for a rating: what the leader has chosen, saved as she goes. */
export function useDeliveryRating({ deliveryRatingId, deliveredDate }: DeliveryRatingTemplate) {
  const dispatch = useDispatch();
  const user_id = useAppSelector((state) => selectUser(state)?.user_id);
  const [stars, setStars] = useState(0);
  const [reasons, setReasons] = useState<Id[]>([]);
  const [feedback, setFeedback] = useState('');
  const [isThanked, setThanked] = useState(false);
  const lastSave = useRef<Promise<unknown>>(undefined);
  const hasMissed = useRef(false);
  /** The saves that make up the present stars and reasons. */
  const chosen = useRef<DeliveryRating[]>([]);

  /** Waits for the save before it: otherwise an earlier star could arrive last, and win. */
  function save(fields: DeliveryRating) {
    // The first save finds no earlier one and starts on the resolved undefined.
    const saving = Promise.resolve(lastSave.current).then(() =>
      addRatingReviewForOrderNew({ ...fields, deliveryRatingId }),
    );
    // The catch notes the failure and also turns it into a settled promise, so the queue goes on.
    // It lets callers ignore the returned promise without an unhandled rejection.
    lastSave.current = saving.then(bodyOf).catch(() => (hasMissed.current = true));
    return saving;
  }

  /** No tap waits for its save. So once one has failed, all that she has chosen goes out again. */
  async function sendMissed() {
    // Only after the last save has settled is hasMissed final.
    await lastSave.current;
    if (!hasMissed.current) return true;
    // Cleared before the repeat, because a repeated save that fails sets it again for the next
    // try.
    hasMissed.current = false;
    // All repeats are queued at once, so a failing first one doesn't stop the second. The star
    // goes before the reasons, as its save carries an empty list of them.
    for (const saving of chosen.current.map(save)) {
      if (!(await ifAccepted(saving))) return false;
    }
    return true;
  }

  function report(event: string) {
    const time = lightFormat(new Date(), 'dd/MM/yyyy hh:mm:ss');
    trackEvent(event, { delivery_rating_id: deliveryRatingId, edd: deliveredDate, user_id, time });
  }

  async function goToStore() {
    // A failed repeat keeps the sheet open, unreported.
    if (!(await sendMissed())) return;
    report(ORDER_FLOW_EVENTS.PLAY_STORE_REDIRECT);
    dispatch(resetDeliveryReview());
    links.openURL(APP_PLAY_STORE_URL).catch(() => {});
  }

  async function sendFeedback() {
    report(ORDER_FLOW_EVENTS.DELIVERY_RATING_SUBMITED);
    if ((await sendMissed()) && (await ifAccepted(save({ feedback })))) setThanked(true);
  }

  return {
    stars,
    reasons,
    feedback,
    isThanked,
    setFeedback,
    reportShown: () => report(ORDER_FLOW_EVENTS.DELIVERY_RATING_POPUP_TRIGGER),
    changeStars(count: number) {
      setStars(count);
      setReasons([]);
      // New stars void the earlier reasons, so the list to repeat starts over with one entry.
      chosen.current = [{ review_reasons: [], review_star: count }];
      chosen.current.forEach(save);
      // reasons is still the list of the last render here, despite setReasons above. That tells
      // whether there was anything to clear.
      if (count > 0 && reasons.length > 0) void save({ review_reasons: [] });
    },
    changeReasons(values: Id[]) {
      setReasons(values);
      // Keeps the star's entry and replaces the reasons, so a repeat sends only the latest choice.
      chosen.current = [...chosen.current.slice(0, 1), { review_reasons: values }];
      void save({ review_reasons: values });
    },
    submit: stars === MOST_STARS ? goToStore : sendFeedback,
    decline() {
      // Closes the sheet at once; the decline still waits its turn behind unfinished saves.
      dispatch(resetDeliveryReview());
      void save({ decline: true });
    },
  };
}

export type OpenRating = ReturnType<typeof useDeliveryRating>;
