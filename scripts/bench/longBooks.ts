/*
 * Gives three of the service's books a wanted length, by changing in place what the ledger hands
 * out. Orders are only cut down, while posts and wallet rows are replaced by copies of the rows
 * already there.
 */
import { randomUUID } from 'node:crypto';

import type { Ledger } from '../../service/ledger';
import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { orders, wallet } from '../../service/trade/books';
import { wallBook } from '../../service/wall/book';

// The first day's rows, cut or repeated until a list is as long as the bench wants it.

export const LEADER = leaderPhones.approved;
/** Stands in the last post and the last passbook row. */
export const LAST_ROW = 'The last row';

const FIRST_COPY_ID = 5_000_000;

const isHers = ({ leaderPhone }: { leaderPhone: string }) => leaderPhone === LEADER;

/**
 * Three rows and a length of 5 give rows 0, 1, 2, 0, 1. The trip through JSON makes each copy an
 * object of its own; with no rows to copy, JSON.parse throws.
 */
const repeated = <Row>(rows: Row[], length: number): Row[] =>
  Array.from({ length }, (_, index) => JSON.parse(JSON.stringify(rows[index % rows.length])));

export function keepOrders(ledger: Ledger, count: number) {
  const book = ledger.open(orders);
  // Of 5 orders of hers and a count of 2, the first 3 are surplus.
  const surplus = new Set(
    book
      .filter(isHers)
      .slice(0, -count)
      .map(({ id }) => id),
  );
  // Refilled in place, since a new array assigned to a variable here wouldn't reach the ledger.
  book.splice(0, book.length, ...book.filter(({ id }) => !surplus.has(id)));
}

export function fillWall(ledger: Ledger, count: number) {
  const wall = ledger.open(wallBook);
  const open = wall.posts.filter(({ standing }) => standing === 'open');
  wall.posts = repeated(open, count).map((post, index) => ({
    ...post,
    ...(index === count - 1 && { content: LAST_ROW, poll: undefined }),
    uuid: randomUUID(),
    at: Date.now() - (index + 1) * 60_000,
  }));
}

export function fillPassbook(ledger: Ledger, count: number) {
  const book = ledger.open(wallet);
  const rows = repeated(book.filter(isHers), count).map((row, index) => ({
    ...row,
    id: FIRST_COPY_ID + index,
    at: new Date(Date.now() - index * 10).toISOString(),
  }));
  Object.assign(rows.at(-1)!, { type: 'bonus-commission-credit', reason: [LAST_ROW, LAST_ROW] });
  // The rows of other leaders go as well.
  book.splice(0, book.length, ...rows);
}
