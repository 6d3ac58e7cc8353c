import type { IncomingHttpHeaders } from 'node:http';

export type Row = { kind: string; [field: string]: unknown };

export type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** Missing while the request waits for its answer. */
  status?: number;
};

export type PlannedAnswer = {
  method: string;
  path: string;
  status?: number;
  body?: unknown;
  delayMs: number;
  times: number;
};

/** Every GET of that path is answered so, until it is taken back (see `oddReplies.ts`). */
export type Oddity = { path?: string; reply?: OddReply; wasGiven?: boolean };

export type OddReply = '500' | '{}' | 'null fields' | 'null values';

const ROWS_KEPT = 5000;

class Log<Entry extends object> {
  private rows: (Entry & { n: number })[] = [];
  private last = 0;

  add(entry: Entry) {
    const row = { ...entry, n: ++this.last };
    if (this.rows.push(row) > ROWS_KEPT) this.rows.shift();
    return row;
  }

  after(n: number) {
    return this.rows.filter((row) => row.n > n);
  }

  // The numbers go on, so that a reader who waits for the next row misses none.
  clear() {
    this.rows = [];
  }
}

/** What passes between the running app and the world, for the phone page and for tests. */
export class Phone {
  readonly requests = new Log<LoggedRequest>();
  readonly outbox = new Log<Row>();
  readonly listeners = new Set<(row: Row) => void>();
  plannedAnswers: PlannedAnswer[] = [];
  oddity: Oddity = {};

  /** Sends a row to the running app only. */
  deliver(row: Row) {
    for (const listener of this.listeners) listener(row);
  }

  /** Sends an SMS or a push message to the running app, and lists it in the outbox. */
  send(row: Row) {
    this.outbox.add(row);
    this.deliver(row);
  }

  takePlannedAnswer(method: string, path: string) {
    const planned = this.plannedAnswers.find(
      (answer) => answer.times > 0 && answer.method === method && answer.path === path,
    );
    if (planned) planned.times -= 1;
    return planned;
  }

  reset() {
    this.requests.clear();
    this.outbox.clear();
    this.plannedAnswers = [];
    this.oddity = {};
  }
}
