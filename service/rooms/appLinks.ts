/*
 * Resolves app links and keeps track of which devices have installed the app. An open is answered
 * from the `installs` book, and an INSTALL event adds to it, so the order of the two decides the
 * code. Both reports are also noted in the phone's outbox.
 */
import type { applinksOpen, postApplinkEvent } from '../../src/api/attribution';
import type { getApplinkData } from '../../src/api/startUp';
import { defineBook } from '../ledger';
import { APPLINK_PREFIX, appLinks, invitationOf } from '../neighbourhood/appLinks';
import { allLeaders } from '../neighbourhood/leaders';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { textOf } from './input';

type Report = { event_name?: string; idfa?: string; user_data?: { deviceid?: string } };

/** The devices that have reported an install. */
const installs = defineBook<string[]>('installs', () => []);

/**
 * Lookup and entry both go through this key, so they have to keep using the same one: `ad-1` and
 * `moto` give "ad-1 moto".
 */
const deviceOf = ({ idfa, user_data }: Report) => `${textOf(idfa)} ${textOf(user_data?.deviceid)}`;

export const appLinkRoutes: ApiRoute[] = [
  get<typeof getApplinkData>('/leader/v1/applinks/:hash').answer(({ ledger, params }) => {
    // Invitations are worked out from the leaders' ids at each request, so a new leader's link
    // needs no entry of its own.
    const invitations = allLeaders(ledger).map(({ record }) => invitationOf(Number(record.id)));
    // The fixed links come first and win if an invitation has the same hash.
    const link =
      [...appLinks, ...invitations].find(({ hash }) => hash === params.hash) ??
      refuse(404, 'There is no such link.');
    return { data: { ...link, prefix: APPLINK_PREFIX } };
  }),

  post<typeof applinksOpen, Report>('/applinks/open').answer(({ ledger, phone, body }) => {
    // Only looks the device up. Adding it here would turn a repeated open before the INSTALL event
    // into a reinstall.
    const code = ledger.open(installs).includes(deviceOf(body)) ? 'REINSTALL' : 'INSTALL';
    phone.outbox.add({ ...body, kind: 'attribution', name: 'open', code });
    return { code };
  }),

  post<typeof postApplinkEvent, Report>('/applinks/event').answer(({ ledger, phone, body }) => {
    if (body.event_name === 'INSTALL') ledger.open(installs).push(deviceOf(body));
    // The body is spread first, so a `kind` or `name` sent in it can't replace the ones set here.
    phone.outbox.add({ ...body, kind: 'attribution', name: body.event_name });
    return { success: true };
  }),
];
