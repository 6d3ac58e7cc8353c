/*
 * Answers a leader's delivery pages: an overview with counts, a page of deliveries and pickups,
 * and a page of refunds. The routes take the signed-in leader's errands from the ledger, and the
 * two marking pages go through markingPage, which groups them by buyer and files each buyer under
 * late, open or completed. entryOf turns an errand into the row the app shows, while cashAtDoor
 * works out one sum per customer. That sum looks at errands of other kinds than the page shows, so
 * the grouping keeps both the full list and the page's own selection.
 */
import type {
  getDeliveriesOverview,
  getDeliveryReturn,
  getRefunds,
} from '../../src/api/deliveries';
import type {
  RrdCustomer,
  RrdEntry,
  RrdItem,
  RrdPage,
  RrdSection,
} from '../../src/api/records/delivery';
import { productPictureAddress } from '../catalogue/pictures/routes';
import { fullName } from '../catalogue/shelves';
import { sayTo } from '../neighbourhood/language';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { signedInLeader } from '../neighbourhood/sessions';
import { distanceText, metresBetween } from '../neighbourhood/town';
import { type ApiRoute, get } from '../operation';
import type { Call } from '../router';
import { type Errand, errandsOf, hoursLate } from '../trade/errands';
import { sumOf } from '../trade/money';
import { type Order, type OrderLine, paidFor, payableOf, skuOf } from '../trade/orders';
import { returnedLinesOf } from '../trade/returns';
import { doorTips, refundQuestion, refundTips } from './markingTexts';

/**
 * A row holds the status of an open errand, the status of a done one, and the field that carries
 * the time it was done. entryOf unpacks the row by position, so this order must stay. A refund
 * opens with the status that a finished pickup has, because it follows on from that pickup.
 */
const STAGES = {
  delivery: ['PENDING_DELIVERY_TO_CX', 'MARKED_DELIVERY_TO_CX', 'delivered_to_cx_at'],
  pickup: ['PENDING_PICKUP_FROM_CX', 'MARKED_PICKUP_FROM_CX', 'picked_from_cx_at'],
  refund: ['MARKED_PICKUP_FROM_CX', 'MARKED_REFUND_TO_CX', 'refunded_to_cx_at'],
  refusal: ['PENDING_DELIVERY_TO_CX', 'MARKED_FULL_RTO', 'cx_rto_raised_at'],
} as const;

const ofKind = (errands: Errand[], ...kinds: Errand['kind'][]) =>
  errands.filter(({ kind }) => kinds.includes(kind));
/**
 * A missing doneAt is the sole sign that an errand is still to be done; the counts, sections and
 * cash sums build on it.
 */
const isOpen = ({ doneAt }: Errand) => !doneAt;
const isLate = (errand: Errand) => hoursLate(errand) > 0;

/**
 * Total counts open errands only, so it does not include Completed: three open and two done give
 * Total 3 and Completed 2. Delay is counted apart from both and overlaps with them.
 */
const countsOf = (errands: Errand[]) => ({
  Total: errands.filter(isOpen).length,
  Completed: errands.filter((errand) => !isOpen(errand)).length,
  Delay: errands.filter(isLate).length,
});

function itemOf(order: Order, line: OrderLine, { say, origin }: Reader): RrdItem {
  const sku = skuOf(line);
  return {
    short_name: say(fullName(sku.goods, 'hi'), fullName(sku.goods, 'en')),
    quantity: line.quantity,
    amount: paidFor(order, line),
    product_image: productPictureAddress(origin, sku),
  };
}

/**
 * Without a return the order's payable sum counts. A replacement moves no money, so it shows 0,
 * and another kind of return shows its own amount.
 */
function amountOf({ order, returned }: Errand) {
  if (!returned) return payableOf(order);
  return returned.kind === 'replacement' ? 0 : returned.amount;
}

/**
 * The code that decides is_otp_enabled is looked up on the return if there is one, else on the
 * order. The return's own fields are spread in only when it exists, so a plain delivery has no
 * such keys.
 */
function entryOf(errand: Errand, reader: Reader): RrdEntry {
  const { kind, order, doneAt, returned } = errand;
  // A returned order overrides the errand's kind: its finished delivery reads MARKED_FULL_RTO,
  // with the time under cx_rto_raised_at instead of delivered_to_cx_at.
  const [open, done, doneField] = STAGES[order.state === 'returned' ? 'refusal' : kind];
  return {
    order_id: order.id,
    status: doneAt ? done : open,
    [doneField]: doneAt,
    amount: amountOf(errand),
    payment_mode: order.payment === 'cash' ? 'COD' : 'PREPAID',
    is_otp_enabled: Boolean((returned ?? order).code),
    is_cx_complaint_raised: Boolean(order.complaint),
    delay_count_in_hours: hoursLate(errand),
    shipments_list: order.shipments,
    ...(returned && {
      return_req_id: returned.id,
      wt_id: returned.walletRowId,
      count: returned.quantity,
      return_req_items: returnedLinesOf(order, returned).map((line) => itemOf(order, line, reader)),
    }),
  };
}

