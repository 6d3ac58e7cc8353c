/*
 * Shows what passes between the app and the service as one list, newest on top. A single loop asks
 * for the requests and the outbox rows that came after the last ones it has shown, and `addRow`
 * draws them. The kind chosen by button decides which rows are visible; the others stay in the
 * page, hidden, and come back when their kind is chosen.
 */
import { element, local, POLL_MS } from './shared.js';

const KINDS = [
  'all',
  'request',
  'event',
  'sms',
  'push',
  'link',
  'share',
  'payment',
  'attribution',
  'crash',
  'telemetry',
];
const ROWS_SHOWN = 500;

const rows = document.getElementById('rows');
let shownKind = 'all';

// The analytics and advertising services repeat every event: their rows show only when asked for.
const isEcho = (row) => row.dataset.kind === 'telemetry';
/**
 * Under "all" the telemetry stays hidden; under any other choice just the rows of that kind show.
 */
const isHidden = (row) => (shownKind === 'all' ? isEcho(row) : row.dataset.kind !== shownKind);

function addRow(kind, headline, fields, hasFailed) {
  const summary = element('summary', element('b', kind), headline);
  const row = element('details', summary, element('pre', JSON.stringify(fields, null, 2)));
  row.dataset.kind = kind;
  row.hidden = isHidden(row);
  row.classList.toggle('failed', hasFailed);
  rows.prepend(row);
  // Telemetry and the rest are counted apart, so a flood of repeated events can't push out the
  // requests. The new row is already in, so index 500 is the 501st of its sort, the oldest, and
  // nothing is removed while there are fewer.
  [...rows.children].filter((other) => isEcho(other) === isEcho(row))[ROWS_SHOWN]?.remove();
}

function showRequest(request) {
  const { status, method, path } = request;
  const gap = status === 501 ? " — the local service doesn't know this operation" : '';
  addRow('request', `${status} ${method} ${path}${gap}`, request, status >= 400);
}

function showEcho({ n: _n, kind, service, ...fields }) {
  addRow(kind, `${service}: ${fields.event ?? Object.keys(fields)}`, fields, false);
}

function showSent({ n: _n, kind, ...fields }) {
  // The first field present makes the headline; a row with none of them shows all its fields as
  // JSON.
  const headline = fields.name ?? fields.text ?? fields.message ?? fields.url ?? fields.event_name;
  addRow(kind, headline ?? JSON.stringify(fields), fields, kind === 'crash');
  if (kind !== 'sms') return;
  const sms = document.getElementById('sms');
  // The brackets in the pattern keep the digits among the parts: "Code 1234 is yours" gives "Code
  // ", "1234" and " is yours". Index 1 is therefore the first run of four digits, and only that is
  // set in bold.
  const parts = String(fields.text).split(/(\d{4})/);
  sms.replaceChildren(...parts.map((part, index) => (index === 1 ? element('b', part) : part)));
  sms.classList.remove('empty');
}

function showKind(kind) {
  shownKind = kind;
  for (const row of rows.children) row.hidden = isHidden(row);
  const button = (name) =>
    Object.assign(element('button', name), {
      ariaPressed: String(name === kind),
      onclick: () => showKind(name),
    });
  document.getElementById('kinds').replaceChildren(...KINDS.map(button));
}

export async function followTraffic() {
  let lastRequest = 0;
  let lastSent = 0;
  showKind('all');
  for (;;) {
    try {
      for (const request of await local('GET', `requests?after=${lastRequest}`)) {
        // A request without a status still awaits its answer. Stopping here leaves `lastRequest`
        // before it, so it is fetched again next round and shown once complete, with the later
        // ones after it in order.
        if (!request.status) break;
        showRequest(request);
        // Moved on row by row, so an error midway doesn't bring back rows through this counter
        // alone.
        lastRequest = request.n;
      }
      for (const row of await local('GET', `outbox?after=${lastSent}`)) {
        (row.kind === 'telemetry' ? showEcho : showSent)(row);
        lastSent = row.n;
      }
    } catch {
      // The service is restarting, and will count from the start.
      lastRequest = lastSent = 0;
    }
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}
