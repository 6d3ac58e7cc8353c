/*
 * Lists contests, shows a leader's standing in one, and names the customers who have or have not
 * ordered during it. The standing is worked out from the ledger on each call, and details,
 * customer pages and search all draw on it. Two things are written: a reward that has fallen due,
 * paid when the details are opened, and the phones of leaders who have viewed a result.
 */
import type {
  contestCxOrdered,
  contestDetails,
  contestSearchTerm,
  myCustomers,
  pastContest,
  setContestResultViewed,
  upcomingAndLive,
} from '../../src/api/contests';
import type {
  ContestCustomer,
  ContestCustomerPage,
  ContestDetailsResponse,
  ContestRecord,
  ContestSearchResult,
} from '../../src/api/records/contest';
import { couponByCode } from '../checkout/coupons';
import { pictureAddress } from '../media/addresses';
import { carts } from '../neighbourhood/carts';
import { HOUR_MS, now } from '../neighbourhood/days';
import { sayTo } from '../neighbourhood/language';
import { sayIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { sheetItemOf } from '../orders/sheetItems';
import { CONTEST_RULES } from '../pages/contests';
import { type Call, refuse } from '../router';
import { cashbackOf } from '../trade/cashback';
import { contests, type Entrant, hasEnded, rewardRowOf, standingIn } from '../trade/contests';
import type { Contest } from '../trade/contestTerms';
import { customerFigures } from '../trade/customerFigures';
import { sumOf } from '../trade/money';
import { commissionOn, payableOf } from '../trade/orders';
import { payRewardIfDue } from '../trade/steps/contests';
import { pageOf, textOf } from './input';

/**
 * Ids arrive as text in a query and as text or a number in a body, so both sides are compared as
 * text.
 */
const askedContest = (call: Call, id: unknown) =>
  call.ledger.open(contests).find((contest) => String(contest.id) === textOf(id)) ??
  refuse(400, sayIn(call)('यह कांटेस्ट नहीं मिला', 'This contest was not found'));

/**
 * The customer routes send the id as contestId, while the details route reads contest_id.
 */
const askedStanding = (call: Call) =>
  standingIn(call.ledger, signedInLeader(call).phone, askedContest(call, call.query.contestId));

function rowOf(call: Call, contest: Contest) {
  const say = sayIn(call);
  const title = say(...contest.name);
  // The last slab stands for the highest bonus, so the slabs must run from the lowest payout to
  // the highest.
  const most = contest.slabs.at(-1)?.payout;
  const subtitle = say(`₹${most} तक का बोनस जीतें`, `Win a bonus of up to ₹${most}`);
  // A contest without colours gets an empty banner address and no drawn picture.
  const { colours } = contest;
  // Rounding down to a full hour gives the start of the current one. At 10:40 UTC this is 10:00,
  // and the next processing time becomes 11:00.
  const thisHour = Math.floor(Date.now() / HOUR_MS) * HOUR_MS;

  return {
    id: contest.id,
    contest_id: contest.id,
    contest_name: title,
    description: subtitle,
    contest_banner: colours
      ? pictureAddress(call.origin, {
          title,
          subtitle,
          colours,
          motif: 'trophy',
          width: 720,
          height: 360,
        })
      : '',
    contest_type: 'SLABS',
    start_time: contest.startsAt,
    end_time: contest.endsAt,
    payout_time: contest.paysAt,
    can_only_view: !!contest.isViewOnly,
    show_processing_times: !hasEnded(contest),
    processing_times: { last: now(), next: new Date(thisHour + HOUR_MS).toISOString() },
  } satisfies ContestRecord;
}

/**
 * The contests keep the order of the book. Filtering makes a new array, so the route for past
 * contests can reverse the result in place without disturbing the ledger.
 */
const listed = (call: Call, isListed: (contest: Contest) => boolean) =>
  call.ledger
    .open(contests)
    .filter(isListed)
    .map((contest) => rowOf(call, contest));

/**
 * The level counts the slabs reached. With three slabs, 0 is BAD, 1 and 2 are GOOD, and 3 is
 * EXCELLENT.
 */
function gradeOf(level: number, { slabs }: Contest) {
  // Level 0 is settled first, so a contest without slabs gives BAD and does not pass for one where
  // all were reached.
  if (level === 0) return 'BAD';
  return level === slabs.length ? 'EXCELLENT' : 'GOOD';
}

function detailsOf(call: Call, contest: Contest): ContestDetailsResponse {
  const { phone, record } = signedInLeader(call);
  const say = sayTo(record);
  // The app wants the index of the slab reached, hence the level less one further down: level 2
  // gives index 1, and level 0 gives -1.
  const { entrants, ordered, level, reward } = standingIn(call.ledger, phone, contest);
  // This row exists once the reward has been paid. Its amount then takes precedence over the
  // computed reward, so the reply keeps showing what was paid even if the standing changes later.
  const paid = rewardRowOf(call.ledger, phone, contest);

  return {
    contest: {
      ...rowOf(call, contest),
      contest_ended: hasEnded(contest),
      show_task_on_top: now() < contest.startsAt,
      contest_rules_cms_item_id: CONTEST_RULES,
      tips_banner: pictureAddress(call.origin, {
        title: say('पहले उन्हें कॉल करें जिनका कार्ट भरा है', 'First call those who have filled a cart'),
        motif: 'chat',
        colours: 'cream',
        width: 720,
        height: 488,
      }),
      slabs: contest.slabs,
    },
    ordered_cx: ordered.length,
    total_cx: entrants.length,
    current_slab_index: level - 1,
    contest_result_viewed: contest.seenBy.includes(phone),
    performance: hasEnded(contest) ? gradeOf(level, contest) : '',
    can_only_view: !!contest.isViewOnly,
    can_only_view_banner: pictureAddress(call.origin, {
      title: say('यह कांटेस्ट दूसरे लीडर्स के लिए है', 'This contest is for other leaders'),
      motif: 'people',
      colours: 'blush',
      width: 720,
      height: 264,
    }),
    tl_id: record.id,
    payout_done: !!paid,
    payout_amount: paid?.amount ?? reward,
  };
}

/**
 * Describes one customer of the contest for the leader to call or write to. The order details are
 * filled only for a customer with an order that counts, and are left undefined for the others.
 */
function customerOf(call: Call, { customer, lastOrder, counted }: Entrant): ContestCustomer {
  const { ledger, origin } = call;
  const say = sayIn(call);
  // A customer who has put nothing in the cart may have no entry, and is then shown with an empty
  // cart and a total of 0.
  const cart = ledger.open(carts)[customer.id] ?? [];
  const { segment } = customerFigures(ledger, customer);
  // Customers in the champs segment are offered no coupon, and the field stays undefined for them.
  const coupon = segment === 'champs' ? undefined : couponByCode('PELO50');

  // The message template leaves with its $$ marks unfilled; they are plain text here and not
  // substitutions.
  return {
    cx_id: customer.id,
    user_name: customer.name,
    user_phone: customer.phone,
    is_new_user: segment === 'new',
    last_ordered_at: lastOrder?.placedAt,
    cart: cart.map((line) => sheetItemOf(origin, line)),
    cartTotal: sumOf(cart, ({ price, quantity }) => price * quantity),
    wallet_cashback: cashbackOf(ledger, customer.id),
    coupon: coupon && { coupon: coupon.code, title: say(...coupon.title) },
    wa_template: say(
      'नमस्ते $$customer_name, घर का सामान कम दाम में मंगाएं: $$app_link',
      'Hello $$customer_name, order your groceries at low prices: $$app_link',
    ),
    order_details: counted && {
      order_id: counted.id,
      created_at: counted.placedAt,
      total_cart_value: payableOf(counted),
      expected_commission: commissionOn(counted.lines),
      items: counted.lines.map((line) => sheetItemOf(origin, line)),
    },
  };
}

/**
 * Only the list of customers is paged. The two counts cover the whole contest: with 3 of 13 having
 * ordered, each page says 3 and 13, whatever its length.
 */
function customerPage(call: Call, group: 'ordered' | 'notOrdered'): ContestCustomerPage {
  const standing = askedStanding(call);
  return {
    contestLeaderCustomers: pageOf(standing[group], call.query).map((one) => customerOf(call, one)),
    orderedCx: standing.ordered.length,
    totalCx: standing.entrants.length,
  };
}

/**
 * The term must already be in lower case, since only the customer's side is lowered here.
 */
function search(call: Call, term: string): ContestSearchResult {
  const { ordered, notOrdered } = askedStanding(call);
  // Name and phone are joined into one text, so a part of either finds the customer. Matches are
  // returned in full, without paging.
  const found = (entrants: Entrant[]) =>
    entrants
      .filter(({ customer }) => `${customer.name} ${customer.phone}`.toLowerCase().includes(term))
      .map((one) => customerOf(call, one));
  // Both groups are searched, unlike the paged lists, which show one group at a time.
  return { notOrdered: found(notOrdered), ordered: found(ordered) };
}

export const contestRoutes: ApiRoute[] = [
  get<typeof upcomingAndLive>('/pl-contest/leader/live-and-upcoming-contests').answer((call) =>
    pageOf(
      listed(call, (contest) => !hasEnded(contest)),
      call.query,
    ),
  ),
  get<typeof pastContest>('/pl-contest/leader/past-contests').answer((call) =>
    pageOf(listed(call, hasEnded).reverse(), call.query),
  ),
  get<typeof contestDetails>('/pl-contest/leader/contest').answer((call) => {
    // An unknown id is refused here, before any payment is tried.
    const contest = askedContest(call, call.query.contest_id);
    // The service has no clock that ticks: a reward that has fallen due is paid when looked at.
    payRewardIfDue(call.ledger, contest, signedInLeader(call).phone);
    // The details are read after the payment step, so a reward paid a moment ago already appears
    // as done in this reply.
    return detailsOf(call, contest);
  }),
  get<typeof myCustomers | typeof contestSearchTerm>('/pl-contest/leader/contest-cx').answer(
    (call) => {
      // An empty term means a plain listing: the reply is then a page of customers who have not
      // ordered, and otherwise a search result of a different shape.
      const term = textOf(call.query.searchTerm).toLowerCase();
      return term ? search(call, term) : customerPage(call, 'notOrdered');
    },
  ),
  get<typeof contestCxOrdered>('/pl-contest/leader/contest-cx-ordered').answer((call) =>
    customerPage(call, 'ordered'),
  ),
  post<typeof setContestResultViewed>('/pl-contest/leader/contest-result-viewed').answer((call) => {
    const { phone } = signedInLeader(call);
    // This is the contest's own array, so adding to it is what records the view. The check before
    // it keeps each phone in the list once, however often the result is opened.
    const { seenBy } = askedContest(call, call.body.contestId);
    if (!seenBy.includes(phone)) seenBy.push(phone);
    return { success: true };
  }),
];
