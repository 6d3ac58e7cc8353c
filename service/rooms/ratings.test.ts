/*
 * Checks through the HTTP routes which replies to the delivery question put an end to it, and
 * which ratings of an order are refused.
 */
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orderIds } from '../trade/firstDay/orders';

const rooms = withRooms();

// Four stars alone, or reasons alone, leave the question open. Five stars, a feedback field even
// when empty, or a decline close it.
test.each([
  [{ review_star: 4 }, true],
  [{ review_reasons: ['LATE'] }, true],
  [{ review_star: 5 }, false],
  [{ feedback: '' }, false],
  [{ decline: true }, false],
])('after %j the delivery is asked about again: %p', async (fields, isAsked) => {
  const api = await rooms.as(leaderPhones.askedToRate);
  const request = async () => (await api.get('/leader/delayed-setup-3')).data.deliveryRatingDetails;
  // The id comes from the service's own question, and the same request is then repeated after the
  // rating to see whether the question is still shown.
  const { deliveryRatingId } = (await request()).deliveryRatingTemplate;
  await api.post('/leader/pl-delivery-rating', { ...fields, deliveryRatingId });
  expect((await request()).shouldShowDeliveryRatingModal).toBe(isAsked);
});

// The first row has a valid number of stars, so the refusal must come from the state of the order.
// The other two use an order that can be rated and go just beyond the range of 1 to 5.
test.each([
  [orderIds.placed, 4],
  [orderIds.returnable, 0],
  [orderIds.returnable, 6],
])('order %i can’t get %i stars', async (order_id, rating_pl) => {
  const api = await rooms.as(leaderPhones.approved);
  const reply = await api.post('/leader/add-rating-review-pl-for-order', { order_id, rating_pl });
  expect(reply.status).toBe(400);
});
