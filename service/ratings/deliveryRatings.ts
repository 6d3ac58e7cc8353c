/*
 * Holds the requests to rate a delivery and decides whether a leader is shown the rating sheet.
 * The book starts with one request for one leader; `deliveryRatingDetailsOf` looks for an open one
 * of the reader's and returns either a refusal flag alone or the whole sheet in the reader's
 * language.
 */
import type { DelayedData } from '../../src/api/records/boot';
import { defineBook } from '../ledger';
import { daysAgo } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import type { Reader } from '../neighbourhood/reader';
import { dateText } from '../orders/wording';
import { FAULTS, STAR_LABELS } from './reviewOptions';

/** The hub's request to rate one call of its driver at the leader's door. */
export type DeliveryRating = {
  id: number;
  leaderPhone: string;
  deliveredAt: string;
  /**
   * Zero stands for not yet rated, as the labels start at one star.
   */
  stars: number;
  reasons: string[];
  feedback?: string;
  isDeclined?: boolean;
};

// The sheet covers Home, so only one leader is asked.
export const deliveryRatings = defineBook('deliveryRatings', (): DeliveryRating[] => [
  {
    id: 901,
    leaderPhone: leaderPhones.askedToRate,
    deliveredAt: daysAgo(1),
    stars: 0,
    reasons: [],
  },
]);

/**
 * Five stars close a request at once. With fewer, it stays open until there is feedback or it is
 * declined: three stars without feedback still count as open. An empty text is feedback too, since
 * only undefined means that none came.
 */
const isOpen = ({ stars, feedback, isDeclined }: DeliveryRating) =>
  stars < 5 && feedback === undefined && !isDeclined;

export function deliveryRatingDetailsOf(reader: Reader): DelayedData['deliveryRatingDetails'] {
  const { ledger, leader, say } = reader;
  // Takes the first open request in the book's order, so a second one would show only after the
  // first is closed.
  const asked = ledger
    .open(deliveryRatings)
    .find((one) => one.leaderPhone === leader.phone && isOpen(one));
  if (!asked) return { shouldShowDeliveryRatingModal: false };

  // The labels are keyed from 1, so the first of `STAR_LABELS` belongs to one star. Each reason's
  // value is its key in `FAULTS`, which stays the same in both languages while the label changes.
  return {
    shouldShowDeliveryRatingModal: true,
    deliveryRatingTemplate: {
      deliveryRatingId: asked.id,
      modalHeading: say('डिलीवरी कैसी रही?', 'How was the delivery?'),
      deliveryStatus: say('डिलीवर हो गया', 'Delivered'),
      deliveredDate: dateText(asked.deliveredAt),
      starLabels: Object.fromEntries(STAR_LABELS.map((words, index) => [index + 1, say(...words)])),
      ReasonsHeading: say('क्या बेहतर हो सकता था?', 'What could have been better?'),
      reasons: Object.entries(FAULTS).map(([value, words]) => ({ value, label: say(...words) })),
      feedbackLabel: say('कुछ और कहना है?', 'Anything else?'),
      feedbackPlaceholder: say('यहाँ लिखें', 'Write here'),
      submitButtonLabel: say('सबमिट करें', 'Submit'),
      submitButtonLabelOn5Star: say('ऐप स्टोर पर रेट करें', 'Rate us in the app store'),
      successSubmitLabels: {
        main: say('धन्यवाद!', 'Thank you!'),
        sub: say('आपकी राय से डिलीवरी बेहतर होगी', 'Your word makes our deliveries better'),
      },
    },
  };
}
