/*
 * Covers the offers from the stored daily count up to what a tap does. The first tests call
 * withinDailyCap directly and read the record it leaves in storage. The others open Home against a
 * faked remote, then look for the pop-up by its test id and read the stored flag and counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { PopUpBanner } from '@/api/records/popUp';
import { HoldModals } from '@/components/ui/modals/modalHold';
import { links } from '@/platform/links';
import { getText, setText } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';

import { withHome } from '../../../../testing/home';
import { shownRoute } from '../../../../testing/screen';
import { withinDailyCap } from './dueBanners';

const { remote, openHome, quiet } = withHome();

const today = () => new Date().toLocaleDateString();
const isOpen = () => screen.queryByTestId('banner-pop-up') !== null;

async function refocusHome() {
  act(() => NavigationService.navigate('Search'));
  act(() => void NavigationService.goBack());
  await quiet();
}

describe('the daily cap', () => {
  const twice = { id: 'A', num_of_times_in_day: 2 };
  const once = { id: 'B', num_of_times_in_day: 1 };

  // A may show twice and B once. The first call counts both to 1 and keeps them. The second brings
  // B to 2, over its 1, and A to 2, still within. The third takes A to 3. C has no number, which
  // counts as 0: it is dropped, yet still counted.
  test('holds each banner to its own count, in whatever order they come', async () => {
    expect(await withinDailyCap([twice, once, { id: 'C' }])).toEqual([twice, once]);
    expect(await withinDailyCap([once, twice])).toEqual([twice]);
    expect(await withinDailyCap([twice])).toEqual([]);
    expect(JSON.parse((await getText('bannersShowInADay')) ?? '')).toEqual({
      [today()]: [
        { banner_id: 'A', total_shown_in_day: 2, today_shown_till_now: 3 },
        { banner_id: 'B', total_shown_in_day: 1, today_shown_till_now: 2 },
        { banner_id: 'C', today_shown_till_now: 1 },
      ],
    });
  });

  // An earlier day, broken JSON, null, a day that holds no list, and a list with a null in it:
  // each leaves B without a count, so its first showing is 1 of 1. The rewritten record has today
  // as its only key.
  test.each([
    '{"1/1/2020":[{"banner_id":"B","today_shown_till_now":5}]}',
    '{"broken',
    'null',
    '{"TODAY":7}',
    '{"TODAY":[null]}',
  ])('starts afresh from %s', async (stored) => {
    await setText('bannersShowInADay', stored.replace('TODAY', today()));
    expect(await withinDailyCap([once])).toEqual([once]);
    expect(Object.keys(JSON.parse((await getText('bannersShowInADay')) ?? ''))).toEqual([today()]);
  });
});

// The record stays null after the failure because counting needs loaded banners. Coming back to
// Home asks again and the offer opens; after Close, the same way back opens nothing.
test('a failed request counts nothing and is made again; once closed, it stays closed', async () => {
  await remote.fail('GET', '/leader/banners');
  await openHome();
  expect([isOpen(), await getText('bannersShowInADay')]).toEqual([false, null]);

  await refocusHome();
  fireEvent.press(await screen.findByLabelText('Close'));
  await refocusHome();
  expect(isOpen()).toBe(false);
});

const link = 'https://offers.example/all';
const template = 'https://offers.example/$$user_id';

// The outcome is laid over a default of staying on Home with nothing opened. isArmed stays true
// only where the tap did nothing, as closing removes the stored flag.
test.each<[PopUpBanner['options'], object]>([
  [
    { type: 'internal', params: { screen: 'Search', payload: { term: 'atta' } } },
    { isArmed: false, route: { name: 'Search', params: { term: 'atta' } } },
  ],
  [{ type: 'internal', params: { screen: '' } }, { isArmed: true }],
  [
    {
      type: 'external',
      params: { isDynamic: true, linking_template: template, linking_link: link },
    },
    { isArmed: false, opened: ['https://offers.example/5001'] },
  ],
  [
    { type: 'external', params: { linking_template: template, linking_link: link } },
    { isArmed: false, opened: [link] },
  ],
  [{ type: 'external', params: { isDynamic: true } }, { isArmed: false }],
  [{ type: 'external', params: { linking_link: ' javascript:alert(1)' } }, { isArmed: false }],
  [null, { isArmed: true }],
])('a tap on a banner with %j', async (options, outcome) => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  // The null entry is dropped on loading, so the label reads 1 of 1.
  const data = [null, { id: 1, num_of_times_in_day: 1, clickable: true, options }];
  await remote.answer({ method: 'GET', path: '/leader/banners', body: { data } });
  await openHome();
  fireEvent.press(await screen.findByRole('button', { name: 'Offer 1 of 1' }));

  const isArmed = (await getText('shouldShowBannersPopUp')) !== null;
  expect({ isArmed, route: shownRoute(), opened: openURL.mock.calls.flat() }).toEqual({
    route: { name: 'Home' },
    opened: [],
    ...outcome,
  });
  expect(isOpen()).toBe(isArmed);
});

// The request goes out during the hold, but the count waits for the turn to open.
test('while modals are held back the offers neither open nor count', async () => {
  const hold = render(<HoldModals />);
  await remote.signIn();
  await openHome();
  await quiet();
  expect(await remote.requests('/leader/banners')).toHaveLength(1);
  expect([isOpen(), await getText('bannersShowInADay')]).toEqual([false, null]);

  hold.unmount();
  expect(await screen.findByTestId('banner-pop-up')).toBeOnTheScreen();
});
