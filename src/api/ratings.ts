/*
 * Fetches the review options and sends ratings. Only the rating of a single order declares that it
 * touches "orders"; the other two posts declare no effect on loaded data.
 */
import { get, post } from './client';
import type { ReviewOption } from './records/rating';
import type { Id } from './reply';

type Review = { rating_pl: number; review_pl?: Id[] };

/** Sent step by step: the stars, then the reasons or the typed text; or `decline` alone. */
export type DeliveryRating = {
  deliveryRatingId?: Id | null;
  review_star?: number;
  review_reasons?: Id[];
  feedback?: string;
  decline?: boolean;
};

export const getPlReviewOptions = () => get<ReviewOption[]>('/leader/get-pl-review-options');

export const addRatingReview = (review: Review) =>
  post('/leader/add-rating-review-pl', { body: review, touches: [] });

/**
 * `order_id` is sent in the body and also names the call: order 4 gives "order 4" as `about`.
 */
export const addRatingReviewForOrder = (review: Review & { order_id: Id }) =>
  post('/leader/add-rating-review-pl-for-order', {
    body: review,
    touches: ['orders'],
    about: `order ${review.order_id}`,
    countsOnce: true,
  });

export const addRatingReviewForOrderNew = (rating: DeliveryRating) =>
  post('/leader/pl-delivery-rating', { body: rating, touches: [] });
