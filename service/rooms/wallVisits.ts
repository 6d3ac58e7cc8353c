/*
 * Records when leaders open and leave the wall and how often each post was seen. All three routes
 * share the `wallVisits` book in the ledger: starting a session hands out an id, ending it needs
 * that id back, and impressions are counted by post.
 */
import { randomUUID } from 'node:crypto';

import { listOf } from '../../src/api/reply';
import type {
  endWallSession,
  startWallSession,
  trackPostVisitedImpression,
} from '../../src/api/wall';
import { defineBook } from '../ledger';
import { type ApiRoute, patch, post } from '../operation';
import { refuse } from '../router';
import { wallReader } from '../wall/reader';
import type { Deed } from '../wall/types';

type Visits = {
  /** By their id. */
  sessions: Record<string, Deed & { endedAt?: number }>;
  /** How often each post was seen, by its uuid. */
  impressions: Record<string, number>;
};

const visits = defineBook<Visits>('wallVisits', () => ({ sessions: {}, impressions: {} }));

export const wallVisitRoutes: ApiRoute[] = [
  post<typeof startWallSession>('/wall/v1/user/session/wall').answer((call) => {
    const _id = randomUUID();
    call.ledger.open(visits).sessions[_id] = { by: wallReader(call).me, at: Date.now() };
    return { data: { _id } };
  }),

  patch<typeof endWallSession>('/wall/v1/user/session/:id/end').answer((call) => {
    const { me } = wallReader(call);
    const session = call.ledger.open(visits).sessions[call.params.id ?? ''];
    // An unknown id leaves `session` undefined, so the one comparison refuses both a missing
    // session and one of another leader.
    if (session?.by !== me) refuse(400, 'There is no such session.');
    // The first end stays: a repeated call changes nothing. An `end_time` that is missing, zero or
    // not a number gives way to the present time.
    session.endedAt ??= Number(call.query.end_time) || Date.now();
  }),

  post<typeof trackPostVisitedImpression, { data?: string[] }>(
    '/analytics/wall-impression/:userId',
  ).answer((call) => {
    const { wall } = wallReader(call);
    const { impressions } = call.ledger.open(visits);
    // Goes through the wall's posts and not through the uuids sent. Unknown uuids therefore never
    // enter the book, and one sent twice in a call adds only 1.
    for (const { uuid } of wall.posts)
      if (listOf(call.body.data).includes(uuid)) impressions[uuid] = (impressions[uuid] ?? 0) + 1;
  }),
];
