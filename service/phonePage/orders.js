/*
 * Draws the orders of all shops in one table, a heading for each shop and then its rows, and lets
 * an order be moved on a step.
 */
import { actionButton, element, follow, local } from './shared.js';

/**
 * Keyed by the state that the service sends; a state without a label here would show as
 * "undefined".
 */
const STATES = {
  placed: 'Placed',
  packed: 'Packed',
  atHub: 'At the hub',
  onTheWay: 'On the way',
  withLeader: 'With the leader',
  pickup: 'Pickup',
  refund: 'Refund',
  refused: 'Refused',
};

const advanceButton = (id) => actionButton('Move on', () => local('POST', `orders/${id}/advance`));

/**
 * The code and the button are spread from arrays, so an order that lacks them adds no stray text
 * to the cell.
 */
const row = ({ id, buyer, state, code, canAdvance }) =>
  element(
    'tr',
    element('td', id),
    element('td', buyer),
    element(
      'td',
      STATES[state],
      ...(code ? [', code ', element('b', code)] : []),
      ...(canAdvance ? [advanceButton(id)] : []),
    ),
  );

/**
 * Spans the three cells that `row` makes.
 */
const heading = (text) => element('tr', Object.assign(element('th', text), { colSpan: 3 }));

export function followOrders() {
  follow('orders', (shops) =>
    document
      .getElementById('orders')
      .replaceChildren(...shops.flatMap(({ name, rows }) => [heading(name), ...rows.map(row)])),
  );
}
