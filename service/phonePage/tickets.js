/*
 * Lists the support tickets and lets each be answered with a fixed text or marked as solved.
 */
import { actionButton, element, follow, local } from './shared.js';

const ANSWER = ['हम आपकी समस्या देख रहे हैं।', 'We are looking into your problem.'];

const now = () => new Date().toISOString();

function row({ ticket_id, subject, conversations }) {
  const change = (fields) => local('PUT', `tickets/${ticket_id}`, fields);
  // The new answer goes in front and the earlier ones are sent along, because the field is sent as
  // a whole list.
  const answer = () =>
    change({ conversations: [{ created_at: now(), body: ANSWER }, ...conversations] });

  return element(
    'tr',
    element('td', ticket_id),
    element('td', subject),
    element(
      'td',
      actionButton('Answer', answer),
      actionButton('Solve', () => change({ resolved_at: now() })),
    ),
  );
}

export function followTickets() {
  follow('tickets', (open) => document.getElementById('tickets').replaceChildren(...open.map(row)));
}
