/*
 * Shows each leader's papers with buttons to verify or reject them, one by one or all open ones at
 * once. The verdict goes to the service, and the table changes when the next poll brings a new
 * answer.
 */
import { actionButton, element, follow, local } from './shared.js';

const words = (name) => name.toLowerCase().replaceAll('_', ' ');

function verdictButtons(phone, item) {
  // The comment is read at the click and emptied only after the service has accepted it, so a
  // failed attempt keeps the text.
  const judge = (verdict) => async () => {
    const field = document.getElementById('paperComment');
    await local('POST', `papers/${phone}`, { item, verdict, comment: field.value });
    field.value = '';
  };
  return element(
    'td',
    actionButton('Verify', judge('VERIFIED')),
    actionButton('Reject', judge('REJECTED')),
  );
}

/**
 * An item that is not yet judged has no verdict and shows as open. A web address becomes a link;
 * other values are written out.
 */
function itemRow(phone, { name, value, verdict = 'OPEN' }) {
  const paper = /^https?:/.test(value)
    ? Object.assign(element('a', words(name)), { href: value, target: '_blank' })
    : `${words(name)}: ${value}`;
  return element(
    'tr',
    element('td', paper),
    element('td', words(verdict)),
    verdictButtons(phone, name),
  );
}

/**
 * The last row passes no item. JSON leaves undefined fields out, and the service takes a verdict
 * without an item as one for all open papers.
 */
const rowsOf = ({ phone, name, status, items }) => [
  element('tr', Object.assign(element('th', `${name}: ${words(status)}`), { colSpan: 3 })),
  ...items.map((item) => itemRow(phone, item)),
  element('tr', element('td', 'All that are open'), element('td'), verdictButtons(phone)),
];

export function followPapers() {
  follow('papers', (all) =>
    document.getElementById('papers').replaceChildren(...all.flatMap(rowsOf)),
  );
}
