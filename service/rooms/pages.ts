/*
 * Serves the content pages, the home feed and the business card, put together for the leader who
 * asks. Offset and limit are read from the query, handed to `entityOf` as a cut, and a page it
 * doesn't yield becomes a 404. The boot parameters use the same home page and card, but take no
 * cut from the query, so the app continues the feed from the number of items it got there.
 */
import type {
  getCMSEntityById,
  getHomePageNew,
  getLeaderBcard,
  getPDG,
  resetPlCache,
} from '../../src/api/pages';
import { readerOf } from '../neighbourhood/reader';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get } from '../operation';
import { shopCardAddress } from '../pages/businessCard';
import { HOME_PAGE } from '../pages/entry';
import { type Cut, entityOf } from '../pages/library';
import { type Call, refuse } from '../router';

/**
 * Accepts digits only: '15' gives 15, while '-5', '1.5', an empty text or a missing value give the
 * default. '0' is a number too, so a limit of 0 stays 0.
 */
const countOf = (text: string | undefined, otherwise: number) =>
  /^\d+$/.test(text ?? '') ? Number(text) : otherwise;

/**
 * `complete=true` overrides any limit that was sent, but the offset still applies.
 */
const cutOf = ({ query }: Call): Cut => ({
  offset: countOf(query.offset, 0),
  limit: query.complete === 'true' ? Infinity : countOf(query.limit, 10),
});

/**
 * An id that isn't a number and a page that doesn't concern this leader end in the same 404.
 */
const pageNumbered = (id: number, call: Call) =>
  entityOf(id, readerOf(call), cutOf(call)) ?? refuse(404, 'No such page.');

/**
 * Used as it is by its own route, and wrapped in `data` within the boot parameters.
 */
const businessCard = (call: Call) => ({ transparent_url: shopCardAddress(readerOf(call)) });

/** The pages' share of the boot parameters. */
export const pageParameters = (call: Call) => ({
  homePage: entityOf(HOME_PAGE, readerOf(call)),
  businessCard: { data: businessCard(call) },
});

// Entities are put together at every request, so there is nothing to prepare or to clear.
function acknowledge(call: Call) {
  // Called only for its check: without it, somebody who isn't signed in would be told of a
  // success.
  signedInLeader(call);
  return { success: true };
}

export const pageRoutes: ApiRoute[] = [
  get<typeof getCMSEntityById>('/cms/item').answer((call) =>
    pageNumbered(Number(call.query.id), call),
  ),
  get<typeof getHomePageNew>('/cms/home-page-2').answer((call) => pageNumbered(HOME_PAGE, call)),
  get<typeof getLeaderBcard>('/leader/get-bcard').answer(businessCard),
  get<typeof getPDG>('/leader/get-pdg').answer(acknowledge),
  get<typeof resetPlCache>('/leader/reset-pl-cache').answer(acknowledge),
];
