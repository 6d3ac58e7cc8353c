/*
 * Checks that the leave flag follows the newest choice, whether given as a bare id or an object.
 */
import { stateAfter } from '../../../testing/state';
import { setSelectedOrder } from './orders';

test.each([
  [4711, false],
  [{ orderId: 4711 }, false],
  [{ orderId: 4711, isVacationOrder: true }, true],
])('choosing %j after an order from a leave', (order, isVacationOrder) => {
  // Starts from true, so a flag left over would show.
  const fromLeave = setSelectedOrder({ orderId: 1, isVacationOrder: true });
  expect(stateAfter(fromLeave, setSelectedOrder(order)).orders).toMatchObject({
    selectedOrder: 4711,
    isVacationOrder,
  });
});