/** What a customer pays for her orders, less what she gets back for her returns. */
function cashFor(errands: Errand[]) {
  // A delivery that belongs to a return is left out, so that the price of the order is not asked
  // for a second time.
  const handedOver = errands.filter(({ kind, returned }) => kind === 'delivery' && !returned);
  const cashOrders = handedOver.filter(({ order }) => order.payment === 'cash');
  // A return that was picked up is there once more, as a refund.
  const takenBack = new Set(ofKind(errands, 'pickup', 'refund').map(({ returned }) => returned));
  // The set compares by identity, so a return counts once only if its pickup and its refund carry
  // the same object. Errands without a return leave an undefined in it, which this filter drops.
  // With a cash order of 500 and a wallet return of 120 the result is 380; with the return alone
  // it is -120.
  const paidBack = [...takenBack].filter((returned) => returned?.moneyTo === 'wallet');
  return (
    sumOf(cashOrders, ({ order }) => payableOf(order)) -
    sumOf(paidBack, (returned) => returned?.amount ?? 0)
  );
}

/** It stays one sum until all that the leader does on this visit is marked. */
function cashAtDoor(errands: Errand[]) {
  // Only open errands say when the visit began. Once the last one is marked this list is empty,
  // and the sum falls to 0.
  const since = errands.filter(isOpen).map(({ waitsSince }) => waitsSince);
  // sort() without a comparer goes by text, so the first entry is the earliest as long as the
  // times sort as text.
  const [visitBegan] = since.sort();
  // Open errands take visitBegan as their default and so pass the filter. If the visit began at
  // 09:00, an errand done at 10:00 still counts towards the sum, and one done at 08:00 does not.
  return visitBegan
    ? cashFor(errands.filter(({ doneAt = visitBegan }) => doneAt >= visitBegan))
    : 0;
}

function sectionOf(errands: Errand[]): RrdSection {
  // Lateness is tested first: one late errand moves the whole customer to the delayed section,
  // even if the others are on time.
  if (errands.some(isLate)) return 'delayedCustomers';
  return errands.some(isOpen) ? 'customers' : 'completedCustomers';
}

function markingPage(call: Call, ...kinds: Errand['kind'][]): RrdPage {
  const reader = readerOf(call);
  const { phone, record } = reader.leader;
  const shop = { lat: Number(record.lat), lng: Number(record.lng) };
  const work = errandsOf(call.ledger, phone);
  // Decides which customers appear; work stays unfiltered for the cash sum.
  const all = ofKind(work, ...kinds);
  const sections: Record<RrdSection, RrdCustomer[]> = {
    delayedCustomers: [],
    customers: [],
    completedCustomers: [],
  };
  const tasksCount = { delayedCustomers: 0, customers: 0, completedCustomers: 0 };

  // Keyed by buyer id, so a customer with several orders gets one card.
  const buyers = new Map(all.map(({ order }) => [order.buyer.id, order.buyer]));
  for (const customer of buyers.values()) {
    // Taken from the full work list, since cashAtDoor needs deliveries, pickups and refunds
    // together whichever page is asked for.
    const atThisDoor = work.filter(({ order }) => order.buyer.id === customer.id);
    const errands = ofKind(atThisDoor, ...kinds);
    const entries = (kind: Errand['kind']) =>
      ofKind(errands, kind).map((errand) => entryOf(errand, reader));
    // Counts errands, not customers: a late delivery and an open pickup at one door add 2 to
    // delayedCustomers, while the section gains one card.
    tasksCount[sectionOf(errands)] += errands.length;
    sections[sectionOf(errands)].push({
      user_id: customer.id,
      user_name: customer.name,
      phone_number: customer.phone,
      address: customer.address ?? '',
      distance: distanceText(metresBetween(shop, customer)),
      cx_lat: customer.lat,
      cx_lng: customer.lng,
      pay_by_cx: cashAtDoor(atThisDoor),
      delivery: entries('delivery'),
      pickups: entries('pickup'),
      refunds: entries('refund'),
    });
  }
  return { ...sections, tasksCount };
}

export const deliveryRoutes: ApiRoute[] = [
  get<typeof getDeliveriesOverview>('/leader/my-deliveries-v2/overview').answer((call) => {
    const { phone, record } = signedInLeader(call);
    const errands = errandsOf(call.ledger, phone);
    const deliveries = ofKind(errands, 'delivery');
    // Used only if there are errands at all; an empty list answers null as status. An empty
    // delivery list likewise drops delivery_overview, whereas pickups and refunds then show zeros.
    const progress = errands.some(isOpen) ? 'pending' : 'completed';
    const complaint = sayTo(record)('ग्राहक ने शिकायत की है', 'The customer has complained');
    return {
      status: errands.length > 0 ? progress : null,
      ...(deliveries.length > 0 && { delivery_overview: countsOf(deliveries) }),
      pickups_overview: countsOf(ofKind(errands, 'pickup')),
      refunds_overview: countsOf(ofKind(errands, 'refund')),
      showModalsFor: ['confirmRefund'],
      complaintRaised: { delivery: complaint, pickup: complaint, refund: complaint },
    };
  }),
  get<typeof getDeliveryReturn>('/leader/my-deliveries-v2/deliveries-pickups').answer((call) => ({
    ...markingPage(call, 'delivery', 'pickup'),
    popups: {},
    carousel: doorTips(readerOf(call)),
  })),
  get<typeof getRefunds>('/leader/my-deliveries-v2/refunds').answer((call) => {
    const reader = readerOf(call);
    // Refund tips are shown only while some refund is open; the page itself still lists the
    // finished ones.
    const isAnyOpen = ofKind(errandsOf(call.ledger, reader.leader.phone), 'refund').some(isOpen);
    return {
      ...markingPage(call, 'refund'),
      popups: { confirmRefund: refundQuestion(reader) },
      carousel: isAnyOpen ? refundTips(reader) : [],
    };
  }),
];
