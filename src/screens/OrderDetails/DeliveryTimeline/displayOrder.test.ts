/*
 * Checks displayOrder against one list of states, covering order, repeats, unknown names and empty
 * sequences.
 */
import { displayOrder } from './displayOrder';

/**
 * No sequence names 'X', so it never shows.
 */
const order_state_details = [{ status: 'B' }, { icon: 'later' }, { status: 'A' }, { status: 'X' }];

test.each([
  [['A', 'B'], 'A B later'],
  [['A', 'missing', 'A'], 'A A later'],
  [[], ''],
  [null, ''],
])('the sequence %j shows "%s"', (status_seq, shown) => {
  const states = displayOrder({ status_seq, order_state_details });
  expect(states.map(({ status, icon }) => status ?? icon).join(' ')).toBe(shown);
});
