import type { acceptPzoCx, getPzoCx, getPzoCxSummary, rejectPzoCx } from '../../src/api/customers';
import type {
  PzoCxRequest,
  PzoCxSectionKey,
  PzoCxSummaryStatus,
} from '../../src/api/records/customerRequest';
import { isRecord } from '../../src/api/reply';
import { type CustomerRequest, customerRequestsOf } from '../neighbourhood/customerRequests';
import { addCustomer, deletedCustomersOf } from '../neighbourhood/customers';
import { daysAgo, now } from '../neighbourhood/days';
import { sayTo, type Words } from '../neighbourhood/language';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { isSuspended } from '../neighbourhood/leaders';
import { signedInLeader } from '../neighbourhood/sessions';
import { distanceText, metresBetween, SHOP_RADIUS_METRES } from '../neighbourhood/town';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { listMeta, summaryTexts } from './customerRequestTexts';
import { requiredText, textOf } from './input';

const PAGE_SIZE = 8;

const SECTIONS: [PzoCxSectionKey, Words][] = [
  ['newRequests', ['नई रिक्वेस्ट', 'New requests']],
  ['allRequests', ['बाकी रिक्वेस्ट', 'Earlier requests']],
  ['rejectedRequests', ['रिजेक्ट की हुई रिक्वेस्ट', 'Rejected requests']],
];

function sectionOf({ state, offeredAt }: CustomerRequest): PzoCxSectionKey | undefined {
  if (state === 'waiting') return offeredAt > daysAgo(1) ? 'newRequests' : 'allRequests';
  return state === 'rejected' ? 'rejectedRequests' : undefined;
}

function deskOf(call: Call) {
  const { phone, record } = signedInLeader(call);
  const deleted = deletedCustomersOf(call.ledger, phone).map((customer) => customer.phone);
  const offers = customerRequestsOf(call.ledger, phone).filter(
    (one) => !deleted.includes(one.phone),
  );
  // A closed shop is offered nobody.
  const requests = isSuspended(record) ? [] : offers;
  return {
    phone,
    requests,
    say: sayTo(record),
    shop: { lat: Number(record.lat), lng: Number(record.lng) },
    hasStack: phone === leaderPhones.busy,
    under: (key: PzoCxSectionKey) => requests.filter((request) => sectionOf(request) === key),
  };
}

type Desk = ReturnType<typeof deskOf>;

function statusOf({ requests, under }: Desk): PzoCxSummaryStatus {
  const has = (key: PzoCxSectionKey) => under(key).length > 0;
  if (has('newRequests')) return has('allRequests') ? 'PENDING_AND_NEW_REQUESTS' : 'NEW_REQUESTS';
  if (has('allRequests')) return 'PENDING_REQUESTS';
  if (has('rejectedRequests')) return 'ONLY_REJECTED_REQUESTS';
  return requests.length > 0 ? 'MAPPED_ALL_REQUESTS' : 'NO_REQUESTS';
}

function rowOf(request: CustomerRequest, { say, shop }: Desk): PzoCxRequest {
  const metres = metresBetween(shop, request);
  const distance = distanceText(metres);
  const isFar = metres > SHOP_RADIUS_METRES;
  return {
    user_id: request.id,
    type: request.state,
    username: request.name,
    user_phone: request.phone,
    user_address: request.address,
    lat: request.lat,
    lng: request.lng,
    display_dist: distance,
    dist_info: say(`${distance} दूर`, `${distance} away`),
    delivery_location_is_far: isFar,
    delivery_promise_text_1: isFar
      ? say('घर थोड़ा दूर है। ', 'A little far. ')
      : say('घर पास में है। ', 'Close by. '),
    delivery_promise_text_2: say('ऑर्डर आपको घर तक पहुँचाना होगा।', 'You deliver to their door.'),
    if_msite_user: !request.hasApp,
    msite_users_text: [
      say('इन्हें ', 'Help them get the '),
      say('Pelorin ऐप', 'Pelorin app'),
      say(' डाउनलोड कराएं', ''),
    ],
    partners_looking: request.state === 'waiting' ? request.partnersLooking : 0,
  };
}

const askedRequest = (call: Call, { requests, say }: Desk) =>
  requests.find(({ id }) => id === textOf(call.body.user_id)) ??
  refuse(400, say('यह रिक्वेस्ट अब उपलब्ध नहीं है', 'This request is no longer open'));

export const customerRequestRoutes: ApiRoute[] = [
  get<typeof getPzoCxSummary>('/leader/pzocx-summary').answer((call) => {
    const desk = deskOf(call);
    const waiting = desk.requests.filter(({ state }) => state === 'waiting');
    const [firstEnd = now()] = waiting.map(({ endsAt }) => endsAt).sort();
    return {
      status: statusOf(desk),
      layout: desk.hasStack ? 'stack' : 'default',
      allRequests: waiting.length,
      newRequests: desk.under('newRequests').length,
      rejectedRequests: desk.under('rejectedRequests').length,
      timeLeft: Math.max(0, Math.floor((Date.parse(firstEnd) - Date.now()) / 1000)),
      metadata: summaryTexts(desk.say),
    };
  }),

  post<typeof getPzoCx>('/leader/get-pzocx-near-pl-v3').answer((call) => {
    const desk = deskOf(call);
    const { lastKey } = call.body;
    const start = Number(isRecord(lastKey) && lastKey.after) || 0;
    const end = start + PAGE_SIZE;
    const listed = SECTIONS.flatMap(([key]) => desk.under(key));
    const page = listed.slice(start, end);
    return {
      data: SECTIONS.map(([key, title]) => ({
        key,
        section: desk.say(...title),
        data: page.filter((one) => sectionOf(one) === key).map((one) => rowOf(one, desk)),
      })).filter(({ data }) => data.length > 0),
      meta: { ...listMeta(desk.say, call.origin), variant: desk.hasStack ? 'B' : 'A' },
      lastKey: end < listed.length ? { after: end } : undefined,
    };
  }),

  post<typeof acceptPzoCx>('/leader/pl-jodo').answer((call) => {
    const desk = deskOf(call);
    const request = askedRequest(call, desk);
    const { name, phone, address, lat, lng } = request;
    request.state = 'accepted';
    Object.assign(addCustomer(call.ledger, desk.phone, name, phone), {
      address,
      lat,
      lng,
      isFromCompany: true,
      openedAppAt: request.hasApp ? request.offeredAt : undefined,
    });
    return { toastMessage: desk.say(`${name} अब आपके कस्टमर हैं`, `${name} is your customer now`) };
  }),

  post<typeof rejectPzoCx>('/leader/nahi-jodo').answer((call) => {
    const desk = deskOf(call);
    const { say } = desk;
    const request = askedRequest(call, desk);
    if (request.state === 'accepted') {
      refuse(400, say('ये पहले से आपके कस्टमर हैं', 'They are your customer already'));
    }
    request.rejectReason = requiredText(call.body.reject_reason, say('कारण चुनें', 'Choose a reason'));
    request.state = 'rejected';
    return { toastMessage: say('रिक्वेस्ट रिजेक्ट कर दी गई', 'The request was rejected') };
  }),
];
