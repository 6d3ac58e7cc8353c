/*
 * Lists the posts that wait for review and opens one of them by its uuid. Both routes work on the
 * same wall book that the members read.
 */
import { NO_TEXT } from '../../src/api/records/wall';
import { get, post, refuse, type Route } from '../router';
import { newestFirst, wallBook } from './book';
import { memberOf } from './members';

/** The reviewer's side of the wall, for the phone page and for tests. */
export const reviewControls: Route[] = [
  get('/_local/posts', ({ ledger, origin }) =>
    newestFirst(ledger.open(wallBook).posts)
      .filter(({ standing }) => standing === 'underReview')
      .map(({ uuid, by, content, attachments }) => ({
        uuid,
        author: memberOf(ledger, origin, by)?.name ?? String(by),
        text: content === NO_TEXT ? '' : content,
        attachments,
      })),
  ),
  post('/_local/posts/:uuid/approve', ({ ledger, params }) => {
    const found =
      ledger.open(wallBook).posts.find(({ uuid }) => uuid === params.uuid) ??
      refuse(404, 'There is no such post.');
    // This changes the stored post itself, so from here on postsSeenBy gives it to every reader.
    found.standing = 'open';
  }),
];
