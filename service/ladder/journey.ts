/*
 * Works out which level a leader holds and what the levels above it still ask for. `figuresOf`
 * counts this month and the last, `levelEarnedBy` turns each count into a place in `LEVELS`, and
 * `journeyOf` keeps the highest. Progress is shown against this month's figures, while the widget
 * looks back on last month's.
 */
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';

import type { LglData, LglLevel, LglMonthStats } from '../../src/api/records/ladder';
import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import { dayOf } from '../neighbourhood/days';
import type { Reader } from '../neighbourhood/reader';
import { linkTo } from '../pages/entry';
import { monthFigures, monthOf } from '../trade/months';
import { type Figures, type Level, LEVELS, TERMS } from './levels';

function figuresOf({ ledger, leader }: Reader, month: Date): Figures {
  const orders = monthFigures(ledger, leader.phone, monthOf(month)).orders.filter(
    ({ state }) => state !== 'cancelled' && state !== 'returned',
  );
  // The leader's own purchases count as orders but not as a customer, and the set counts a buyer
  // once however often she orders.
  const customers = orders.filter(({ buyer }) => !buyer.isLeader).map(({ buyer }) => buyer.id);
  return { orders: orders.length, customers: new Set(customers).size };
}

/**
 * Both targets must be met, so the weaker figure decides: 90 orders from 10 customers miss
 * Silver's 20 customers and give Bronze, index 1. The lowest level asks for nothing, so the result
 * is never -1.
 */
const levelEarnedBy = ({ orders, customers }: Figures) =>
  LEVELS.findLastIndex(({ targets }) => orders >= targets.orders && customers >= targets.customers);

function levelRecord({ say, origin }: Reader, level: Level, reached: Figures): LglLevel {
  const icon = (look: Picture) =>
    pictureAddress(origin, { ...look, width: 160, height: 160, inset: 12 });
  // `id` serves as the key into both the reached figures and the targets, so the two numbers in
  // "12/25" always speak of the same thing.
  const target = (id: keyof Figures, counted: string) => ({
    id,
    current_state: reached[id],
    target: level.targets[id],
    title_text_template: `${reached[id]}/${level.targets[id]}`,
    sub_title_text_template: counted,
  });

  // In `tnc` the terms are joined by a backslash and the letter n, two characters, and not by a
  // line break.
  return {
    name: say(...level.name),
    priority: LEVELS.indexOf(level),
    icon: icon({ motif: 'trophy', colours: level.colours }),
    config_end_date: dayOf(endOfMonth(new Date())),
    eligibility: [
      target('orders', say('ऑर्डर', 'orders')),
      target('customers', say('कस्टमर', 'customers')),
    ],
    rewards: level.rewards.map(({ title, text, motif, screen }) => ({
      title: say(...title),
      sub_title: say(...text),
      icon: icon({ motif, colours: 'cream' }),
      cta_link: linkTo(screen).link,
      cta_type: linkTo(screen).link_type,
    })),
    tnc: TERMS.map((line) => say(...line)).join('\\n'),
  };
}

/**
 * A month without orders gives an empty object instead of a line that praises zero.
 */
function achievement({ say }: Reader, month: Date, { orders, customers }: Figures): LglMonthStats {
  if (orders === 0) return {};
  return {
    start_date: dayOf(startOfMonth(month)),
    end_date: dayOf(endOfMonth(month)),
    points: [
      say(`आपने **${orders} ऑर्डर** किए`, `You placed **${orders} orders**`),
      say(`**${customers} कस्टमर** ने आपसे खरीदा`, `**${customers} customers** bought from you`),
    ],
  };
}

/** A leader holds the level of this month's or last month's figures, or one that the office gave. */
export function journeyOf(reader: Reader): LglData {
  const { say, leader } = reader;
  // `subMonths` falls back to the last day of a shorter month, so on 31 March this is still a day
  // in February.
  const lastMonth = subMonths(new Date(), 1);
  const reached = figuresOf(reader, new Date());
  const before = figuresOf(reader, lastMonth);
  // A missing or unreadable level counts as 0, and one beyond the table is brought down to the
  // last index.
  const given = Math.min(Number(leader.record.ladder_level) || 0, LEVELS.length - 1);
  // The highest of the three wins, so a given level can lift a leader but not lower her: given 1,
  // with 0 earned this month and 2 last month, she holds 2.
  const held = Math.max(given, levelEarnedBy(reached), levelEarnedBy(before));
  // `held` stays within the table, so there is a current level; on the highest one `ahead` is
  // empty.
  const [currentLevel, ...ahead] = LEVELS.slice(held).map((one) =>
    levelRecord(reader, one, reached),
  );

  return {
    currentLevel,
    nextLevelToShow: ahead[0] ?? {},
    inCompleteLevels: ahead,
    widget: achievement(reader, lastMonth, before),
    blacklisted: leader.record.ladder_blacklisted === true,
    headerSubTitle:
      ahead.length === 0
        ? say('आप सबसे ऊँचे लेवल पर हैं', 'You stand on the highest level')
        : say(
            `इस महीने आपके ${reached.orders} ऑर्डर हुए`,
            `You have ${reached.orders} orders this month`,
          ),
  };
}
