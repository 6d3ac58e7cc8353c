import axios from 'axios';

import type { PhoneBook } from '../src/platform/localService/types';
import type { Review } from './papers/book';
import type { LoggedRequest, Oddity, PlannedAnswer, Row } from './phone';
import type { Ticket } from './support/ticket';
import type { Order } from './trade/orders';
import type { Return } from './trade/returns';
import type { PlanRow } from './trade/savingsPlan';
import type { WalletRow } from './trade/wallet';

type TradeBooks = {
  orders: Order[];
  returns: Return[];
  wallet: WalletRow[];
  savingsPlan: PlanRow[];
  tickets: Ticket[];
};

/** The addresses under `/_local`, as functions: for unit tests, journeys and the bench. */
export function remoteControl(origin: string) {
  const local = axios.create({ baseURL: `${origin}/_local`, proxy: false });

  return {
    origin,
    reset: () => local.post('/reset'),
    /** Lays the fields over that leader's record, and returns a session token. */
    setLeader: async (phone: string, fields: object = {}): Promise<string> =>
      (await local.put(`/leaders/${phone}`, fields)).data.token,
    /** What the browser's storage holds for a leader who has signed in there before. */
    async storedSession(userToken: string) {
      const headers = { Authorization: userToken };
      const { data: user } = await local.get(`${origin}/api/leader/me`, { headers });
      const root = JSON.stringify({ auth: JSON.stringify({ userToken, user }) });
      return { user_token: userToken, root };
    },
    /** Takes the verification call that rings at that number. */
    answerCall: (phone: string, accept = true) => local.post(`/calls/${phone}`, { accept }),
    /** The one-time code in the last SMS. */
    async lastCode() {
      const { data } = await local.get<Row[]>('/outbox');
      const sms = data.filter(({ kind }) => kind === 'sms').at(-1);
      return /\d{4}/.exec(String(sms?.text))?.[0] ?? '';
    },
    /** That book as it stands, with every leader's rows, the oldest first. */
    book: async <Name extends keyof TradeBooks>(name: Name) =>
      (await local.get<TradeBooks[Name]>(`/ledger/${name}`)).data,
    /** Moves an order one state on: four times from placed to the leader's door. */
    advance: async (orderId: number | string) =>
      (await local.post<Order>(`/orders/${orderId}/advance`)).data,
    reviewPapers: (phone: string, review: Review) => local.post(`/papers/${phone}`, review),
    /** Lays the fields over that ticket: support's answer in `conversations`, or `resolved_at`. */
    setTicket: (id: number | string, fields: object) => local.put(`/tickets/${id}`, fields),
    setBoot: (fields: object) => local.put('/boot', fields),
    setPhoneBook: (fields: Partial<PhoneBook>) => local.put('/phone-book', fields),
    setRemoteSettings: (values: Record<string, string>) => local.put('/remote-settings', values),
    answer: (planned: Partial<PlannedAnswer>) => local.post('/answers', planned),
    /** Without one, every reply is the usual one again. */
    answerOddly: (oddity: Oddity = {}) => local.put('/oddity', oddity),
    hasAnsweredOddly: async () => !!(await local.get<Oddity>('/oddity')).data.wasGiven,
    push: (message: object) => local.post('/push', message),
    deliver: (row: Row) => local.post('/inbox', row),
    record: (row: Row) => local.post('/outbox', row),
    async requests(path?: string) {
      const { data } = await local.get<LoggedRequest[]>('/requests');
      return data.filter((request) => !path || request.path === path);
    },
    async outbox(kind?: string) {
      const { data } = await local.get<Row[]>('/outbox');
      return data.filter((row) => !kind || row.kind === kind);
    },
  };
}

export type RemoteControl = ReturnType<typeof remoteControl>;
