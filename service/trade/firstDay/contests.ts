/*
 * Builds the contests that a new book begins with. `contestIds` and `PLANS` share their keys: the
 * first gives the id, the second the look, days and levels. All dates are counted from the current
 * day, so each contest keeps its relation to today whenever the book is first filled.
 */
import { dayFromToday, endOf, now } from '../../neighbourhood/days';
import { leaderPhones } from '../../neighbourhood/leaderPhones';
import type { Contest } from '../contestTerms';

/** Named by how they stand for the approved leader. */
export const contestIds = {
  paid: 1,
  endedViewOnly: 2,
  withoutLevel: 3,
  good: 4,
  excellent: 5,
  live: 6,
  viewOnly: 7,
  startingToday: 8,
  startingLater: 9,
};

/**
 * List the levels from the lowest up, because `standingIn` counts those reached and uses the count
 * as a position.
 */
type Plan = Pick<Contest, 'name' | 'colours' | 'isViewOnly'> & {
  /** The first day, the last, and that of the payout, counted from today. */
  days: [number, number, number];
  /** Customers needed, and the rupees they earn. */
  levels: [number, number][];
};

// prettier-ignore
const PLANS: Record<keyof typeof contestIds, Plan> = {
  paid: { name: ['महीने का महामुकाबला', 'The monthly challenge'], colours: 'sky', days: [-45, -38, -35], levels: [[2, 100], [5, 250], [12, 600]] },
  endedViewOnly: { name: ['नए लीडर्स की दौड़', 'New leaders’ race'], isViewOnly: true, days: [-32, -28, -25], levels: [[2, 100], [4, 200]] },
  withoutLevel: { name: ['तीन दिन का धमाका', 'The three-day dash'], colours: 'rose', days: [-26, -24, -22], levels: [[10, 400], [15, 700], [20, 1200]] },
  good: { name: ['रसोई का राजा', 'King of the kitchen'], days: [-20, -12, 4], levels: [[3, 100], [6, 200], [15, 800]] },
  excellent: { name: ['मोहल्ले का सितारा', 'Star of the neighbourhood'], colours: 'plum', days: [-8, -1, 1], levels: [[3, 150], [6, 300], [9, 750]] },
  live: { name: ['हर घर से एक ऑर्डर', 'An order from every home'], colours: 'saffron', days: [0, 13, 16], levels: [[2, 100], [4, 250], [8, 500], [12, 1000]] },
  viewOnly: { name: ['बड़े शहरों की टक्कर', 'Clash of the big cities'], colours: 'night', isViewOnly: true, days: [-3, 10, 13], levels: [[20, 1000], [40, 2500]] },
  startingToday: { name: ['रात की रौनक', 'The night market'], days: [0, 2, 5], levels: [[2, 50], [5, 200]] },
  startingLater: { name: ['त्योहार की तैयारी', 'Ready for the festival'], colours: 'leaf', days: [5, 19, 22], levels: [[3, 150], [6, 400], [10, 900]] },
};

/**
 * Without a zone the text is read as local time, and `toISOString` then turns it into UTC, so that
 * times can be compared as plain strings.
 */
const at = (day: number, time: string) => new Date(`${dayFromToday(day)}T${time}`).toISOString();

/**
 * Keeps the start ahead of the present: at 18:00 it is 21:00 today, and from 21:00 on it is the
 * end of the day.
 */
const laterToday = () => (now() < at(0, '21:00') ? at(0, '21:00') : endOf(dayFromToday(0)));

export const firstContests = () =>
  Object.entries(contestIds).map(([key, id]): Contest => {
    // What is left in `look` is the name, the colours and `isViewOnly`, which go into the contest
    // unchanged.
    const { days, levels, ...look } = PLANS[key as keyof typeof PLANS];
    // With the days -8, -1 and 1 a contest starts at midnight eight days ago, ends with yesterday
    // and pays at noon tomorrow.
    return {
      id,
      ...look,
      startsAt: id === contestIds.startingToday ? laterToday() : at(days[0], '00:00'),
      endsAt: endOf(dayFromToday(days[1])),
      paysAt: at(days[2], '12:00'),
      slabs: levels.map(([low, payout]) => ({ low, payout })),
      seenBy: id === contestIds.paid ? [leaderPhones.approved] : [],
    };
  });
