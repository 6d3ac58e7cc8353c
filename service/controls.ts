import { bootOverrides } from './neighbourhood/boot';
import { leaderByPhone, leaders, openSession } from './neighbourhood/leaders';
import { remoteSettings } from './neighbourhood/remoteSettings';
import type { PlannedAnswer, Row } from './phone';
import { get, post, put, refuse, type Route } from './router';

function rowOf(body: Partial<Row>): Row {
  const { kind } = body;
  return typeof kind === 'string' ? { ...body, kind } : refuse(400, 'A row needs its "kind".');
}

/** What people and tests use to look at the service and to steer it. */
export const controlRoutes: Route[] = [
  post('/_local/reset', ({ ledger, phone }) => {
    ledger.reset();
    phone.reset();
  }),

  get('/_local/requests', ({ phone, query }) => phone.requests.after(Number(query.after) || 0)),
  get('/_local/outbox', ({ phone, query }) => phone.outbox.after(Number(query.after) || 0)),
  post('/_local/outbox', ({ phone, body }) =>
    Array.isArray(body)
      ? body.map(rowOf).map((row) => phone.outbox.add(row))
      : phone.outbox.add(rowOf(body)),
  ),
  post('/_local/inbox', ({ phone, body }) => phone.deliver(rowOf(body))),
  post('/_local/push', ({ phone, body }) => phone.send({ ...body, kind: 'push' })),

  get('/_local/leaders', ({ ledger }) =>
    Object.values(ledger.open(leaders)).map(({ story, record }) => ({
      story,
      phone: record.phone_number,
      name: record.name,
    })),
  ),
  put('/_local/leaders/:phone', ({ ledger, params: { phone = '' }, body }) => {
    if (!/^\d{10}$/.test(phone)) refuse(400, 'A phone number has ten digits.');
    Object.assign(leaderByPhone(ledger, phone).record, body);
    return { token: openSession(ledger, phone) };
  }),
  put('/_local/boot', ({ ledger, body }) => Object.assign(ledger.open(bootOverrides), body)),
  get('/_local/remote-settings', ({ ledger }) => ledger.open(remoteSettings)),
  put('/_local/remote-settings', ({ ledger, body }) =>
    Object.assign(ledger.open(remoteSettings), body),
  ),

  post<Partial<PlannedAnswer>>('/_local/answers', ({ phone, body }) => {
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
