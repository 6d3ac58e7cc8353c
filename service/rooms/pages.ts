import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { shopCardAddress } from '../pages/businessCard';
import { HOME_PAGE, type Reader } from '../pages/entry';
import { entityOf, type Cut } from '../pages/library';
import { get, refuse, type Call, type Route } from '../router';

export function readerOf(call: Call<unknown>): Reader {
  const leader = signedInLeader(call);
  return { leader, say: sayTo(leader.record), origin: call.origin, ledger: call.ledger };
}

const countOf = (text: string | undefined, otherwise: number) =>
  /^\d+$/.test(text ?? '') ? Number(text) : otherwise;

const cutOf = ({ query }: Call): Cut => ({
  offset: countOf(query.offset, 0),
  limit: query.complete === 'true' ? Infinity : countOf(query.limit, 10),
});

const businessCard = (call: Call) => ({ transparent_url: shopCardAddress(readerOf(call)) });

/** The pages' share of the boot parameters. */
export const pageParameters = (call: Call) => ({
  homePage: entityOf(HOME_PAGE, readerOf(call)),
  businessCard: { data: businessCard(call) },
});

// Entities are put together at every request, so there is nothing to prepare or to clear.
function acknowledge(call: Call) {
  signedInLeader(call);
  return { success: true };
}

export const pageRoutes: Route[] = [
  get(
    '/cms/item',
    (call) =>
      entityOf(Number(call.query.id), readerOf(call), cutOf(call)) ?? refuse(404, 'No such page.'),
  ),
  get('/cms/home-page-2', (call) => entityOf(HOME_PAGE, readerOf(call), cutOf(call))),
  get('/leader/get-bcard', businessCard),
  get('/leader/get-pdg', acknowledge),
  get('/leader/reset-pl-cache', acknowledge),
];
