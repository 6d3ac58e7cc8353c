/*
 * Records three kinds of rating by a leader: of the service, of an order and of a delivery.
 * Service ratings are kept one per phone, order ratings are handed to the order step, and delivery
 * ratings are filled in bit by bit on an entry that must already exist. All of them pass their
 * stars through one check, which refuses the call before anything is stored.
 */
import type {
  addRatingReview,
  addRatingReviewForOrder,
  addRatingReviewForOrderNew,
  getPlReviewOptions,
} from '../../src/api/ratings';
import { now } from '../neighbourhood/days';
import type { Say } from '../neighbourhood/language';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { deliveryRatings } from '../ratings/deliveryRatings';
import { reviewOptions } from '../ratings/reviewOptions';
import { serviceRatings } from '../ratings/serviceRatings';
import { type Call, refuse } from '../router';
import type { Rating } from '../trade/orders';
import { rateOrder } from '../trade/steps/orders';
import { askedOrder } from './asked';
import { textOf, textsOf } from './input';

/**
 * The position in the list equals the number of stars, so slicing from 1 leaves 1 to 5. The
 * comparison is strict: the text "4" and the number 4.5 are refused. The ?? matters because 0 can
 * be a valid result, which || would refuse.
 */
const askedStars = (given: unknown, fewest: number, say: Say) =>
  [0, 1, 2, 3, 4, 5].slice(fewest).find((stars) => stars === given) ??
  refuse(400, say('1 से 5 तक स्टार चुनें', 'Choose from 1 to 5 stars'));

const ratingOf = (call: Call): Rating => ({
  stars: askedStars(call.body.rating_pl, 1, readerOf(call).say),
  reasons: textsOf(call.body.review_pl),
});

export const ratingRoutes: ApiRoute[] = [
  get<typeof getPlReviewOptions>('/leader/get-pl-review-options').answer((call) =>
    reviewOptions(readerOf(call).say),
  ),
  post<typeof addRatingReview>('/leader/add-rating-review-pl').answer((call) => {
    const rating = { ...ratingOf(call), at: now() };
    // A later rating by the same leader replaces the former one.
    call.ledger.open(serviceRatings)[readerOf(call).leader.phone] = rating;
  }),
  post<typeof addRatingReviewForOrder>('/leader/add-rating-review-pl-for-order').answer((call) => {
    // The order is looked up first and the stars are checked next; the rating is applied only when
    // both have passed.
    rateOrder(call.ledger, askedOrder(call, call.body.order_id), ratingOf(call));
  }),

  // Each call brings some of the fields. A decline only ends the asking: the stars stay.
  post<typeof addRatingReviewForOrderNew>('/leader/pl-delivery-rating').answer((call) => {
    const { leader, say } = readerOf(call);
    const { deliveryRatingId, review_star, review_reasons, feedback, decline } = call.body;
    // The entry must belong to the signed-in leader as well as have the id, so another leader's
    // delivery counts as not found.
    const rating =
      call.ledger
        .open(deliveryRatings)
        .find(
          (one) => one.leaderPhone === leader.phone && `${one.id}` === textOf(deliveryRatingId),
        ) ?? refuse(400, say('यह डिलीवरी नहीं मिली', 'This delivery was not found'));
    // Fields are tested against undefined so that one left out keeps its earlier value, while 0
    // stars or an empty feedback still count as sent. The stars come first because they can be
    // refused, and at that point nothing has been changed yet.
    if (review_star !== undefined) rating.stars = askedStars(review_star, 0, say);
    if (review_reasons !== undefined) rating.reasons = textsOf(review_reasons);
    if (feedback !== undefined) rating.feedback = textOf(feedback);
    // Only a true value has an effect; a later call with false does not take a decline back.
    if (decline === true) rating.isDeclined = true;
  }),
];
