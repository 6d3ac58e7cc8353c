import type {
  createCXRTO,
  fetchReturnOrdersV2,
  getRvpCXRTO,
  replaceRequest,
  returnRequest,
  scheduleRVPPickupDate,
  submitRvpTicket,
} from '../../src/api/returns';
import type { Say } from '../neighbourhood/language';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { declarationOf, declarationResult } from '../returns/declaration';
import { pickupDays, pickupDayText } from '../returns/pickupDays';
import { type Kind, OTHER, reasonsFor, REQUEST_TYPES } from '../returns/reasons';
import { canBeScheduled, returnRowOf } from '../returns/rows';
import { type Call, refuse } from '../router';
import { orderOfReturn, returnsOf } from '../trade/books';
import type { Order } from '../trade/orders';
import { openLineReturn, openWholeOrderReturn, schedulePickup } from '../trade/steps/returns';
import { askedOrder, askedReturn } from './asked';
import { pageOf, textOf, textsOf } from './input';
import { mentions } from './orders';

const askedLine = ({ lines }: Order, id: unknown, say: Say) =>
  lines.find((line) => String(line.id) === textOf(id)) ??
  refuse(400, say('यह सामान इस ऑर्डर में नहीं है', 'This product is not in the order'));

const askedReason = (kind: Kind, key: unknown, say: Say) =>
  reasonsFor(kind).find((reason) => reason.key === textOf(key)) ??
  refuse(400, say('कारण चुनें', 'Choose a reason'));

const askedKind = (type: unknown, say: Say) =>
  (['refund', 'replacement'] as const).find((kind) => REQUEST_TYPES[kind] === type) ??
  refuse(400, say('पैसे वापस या बदली चुनें', 'Choose a refund or a replacement'));

const askedDay = (day: unknown, say: Say) =>
  pickupDays().find((offered) => offered === day) ??
  refuse(400, say('इस दिन पिकअप नहीं हो सकता', 'There is no pickup on that day'));

function takeTicket(call: Call) {
  const { body } = call;
  const { say } = readerOf(call);
  const order = askedOrder(call, body.order_id);
  const kind = askedKind(body.request_type, say);
  const reason = askedReason(kind, body.return_reason, say);
  const comment = textOf(body.user_comment);
  const photos = textsOf(body.image_upload);
  if (reason.needsPhoto && photos.length === 0) refuse(400, say('फोटो डालें', 'Add a photo'));
  if (reason.needsComment && !comment) refuse(400, say('दिक़्क़त लिखें', 'Write what is wrong'));

  const opened = openLineReturn(call.ledger, order, askedLine(order, body.order_item_id, say), {
    kind,
    quantity: Number(body.quantity),
    reason: reason.key,
    comment,
    photos,
    pickupDay: body.scheduled_date ? askedDay(body.scheduled_date, say) : undefined,
  });
  return { return_req_id: opened.id };
}

/** The plain form demands no photo, and a description serves as a reason. */
const takeComplaint = (kind: Kind) => (call: Call) => {
  const { body } = call;
  const { say } = readerOf(call);
  const order = askedOrder(call, body.orderId);
  const comment = textOf(body.description);
  const opened = openLineReturn(call.ledger, order, askedLine(order, body.itemId, say), {
    kind,
    quantity: Number(body.quantity ?? 1),
    reason: askedReason(kind, body.reason || (comment && OTHER), say).key,
    comment,
    photos: textsOf(body.image),
  });
  return { return_req_id: opened.id };
};

export const returnRoutes: ApiRoute[] = [
  get<typeof fetchReturnOrdersV2>('/leader/rvp/get-returns-v2').answer((call) => {
    const reader = readerOf(call);
    const listed = returnsOf(call.ledger, reader.leader.phone).filter((one) =>
      mentions(orderOfReturn(call.ledger, one), textOf(call.query.searchTerm)),
    );
    const data = pageOf(listed, call.query).map((one) => returnRowOf(one, reader));
    return { data, count: listed.length };
  }),

  post<typeof submitRvpTicket>('/leader/rvp/submit').answer(takeTicket),
  post<typeof returnRequest>('/leader/request-return-order-item').answer(takeComplaint('refund')),
  post<typeof replaceRequest>('/leader/request-replace-order-item').answer(
    takeComplaint('replacement'),
  ),

  post<typeof scheduleRVPPickupDate>('/leader/rvp/schedule').answer((call) => {
    const { say } = readerOf(call);
    const one = askedReturn(call, call.body.return_req_id);
    const day = askedDay(call.body.scheduled_date, say);
    if (!canBeScheduled(one)) {
      refuse(400, say('इस रिटर्न का पिकअप बाकी नहीं है', 'This return awaits no pickup'));
    }
    schedulePickup(one, day);
    return {
      heading: say('पिकअप तय हो गया', 'The pickup is booked'),
      message: pickupDayText(day, say),
      cta_text: say('ठीक है', 'Ok'),
    };
  }),

  get<typeof getRvpCXRTO>('/leader/rvp/cx-rto-page/:id').answer((call) =>
    declarationOf(askedOrder(call, call.params.id), readerOf(call).say),
  ),
  post<typeof createCXRTO>('/leader/rvp/create-cx-rto').answer((call) => {
    openWholeOrderReturn(call.ledger, askedOrder(call, call.body.order_id));
    return { modalInfo: declarationResult(readerOf(call).say) };
  }),
];
