import { subMonths } from 'date-fns/subMonths';

import type {
  deletePlUser,
  getAllCohorts,
  getAllLeaderCustomers,
  getCohortById,
  getTlUser,
} from '../../src/api/customers';
import type {
  CustomerCart,
  CustomerCohort,
  SalesSeries,
  TlUser,
} from '../../src/api/records/customer';
import { productPictureAddress } from '../catalogue/pictures/routes';
import { pictureAddress } from '../media/addresses';
import { shopLinkOf } from '../neighbourhood/appLinks';
import { carts } from '../neighbourhood/carts';
import { type Customer, customersOf, deletedCustomersOf } from '../neighbourhood/customers';
import { now } from '../neighbourhood/days';
import type { Say } from '../neighbourhood/language';
import { SEGMENTS } from '../neighbourhood/segments';
import { sayIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, del, get } from '../operation';
import { dateText } from '../orders/wording';
import { type Call, refuse } from '../router';
import { ordersOf } from '../trade/books';
import { customerFigures } from '../trade/customerFigures';
import { sumOf } from '../trade/money';
import { monthOf } from '../trade/months';
import { type Buyer, leaderAsBuyer, skuOf } from '../trade/orders';
import { contactOf } from './customers';
import { pageOf, requiredText, textOf } from './input';

const MONTHS_IN_GRAPH = 6;

/** The signed-in leader's customers with their figures, the newest first. */
const bookOf = (call: Call) =>
  customersOf(call.ledger, signedInLeader(call).phone)
    .sort((one, other) => other.addedAt.slice(0, 10).localeCompare(one.addedAt.slice(0, 10)))
    .map((customer) => ({ customer, ...customerFigures(call.ledger, customer) }));

type Entry = ReturnType<typeof bookOf>[number];

const isAsked = (call: Call) => (buyer: Buyer) => String(buyer.id) === call.params.id;

const askedCustomer = (call: Call) =>
  customersOf(call.ledger, signedInLeader(call).phone).find(isAsked(call)) ??
  refuse(400, sayIn(call)('यह ग्राहक नहीं मिला', 'This customer was not found'));

/** The page of each of her orders opens its buyer's profile: she may have bought it, or only deliver it. */
function askedBuyer(call: Call): Customer {
  const leader = signedInLeader(call);
  const delivered = ordersOf(call.ledger, leader.phone).filter((order) => order.isPartnerOrder);
  const buyers = [leaderAsBuyer(leader), ...delivered.map(({ buyer }) => buyer)];
  const buyer = buyers.find(isAsked(call));
  if (!buyer) return askedCustomer(call);
  const addedAt = String(leader.record.created_at);
  return { ...buyer, leaderPhone: leader.phone, hasOrdered: true, addedAt };
}

const rowOf = (call: Call, { customer, segment, trend }: Entry): TlUser => ({
  ...contactOf(customer),
  id: customer.id,
  is_new: segment === 'new',
  cx_trend: trend,
  is_connected_by_pz: !!customer.isFromCompany,
  app_share_link: customer.openedAppAt ? '' : shopLinkOf(Number(signedInLeader(call).record.id)),
});

function cohortsOf(call: Call): CustomerCohort[] {
  const say = sayIn(call);
  const book = bookOf(call);
  return SEGMENTS.map(({ id, title, subtitle, motif, colours }) => {
    const members = book.filter(({ segment }) => segment === id);
    return {
      id,
      title: say(...title),
      sub_title: say(...subtitle),
      num_cx: members.length,
      sales: Math.round(sumOf(members, ({ commission }) => commission)),
      image: pictureAddress(call.origin, {
        motif,
        colours: [colours[1], colours[1]],
        width: 360,
        height: 360,
        inset: 12,
      }),
      bg_colors: colours,
    };
  });
}

function cartOf({ ledger, origin }: Call, { id }: Customer): CustomerCart {
  const lines = ledger.open(carts)[id] ?? [];
  return {
    user_id: id,
    items: lines.length,
    quantity: sumOf(lines, ({ quantity }) => quantity),
    cart_total: sumOf(lines, ({ price, quantity }) => price * quantity),
    cart_images: lines.map(({ sku_id }) => productPictureAddress(origin, skuOf({ skuId: sku_id }))),
  };
}

function salesByMonth(salesWhen: Entry['salesWhen'], say: Say): SalesSeries {
  const months = Array.from({ length: MONTHS_IN_GRAPH }, (_, ago) =>
    subMonths(new Date(), ago),
  ).reverse();
  return {
    type: months.map((month) => month.toLocaleString(say('hi-IN', 'en-US'), { month: 'short' })),
    total_sale: months.map((month) => salesWhen((at) => monthOf(at) === monthOf(month))),
  };
}

export const customerProfileRoutes: ApiRoute[] = [
  get<typeof getAllLeaderCustomers>('/leader/customers').answer((call) => {
    const words = textOf(call.query.search_term).toLowerCase();
    const asked = textOf(call.query.cohort_id);
    const found = bookOf(call)
      .filter(({ segment }) => !asked || segment === asked)
      .filter(({ customer: { name, phone } }) => `${name.toLowerCase()} ${phone}`.includes(words));
    return { data: pageOf(found, call.query).map((one) => rowOf(call, one)), count: found.length };
  }),

  get<typeof getAllCohorts>('/leader/customer-cohorts-list').answer(cohortsOf),

  get<typeof getCohortById>('/leader/customer-cohorts/:id').answer(
    (call) =>
      cohortsOf(call).find(({ id }) => id === call.params.id) ??
      refuse(400, sayIn(call)('यह ग्रुप नहीं मिला', 'This group was not found')),
  ),

  get<typeof getTlUser>('/leader/users-new/:id').answer((call) => {
    const customer = askedBuyer(call);
    const { orders, sales, commission, salesWhen } = customerFigures(call.ledger, customer);
    return {
      user_name: customer.name,
      profileDetails: {
        ...contactOf(customer),
        address: customer.address ?? '',
        last_login: customer.openedAppAt ? dateText(customer.openedAppAt) : '',
        last_order_date: orders[0] ? dateText(orders[0].placedAt) : '',
        order_count: orders.length,
        total_sale: sales,
        total_commission: commission,
      },
      cartdata: cartOf(call, customer),
      saleData: sales > 0 ? [salesByMonth(salesWhen, sayIn(call))] : [],
    };
  }),

  del<typeof deletePlUser>('/leader/delete-pl-user/:id').answer((call) => {
    // A leader whose first reply was lost asks again.
    if (deletedCustomersOf(call.ledger, signedInLeader(call).phone).some(isAsked(call))) return;
    const customer = askedCustomer(call);
    const reason = requiredText(call.query.reason, sayIn(call)('कारण चुनें', 'Choose a reason'));
    customer.deletion = { at: now(), reason };
    call.ledger.open(carts)[customer.id] = [];
  }),
];
