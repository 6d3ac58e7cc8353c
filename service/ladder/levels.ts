/*
 * Holds the ladder as data: the levels with their targets and rewards, and the terms shown with
 * them. The order of `LEVELS` carries meaning, since the journey searches it from the top for the
 * last level whose targets are met and reports the index as priority. Texts come in pairs, Hindi
 * first and English second.
 */
import type { Picture } from '../media/picture';
import type { Words } from '../neighbourhood/language';

/** What a leader has done in one month. */
export type Figures = { orders: number; customers: number };

/**
 * `screen` names the app's screen that the reward opens; the journey turns it into a link.
 */
export type Reward = { title: Words; text: Words; motif: Picture['motif']; screen: string };

/**
 * Targets are minimums for a single month, and a figure equal to its target meets it. The first
 * level needs zeros in both, or a leader with no orders would match no level at all.
 */
export type Level = {
  name: Words;
  colours: Picture['colours'];
  targets: Figures;
  rewards: Reward[];
};

/**
 * The amount is put into the title as it stands, without grouping, so 1200 reads ₹1200.
 */
const bonus = (rupees: number): Reward => ({
  title: [`₹${rupees}`, `₹${rupees}`],
  text: ['*हर महीने का बोनस, सीधे वॉलेट में', '*A bonus each month, paid into your wallet'],
  motif: 'wallet',
  screen: 'Passbook',
});

const lessons = (count: number): Reward => ({
  title: [`${count} क्लास`, `${count} classes`],
  text: ['सबसे सफल लीडर्स से सीखें', 'Learn from our best leaders'],
  motif: 'lesson',
  screen: 'LeaderTraining',
});

/** From the lowest. A level's place here is its `priority`. */
export const LEVELS: Level[] = [
  { name: ['साथी', 'Starter'], colours: 'mint', targets: { orders: 0, customers: 0 }, rewards: [] },
  {
    name: ['ब्रॉन्ज़', 'Bronze'],
    colours: ['#E8A76B', '#A65A24'],
    targets: { orders: 25, customers: 6 },
    rewards: [bonus(200), lessons(2)],
  },
  {
    name: ['सिल्वर', 'Silver'],
    colours: ['#D5DBE5', '#8792A6'],
    targets: { orders: 80, customers: 20 },
    rewards: [bonus(500), lessons(4)],
  },
  {
    name: ['गोल्ड', 'Gold'],
    colours: ['#FFD84D', '#E69A17'],
    targets: { orders: 150, customers: 40 },
    rewards: [bonus(1200), lessons(6)],
  },
  {
    name: ['डायमंड', 'Diamond'],
    colours: 'sky',
    targets: { orders: 300, customers: 75 },
    rewards: [bonus(3000), lessons(12)],
  },
];

/**
 * The terms put into words what the journey computes: both targets within one month, cancelled and
 * returned orders left out. A change to that count has to be made here too.
 */
export const TERMS: Words[] = [
  ['लेवल पाने के लिए:', 'To reach this level:'],
  ['* दोनों टारगेट एक ही महीने में पूरे करें।', '* Meet both targets within one month.'],
  ['* कैंसिल या वापस हुए ऑर्डर नहीं गिने जाते।', '* Cancelled and refused orders do not count.'],
  ['', ''],
  ['टारगेट हर महीने की 1 तारीख को फिर से शुरू होते हैं।', 'Targets begin anew on the 1st of each month.'],
];
