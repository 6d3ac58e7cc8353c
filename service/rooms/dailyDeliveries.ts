import type {
  getDeliveryDetails,
  getReturnDetails,
  getTodaysDeliveries,
  getUpcomingDeliveries,
} from '../../src/api/deliveries';
import type {
  DailyDeliveriesOverview,
  DayWork,
  DeliveryDaySummary,
} from '../../src/api/records/deliveryDay';
import { dayDeliveriesOf, deliveryDetailsOf, driverOf } from '../deliveryDays/deliveries';
import { dayReturnsOf, returnDetailsOf } from '../deliveryDays/returns';
import { type Day, dayFromToday } from '../neighbourhood/days';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get } from '../operation';
import type { Call } from '../router';
import { type DayAtHub, deliveriesOn, returnsOn } from '../trade/deliveryDays';
import { leaveDaysOf } from '../trade/leave';
import { HUBS } from '../trade/orders';
import { textOf } from './input';

const WEEK = 7;

const workOn = ({ ledger, leader }: Reader, at: DayAtHub): DayWork => ({
  deliveryDetails: deliveryDetailsOf(deliveriesOn(ledger, leader.phone, at)),
  returnDetails: returnDetailsOf(returnsOn(ledger, leader.phone, at)),
});

const hasWork = ({ deliveryDetails, returnDetails }: DayWork) =>
  Boolean(deliveryDetails ?? returnDetails);

const stateOn = ({ ledger, leader }: Reader, date: Day) =>
  leaveDaysOf(ledger, leader.phone).some(({ day }) => day === date) ? 'Vacationing' : 'Working';

function today(reader: Reader): DailyDeliveriesOverview {
  const day = dayFromToday(0);
  const spokes = Object.values(HUBS).map((hub) => ({
    spokeName: hub,
    ...workOn(reader, { day, hub }),
    deliveryBoyInfo: driverOf(deliveriesOn(reader.ledger, reader.leader.phone, { day, hub })),
  }));
  return { date: day, state: stateOn(reader, day), spokeDetails: spokes.filter(hasWork) };
}

/** The nearest day first. Working days without work are left out. */
const week = (reader: Reader, direction: 1 | -1): DeliveryDaySummary[] =>
  Array.from({ length: WEEK }, (_, index) => dayFromToday(direction * (index + 1)))
    .map((day) => ({ date: day, state: stateOn(reader, day), ...workOn(reader, { day }) }))
    .filter((day) => hasWork(day) || day.state === 'Vacationing');

const askedDay = ({ query }: Call) => ({ day: textOf(query.date), hub: textOf(query.spokeName) });

/** The leader's orders and returns, by hub and day. */
export const dailyDeliveryRoutes: ApiRoute[] = [
  get<typeof getTodaysDeliveries>('/leader/daily-deliveries/overview').answer((call) =>
    today(readerOf(call)),
  ),
  get<typeof getUpcomingDeliveries>('/leader/daily-deliveries/group').answer((call) =>
    week(readerOf(call), call.query.dataType === 'PAST' ? -1 : 1),
  ),
  get<typeof getDeliveryDetails>('/leader/daily-deliveries/daily-deliveries').answer((call) => {
    const reader = readerOf(call);
    return dayDeliveriesOf(deliveriesOn(call.ledger, reader.leader.phone, askedDay(call)), reader);
  }),
  get<typeof getReturnDetails>('/leader/daily-deliveries/daily-returns').answer((call) => {
    const reader = readerOf(call);
    return dayReturnsOf(returnsOn(call.ledger, reader.leader.phone, askedDay(call)), reader);
  }),
];
