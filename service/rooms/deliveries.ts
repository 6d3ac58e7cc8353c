import type { RrdOverview } from '../../src/api/records/delivery';
import { pictureAddress } from '../media/addresses';
import { customersOf } from '../neighbourhood/customers';
import { errandsOf, hoursLate, type Errand } from '../neighbourhood/errands';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { distanceText, metresBetween } from '../neighbourhood/town';
import { get, type Call, type Route } from '../router';

const STAGES = {
  delivery: ['PENDING_DELIVERY_TO_CX', 'MARKED_DELIVERY_TO_CX', 'delivered_to_cx_at'],
  pickup: ['PENDING_PICKUP_FROM_CX', 'MARKED_PICKUP_FROM_CX', 'picked_from_cx_at'],
  refund: ['MARKED_PICKUP_FROM_CX', 'MARKED_REFUND_TO_CX', 'refunded_to_cx_at'],
} as const;

const ofKind = (errands: Errand[], ...kinds: Errand['kind'][]) =>
  errands.filter(({ kind }) => kinds.includes(kind));
const isOpen = ({ doneAt }: Errand) => !doneAt;
const isLate = (errand: Errand) => hoursLate(errand) > 0;

const countsOf = (errands: Errand[]) => ({
  Total: errands.filter(isOpen).length,
  Completed: errands.filter((errand) => !isOpen(errand)).length,
  Delay: errands.filter(isLate).length,
});

function entryOf(errand: Errand, origin: string) {
  const { kind, amount, doneAt, returned } = errand;
  const [open, done, doneField] = STAGES[kind];
  return {
    order_id: errand.orderId,
    status: doneAt ? done : open,
    [doneField]: doneAt,
    amount,
    payment_mode: errand.paymentMode,
    delay_count_in_hours: hoursLate(errand),
    ...(returned && {
      return_req_id: returned.requestId,
      count: returned.quantity,
      return_req_items: [
        {
          short_name: returned.name,
          quantity: returned.quantity,
          amount,
          product_image: pictureAddress(origin, { motif: 'basket', width: 120, height: 120 }),
        },
      ],
    }),
  };
}

const cashToCollect = (errands: Errand[]) =>
  ofKind(errands, 'delivery')
    .filter((errand) => isOpen(errand) && errand.paymentMode === 'COD')
    .reduce((sum, { amount }) => sum + amount, 0);

function sectionOf(errands: Errand[]) {
  if (errands.some(isLate)) return 'delayedCustomers';
  return errands.some(isOpen) ? 'customers' : 'completedCustomers';
}

function markingPage(call: Call, ...kinds: Errand['kind'][]) {
  const { phone, record } = signedInLeader(call);
  const shop = { lat: Number(record.lat), lng: Number(record.lng) };
  const all = ofKind(errandsOf(call.ledger, phone), ...kinds);
  const sections: Record<ReturnType<typeof sectionOf>, object[]> = {
    delayedCustomers: [],
    customers: [],
    completedCustomers: [],
  };
  const tasksCount = { delayedCustomers: 0, customers: 0, completedCustomers: 0 };

  for (const customer of customersOf(call.ledger, phone)) {
    const errands = all.filter(({ customerId }) => customerId === customer.id);
    if (errands.length === 0) continue;
    const entries = (kind: Errand['kind']) =>
      ofKind(errands, kind).map((errand) => entryOf(errand, call.origin));
    tasksCount[sectionOf(errands)] += errands.length;
    sections[sectionOf(errands)].push({
      user_id: customer.id,
      user_name: customer.name,
      phone_number: customer.phone,
      address: customer.address,
      distance: distanceText(metresBetween(shop, customer)),
      cx_lat: customer.lat,
      cx_lng: customer.lng,
      pay_by_cx: cashToCollect(errands),
      delivery: entries('delivery'),
      pickups: entries('pickup'),
      refunds: entries('refund'),
    });
  }
  return { ...sections, tasksCount, popups: {}, carousel: [] };
}

export const deliveryRoutes: Route[] = [
  get('/leader/my-deliveries-v2/overview', (call): RrdOverview => {
    const { phone, record } = signedInLeader(call);
    const errands = errandsOf(call.ledger, phone);
    const progress = errands.some(isOpen) ? 'pending' : 'completed';
    const complaint = sayTo(record)('ग्राहक ने शिकायत की है', 'The customer has complained');
    return {
      status: errands.length > 0 ? progress : null,
      delivery_overview: countsOf(ofKind(errands, 'delivery')),
      pickups_overview: countsOf(ofKind(errands, 'pickup')),
      refunds_overview: countsOf(ofKind(errands, 'refund')),
      showModalsFor: [],
      complaintRaised: { delivery: complaint, pickup: complaint, refund: complaint },
    };
  }),
  get('/leader/my-deliveries-v2/deliveries-pickups', (call) =>
    markingPage(call, 'delivery', 'pickup'),
  ),
  get('/leader/my-deliveries-v2/refunds', (call) => markingPage(call, 'refund')),
];
