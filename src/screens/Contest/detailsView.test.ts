import type { ContestDetailsResponse } from '@/api/records/contest';

import { startStore } from '../../../testing/store';
import { detailsViewOf } from './detailsView';
import { countdownTo, getDayMonthContestUpdate, timeToNextUpdate } from './times';

const slabs = [
  { low: 5, payout: 100 },
  { low: 10, payout: 300 },
  { low: 20, payout: 800 },
];

beforeEach(async () => {
  await startStore();
  jest.useFakeTimers({ now: new Date(2024, 2, 3, 20, 0) });
});
afterEach(() => jest.useRealTimers());

const itemsOf = (details: ContestDetailsResponse) =>
  Object.fromEntries(detailsViewOf(details).list_items.map(({ type, item }) => [type, item]));

test.each([
  [true, 'CONTEST_BANNER CONTEST_RULES TIPS_BANNER YOUR_TASK YOUR_JOURNEY'],
  [false, 'CONTEST_BANNER YOUR_TASK YOUR_JOURNEY CONTEST_RULES TIPS_BANNER'],
])('with the advice on top: %s', (show_task_on_top, order) => {
  const contest = {
    show_task_on_top,
    contest_banner: 'b',
    tips_banner: 't',
    contest_rules_cms_item_id: 4,
    slabs,
  };
  expect(Object.keys(itemsOf({ contest, total_cx: 3 })).join(' ')).toBe(order);
});

test.each([
  [-1, 0, 0, 'start profile lock final'],
  [null, 0, 0, 'start profile lock final'],
  [1, 300, 2, 'start trophy profile final'],
  [2, 800, 3, 'start trophy trophy profile'],
  [3, 0, 4, 'start trophy trophy trophy profile'],
])(
  'an ended contest at index %s pays %d at level %d',
  (current_slab_index, reward, level, icons) => {
    const items = itemsOf({
      contest: { contest_ended: true, slabs },
      current_slab_index,
      ordered_cx: 7,
    });
    const steps = icons.split(' ').map((icon) =>
      icon === 'profile'
        ? {
            icon: 'profileIcon',
            left_side_data: { count: 7 },
            right_side_data: { count: reward },
          }
        : { icon: `${icon}ProgressIcon` },
    );
    expect(items).toMatchObject({
      MY_PERFORMANCE: { rewards_earned: reward, level_reached: level },
      YOUR_JOURNEY: { formatted_slabs: steps },
    });
  },
);

test.each([
  ['2024-03-03T21:30:00', { final_date: '9:30 PM', time_flag: true }],
  ['2024-03-04T01:00:00', { final_date: 1, time_flag: null }],
  ['2024-03-06T22:00:00', { final_date: 3, time_flag: null }],
  ['2024-03-03T20:00:00', null],
  ['soon', null],
])('the countdown to %s', (start, countdown) => {
  expect(countdownTo(start)).toEqual(countdown);
});

test.each([
  [45, '45 minute'],
  [170, '2 hour'],
  [25 * 60, '25 hour'],
  [-10, '10 minute'],
  [-180, '0 minute'],
  [NaN, ''],
])('an update in %d minutes', (minutes, text) => {
  expect(timeToNextUpdate(minutes * 60_000, 0, 'en')).toBe(text);
});

test.each([
  ['2024-03-03T23:00:00', 'en', 'end of the day'],
  ['2024-03-04T00:30:00', 'hi', 'कल तक आ जायेगा'],
  ['2024-03-05T12:00:00', 'hi', '5 मार्च 2024 को आएगा'],
  ['', 'en', ''],
] as const)('a payout at "%s"', (moment, language, text) => {
  expect(getDayMonthContestUpdate(moment, language)).toBe(text);
});
