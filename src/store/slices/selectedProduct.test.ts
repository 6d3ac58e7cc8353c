/*
 * Checks how steps change the quantity; the first action brings it from 0 to 1.
 */
import { stateAfter } from '../../../testing/state';
import { updateProductQuantity } from './selectedProduct';

// Numeric text is parsed, and other text counts as no step.
test.each([
  [-1, 0],
  ['2', 3],
  ['many', 1],
])('a step of %j takes one piece to %i', (step, quantity) => {
  const state = stateAfter(updateProductQuantity(1), updateProductQuantity(step));
  expect(state.selectedProduct.quantity).toBe(quantity);
});
