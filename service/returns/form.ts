/*
 * Builds the form on which a line of an order is sent back, either open, with refund and
 * replacement to choose from, or closed, with the reason why not. Both start from `productOf`, so
 * the product looks the same in either. The reasons come from `reasonsFor` and the days from
 * `offeredPickupDays`, and the form only reads the order it is given.
 */
import type { RvpOption, RvpOrderItem } from '../../src/api/records/orderDetails';
import { productPictureAddress } from '../catalogue/pictures/routes';
import type { Say, Words } from '../neighbourhood/language';
import type { Reader } from '../neighbourhood/reader';
import { nameOf } from '../orders/bill';
import { type Order, type OrderLine, paidFor, returnWindowOf, skuOf } from '../trade/orders';
import { offeredPickupDays } from './pickupDays';
import { type Kind, reasonsFor, REQUEST_TYPES } from './reasons';

/**
 * Makes one choice of the form, with its reasons and the message for when it succeeds. A reason
 * that says nothing of a photo or a comment is sent with an explicit false: DAMAGED gets
 * `images_mandatory` true and `comment_mandatory` false.
 */
const optionOf = (kind: Kind, label: Words, heading: Words, say: Say): RvpOption => ({
  key: REQUEST_TYPES[kind],
  cta_text: say(...label),
  enabled: true,
  reasons: reasonsFor(kind).map(({ key, words, needsPhoto = false, needsComment = false }) => ({
    key,
    text: say(...words),
    images_mandatory: needsPhoto,
    comment_mandatory: needsComment,
  })),
  success: {
    heading_text: say(...heading),
    message_text: say(
      'आगे की जानकारी ऑर्डर्स के रिटर्न टैब में मिलेगी।',
      'You can follow it on the returns tab of your orders.',
    ),
    cta_text: say('ऑर्डर्स देखें', 'See orders'),
  },
});

/**
 * The part that the open and the closed form share. `quantity` is the count on the order line
 * itself; nothing is taken off it here for returns already made.
 */
const productOf = (order: Order, line: OrderLine, { say, origin }: Reader): RvpOrderItem => ({
  short_name: nameOf(line, say),
  product_image: productPictureAddress(origin, skuOf(line)),
  price: paidFor(order, line, 1),
  quantity: line.quantity,
});

/** What the return form offers for a line whose window is open. */
export function returnFormOf(order: Order, line: OrderLine, reader: Reader): RvpOrderItem {
  const { say } = reader;
  // The window is that of the order, so its lines share one number of days, and refund and
  // replacement share it too. Nothing here checks that the window is still open: the caller has to
  // choose between this form and `closedFormOf`.
  const { daysLeft } = returnWindowOf(order);
  return {
    ...productOf(order, line, reader),
    quantity_selection_text: say('कितने पीस वापस करने हैं?', 'How many go back?'),
    choose_return_reason_text: say('कारण चुनें', 'Choose a reason'),
    default_option: 'refund',
    options: [
      optionOf('refund', ['पैसे वापस', 'Refund'], ['रिटर्न दर्ज हो गया', 'Return requested'], say),
      optionOf(
        'replacement',
        ['सामान बदलें', 'Replace'],
        ['बदली दर्ज हो गई', 'Replacement requested'],
        say,
      ),
    ],
    allow_scheduling: true,
    return_window_days: daysLeft,
    replacement_window_days: daysLeft,
    possible_pickup_days: offeredPickupDays(say),
    comment_heading_text: say('क्या दिक़्क़त है?', 'What is wrong?'),
    comment_placeholder_text: say('यहाँ लिखें', 'Write here'),
    comment_text_length: 200,
    select_images_text: say('सामान की फोटो डालें', 'Add a photo of the product'),
    max_image_count: 3,
  };
}

/** A link can open the form of any line: it then says why nothing can be asked for. */
export const closedFormOf = (
  order: Order,
  line: OrderLine,
  why: string,
  reader: Reader,
): RvpOrderItem => ({
  ...productOf(order, line, reader),
  options: [],
  policy_time_over: true,
  policy_time_over_warning: why,
  policy_time_over_info: reader.say(
    'इस सामान का नया रिटर्न अभी नहीं हो सकता।',
    'No new return can be raised for this product now.',
  ),
});
