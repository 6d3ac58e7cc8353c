/*
 * Gives direct access to the service's state under `/_local/`: handlers read or change the
 * ledger's books, the phone's lists, or both. Control routes from other areas are spread into the
 * same list. Rows and leaders' phone numbers pass through `rowOf` and `leaderOf` first, so a
 * malformed one is refused before anything is changed.
 */
import { bookNamed } from './ledger';
import { bootOverrides } from './neighbourhood/boot';
import { answerCall, ringingCalls } from './neighbourhood/calls';
import { allLeaders, leaderByPhone } from './neighbourhood/leaders';
import { hearFromGateway } from './neighbourhood/payments';
import { phoneBook } from './neighbourhood/phoneBook';
import { remoteSettings } from './neighbourhood/remoteSettings';
import { openSession } from './neighbourhood/sessions';
import { approve, awaitsApproval, storyOf } from './neighbourhood/standing';
import { paperControls } from './papers/controls';
import type { PlannedAnswer, Row } from './phone';
import { type Call, get, post, put, refuse, type Route } from './router';
import { ticketControls } from './support/controls';
import { orderControls } from './trade/controls';
import { reviewControls } from './wall/controls';

/**
 * `refuse` does not return, which is why it can stand where a `Row` is expected. The other fields
 * of the body pass through unchecked.
 */
function rowOf(body: Partial<Row>): Row {
  const { kind } = body;
  return typeof kind === 'string' ? { ...body, kind } : refuse(400, 'A row needs its "kind".');
}

/**
 * Exactly ten digits are let through, so a number with a country code or spaces is refused with
 * 400 and never reaches `leaderByPhone`.
 */
function leaderOf({ ledger, params: { phone = '' } }: Call) {
  if (!/^\d{10}$/.test(phone)) refuse(400, 'A phone number has ten digits.');
  return leaderByPhone(ledger, phone);
}

/** What people and tests use to look at the service and to steer it. */
export const controlRoutes: Route[] = [
  post('/_local/reset', ({ ledger, phone }) => {
    // Books and the phone's lists are separate state, so both are reset; with only one of them
    // cleared, the other would still tell of the earlier run.
    ledger.reset();
    phone.reset();
  }),

  get('/_local/ledger/:book', ({ ledger, params }) =>
    ledger.open(bookNamed(params.book ?? '') ?? refuse(404, 'There is no such book.')),
  ),
  ...orderControls,
  ...paperControls,
  ...reviewControls,
  ...ticketControls,

  get('/_local/requests', ({ phone, query }) => phone.requests.after(Number(query.after) || 0)),
  get('/_local/outbox', ({ phone, query }) => phone.outbox.after(Number(query.after) || 0)),
  post('/_local/outbox', ({ ledger, phone, body }) => {
    // A payment is told to the gateway's listener before the row joins the outbox. If the listener
    // throws, the row isn't listed.
    const take = (row: Row) => {
      if (row.kind === 'payment') hearFromGateway(ledger, row);
      return phone.outbox.add(row);
    };
    // The whole list goes through `rowOf` before the first row is taken, so one row without a
    // `kind` refuses the batch and leaves the outbox as it was. A list is answered with a list, a
    // single row with a single result.
    return Array.isArray(body) ? body.map(rowOf).map(take) : take(rowOf(body));
  }),
  post('/_local/inbox', ({ phone, body }) => phone.deliver(rowOf(body))),
  post('/_local/push', ({ phone, body }) => phone.send({ ...body, kind: 'push' })),

  get('/_local/calls', ({ ledger }) => ringingCalls(ledger).map(({ phone }) => ({ phone }))),
  post('/_local/calls/:phone', ({ ledger, params, body }) => {
    // Looks only among the calls that are ringing now. Accepting takes a literal `true`; a missing
    // field or the text "true" is passed on as false.
    const call = ringingCalls(ledger).find(({ phone }) => phone === params.phone);
    answerCall(ledger, call ?? refuse(404, "That number isn't ringing."), body.accept === true);
  }),

  get('/_local/leaders', ({ ledger }) =>
    allLeaders(ledger).map((leader) => ({
      phone: leader.phone,
      name: leader.record.name,
      story: storyOf(leader),
      awaitsApproval: awaitsApproval(leader),
    })),
  ),
  put('/_local/leaders/:phone', (call) => {
    // The body is laid over the leader's record in place: fields it names are replaced, the others
    // stay. The answer carries the token of a session opened for that phone, so a test can go on
    // as this leader.
    const { phone, record } = leaderOf(call);
    Object.assign(record, call.body);
    return { token: openSession(call.ledger, phone) };
  }),
  post('/_local/leaders/:phone/approval', (call) => approve(leaderOf(call))),
  put('/_local/boot', ({ ledger, body }) => Object.assign(ledger.open(bootOverrides), body)),
  get('/_local/phone-book', ({ ledger }) => ledger.open(phoneBook)),
  put('/_local/phone-book', ({ ledger, body }) => Object.assign(ledger.open(phoneBook), body)),
  get('/_local/remote-settings', ({ ledger }) => ledger.open(remoteSettings)),
  put('/_local/remote-settings', ({ ledger, body }) =>
    Object.assign(ledger.open(remoteSettings), body),
  ),

  get('/_local/oddity', ({ phone }) => phone.oddity),
  put('/_local/oddity', ({ phone, body }) => void (phone.oddity = body)),
  post<Partial<PlannedAnswer>>('/_local/answers', ({ phone, body }) => {
    // The body is spread first so that the tidied values win over it. With `method` "post" and
    // `path` "cart", the planned answer holds "POST" and "/cart"; a path that already has its
    // slash keeps just the one.
    const { method = 'GET', path, delayMs = 0, times = 1 } = body;
    if (typeof path !== 'string') refuse(400, 'An answer needs its "path".');
    phone.plannedAnswers.push({
      ...body,
      method: method.toUpperCase(),
      path: path.replace(/^\/?/, '/'),
      delayMs,
      times,
    });
  }),
];
