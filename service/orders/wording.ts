/*
 * Keeps the words, icons, colours and date formats that the order screens share, so that a state
 * looks the same wherever it is shown. statusOf is the way in for an order's look: it puts
 * lateness before the stored state. Reading STATUSES directly leaves lateness out.
 */
import { lightFormat } from 'date-fns/lightFormat';

import type { OrderStatusIconName } from '../../src/api/records/order';
import type { Day } from '../neighbourhood/days';
import type { Say, Words } from '../neighbourhood/language';
import type { Order, OrderState } from '../trade/orders';

export const INK = {
  blue: '#1B6FB5',
  amber: '#B85700',
  green: '#00894C',
  red: '#D62700',
  grey: '#666666',
  paleGrey: '#EDEDED',
  primary: '#E40046',
  white: '#FFFFFF',
};

export type Status = { words: Words; icon: OrderStatusIconName; color: string };

/**
 * The const assertion keeps the icon a literal, which the icon type of Status needs.
 */
const underWay = { icon: 'OrderDispatched', color: INK.amber } as const;

export const STATUSES: Record<OrderState, Status> = {
  placed: { words: ['ऑर्डर हो गया', 'Order placed'], icon: 'OrderPlaced', color: INK.blue },
  packed: { words: ['पैक हो गया', 'Packed'], icon: 'OrderPlaced', color: INK.blue },
  atHub: { words: ['हब पहुँच गया', 'At the hub'], ...underWay },
  onTheWay: { words: ['रास्ते में है', 'On its way'], ...underWay },
  withLeader: { words: ['आप तक पहुँच गया', 'With you'], icon: 'OrderArrived', color: INK.amber },
  delivered: { words: ['डिलीवर हो गया', 'Delivered'], icon: 'OrderSuccessful', color: INK.green },
  cancelled: { words: ['कैंसिल हो गया', 'Cancelled'], icon: 'OrderCancelled', color: INK.red },
  returned: { words: ['ग्राहक ने लौटाया', 'Refused'], icon: 'OrderReturned', color: INK.red },
};

const LATE: Status = {
  words: ['डिलीवरी में देरी', 'Delivery is late'],
  icon: 'OrderDelayed',
  color: INK.amber,
};

/**
 * Only a packet that is with the leader can be late, however long ago dueAt passed. The clock is
 * read on each call, so an order can turn late without any change to its record.
 */
export const isLate = ({ state, dueAt }: Order) =>
  state === 'withLeader' && Date.parse(dueAt) < Date.now();

export const statusOf = (order: Order) => (isLate(order) ? LATE : STATUSES[order.state]);

/**
 * Every payment other than cash reads as paid online.
 */
export const paymentText = (payment: Order['payment'], say: Say) =>
  payment === 'cash' ? say('कैश ऑन डिलीवरी', 'Cash on delivery') : say('ऑनलाइन पेड', 'Paid online');

export const dateText = (moment: string) => lightFormat(new Date(moment), 'dd/MM/yy');

/**
 * Noon without a zone is read as local time, so the day keeps its date in any time zone. A bare
 * date would count as midnight UTC and could slip to the day before.
 */
export const dayText = (day: Day) => dateText(`${day}T12:00`);

export const timeText = (moment: string) => lightFormat(new Date(moment), 'dd/MM/yy, h:mm a');

/** The app looks for the day from the third character on. */
export const createdAtText = (moment: string) => `  ${dateText(moment)}`;

/** The two buttons of a question: the first only closes it. */
export const noOrYes = (say: Say, yes: Words) => [
  { text: say('नहीं', 'No'), color: INK.grey, isApi: false },
  { text: say(...yes), color: INK.primary, isApi: true },
];
