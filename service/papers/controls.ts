/*
 * Two routes let a reviewer list the papers that were handed in and pass a verdict on them. Both
 * work on the `papers` book, keyed by phone number, and leave the rules for status and comments to
 * `book.ts`.
 */
import { leaderByPhone } from '../neighbourhood/leaders';
import { get, post, refuse, type Route } from '../router';
import { kycItemsOf, papers, type Review, review, statusOf } from './book';

/** The reviewer's side of the papers, for the phone page and for tests. */
export const paperControls: Route[] = [
  get('/_local/papers', ({ ledger }) =>
    Object.entries(ledger.open(papers))
      .filter(([, { items }]) => items.length > 0)
      .map(([phone, held]) => ({
        phone,
        name: leaderByPhone(ledger, phone).record.name ?? phone,
        status: statusOf(held),
        items: held.items,
      })),
  ),
  post<Review>('/_local/papers/:phone', ({ ledger, params, body }) => {
    // Read directly and not through `papersOf`, which would create an empty record for an unknown
    // phone.
    const held = ledger.open(papers)[params.phone ?? ''];
    // Without `body.item` any paper will do; with it, the name must match. `review` below relies
    // on `refuse` not returning, as `held` may be undefined here.
    if (!held?.items.some(({ name }) => !body.item || name === body.item)) {
      refuse(404, 'No such paper was handed in.');
    }
    if (!['VERIFIED', 'REJECTED'].includes(body.verdict)) {
      refuse(400, 'The verdict is VERIFIED or REJECTED.');
    }
    review(held, body);
    return kycItemsOf(held);
  }),
];
