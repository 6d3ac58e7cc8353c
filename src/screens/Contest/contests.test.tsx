import { act, fireEvent, screen } from '@testing-library/react-native';

import { viewCapture } from '@/platform/viewCapture';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';
import { tellChanged } from '@/store/changes';

import { contestIds } from '../../../service/trade/firstDay/contests';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { contestWatchers } from './effects';

const remote = withLocalService();

const path = (end: string) => `/pl-contest/leader/${end}`;
const live = { contest_id: contestIds.live };

async function open(name: ScreenName, params?: RouteParams) {
  await remote.signIn({ language: 'en' });
  await renderScreen(name, { params, effects: [contestWatchers] });
  await act(remote.quiet);
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await act(remote.quiet);
}

const eventNames = () => [...new Set(outbox('event').map(({ name }) => name))];
const pause = (ms: number) => act(() => new Promise<void>((done) => setTimeout(done, ms)));

test.each([
  ['PlContest', 'live-and-upcoming-contests', 'Live'],
  ['PastContest', 'past-contests', 'King of the kitchen'],
  ['ContestOverview', 'contest', 'Your task'],
  ['MyCustomers', 'contest-cx', 'Asha Mehta'],
  ['OrderedList', 'contest-cx-ordered', 'सीमा यादव'],
] as const)('%s offers to try again after an answer without its list', async (name, end, text) => {
  await remote.answer({ method: 'GET', path: path(end), body: {} });
  await open(name, live);
  await press(/try again/i);
  expect(await screen.findByText(text)).toBeTruthy();
});

test.each([
  ['PlContest', 'day', 'live-and-upcoming-contests'],
  ['PastContest', 'day', 'past-contests'],
  ['ContestOverview', 'day', 'contest'],
  ['ContestOverview', 'orders', 'contest'],
  ['OrderedList', 'day', 'contest-cx-ordered'],
] as const)('%s loads again after a change of: %s', async (name, change, end) => {
  await open(name, live);
  const before = (await remote.requests(path(end))).length;
  act(() => tellChanged(change));
  await act(remote.quiet);
  expect(await remote.requests(path(end))).toHaveLength(before + 1);
});

test('a live contest tells at each return how long its next results take', async () => {
  const next = (minutes: number) => ({
    contest_name: 'Hourly',
    show_processing_times: true,
    processing_times: { next: new Date(Date.now() + minutes * 60_000 + 30_000).toISOString() },
  });
  const LIST = path('live-and-upcoming-contests');
  await remote.answer({ method: 'GET', path: LIST, body: [next(24)] });
  await open('PlContest');
  expect(screen.getByText('Next update after 24 minute')).toBeTruthy();

  act(() => NavigationService.push('PastContest'));
  const later = Date.now() + 20 * 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await remote.fail('GET', LIST);
  act(() => void NavigationService.goBack());
  expect(screen.getByText('Next update after 4 minute')).toBeTruthy();
  clock.mockRestore();
  await act(remote.quiet);

  act(() => NavigationService.push('PastContest'));
  await remote.answer({ method: 'GET', path: LIST, body: [next(59)] });
  act(() => void NavigationService.goBack());
  expect(await screen.findByText('Next update after 59 minute')).toBeTruthy();
});

describe("a contest's page", () => {
  const BLOCKS = [
    'Eligibility',
    'Contest Update',
    'Your task',
    'My performance',
    'Your Journey',
    'Contest Rules',
    'Tips',
  ];

  test.each([
    [live, ['Your task', 'Your Journey', 'Contest Rules', 'Tips']],
    [{ ...live, isPastContest: 'true' }, ['Your Journey']],
    [{ contest_id: contestIds.viewOnly }, ['Eligibility', 'Contest Rules']],
    [{ contest_id: contestIds.startingLater }, ['Contest Rules', 'Tips']],
    [{ contest_id: contestIds.paid }, ['Contest Update', 'My performance', 'Your Journey']],
  ])('%j shows %j', async (params, blocks) => {
    await open('ContestOverview', params);
    expect(BLOCKS.filter((title) => screen.queryByText(title))).toEqual(blocks);
  });

  test('never shows another contest, and asks again on its return', async () => {
    await open('ContestOverview', live);
    await remote.fail('GET', path('contest'));
    act(() => NavigationService.push('ContestOverview', { contest_id: contestIds.paid }));
    await act(remote.quiet);
    expect(screen.queryByText('Your task')).toBeNull();
    await press(/try again/i);
    expect(screen.getByText('The monthly challenge')).toBeTruthy();

    act(() => void NavigationService.goBack());
    expect(await screen.findByText('An order from every home')).toBeTruthy();
  });

  test('the result comes once per visit, also when the service has not noted it', async () => {
    await remote.fail('POST', path('contest-result-viewed'));
    await open('ContestOverview', { contest_id: contestIds.withoutLevel });
    await screen.findByText('Better luck next time!');
    await press('Go back to contest page');
    await pause(400);

    expect(screen.getByText(/You did not clear any level/)).toBeTruthy();
    expect(screen.getAllByText('₹0')).toHaveLength(2);
    expect(screen.queryByText('Better luck next time!')).toBeNull();
    expect(await remote.requests(path('contest'))).toHaveLength(2);
    expect(await remote.requests(path('contest-result-viewed'))).toHaveLength(1);
  });

  test('a result that she has shared does not come again while her next visit loads', async () => {
    jest.spyOn(viewCapture, 'capture').mockResolvedValue('file:///card.jpg');
    const good = { contest_id: contestIds.good };
    await open('ContestOverview', good);
    await screen.findByText(/you did a good job/);
    fireEvent.press(screen.getAllByRole('button', { name: 'Share your result' }).at(-1)!);
    await act(remote.quiet);
    expect(shownRoute().name).toBe('NayaPost');

    act(() => void NavigationService.goBack());
    act(() => void NavigationService.goBack());
    await remote.answer({ method: 'GET', path: path('contest'), delayMs: 400 });
    act(() => NavigationService.push('ContestOverview', good));
    await act(remote.quiet);
    expect(screen.getByText('My performance')).toBeTruthy();
    expect(screen.queryByText(/you did a good job/)).toBeNull();
  });

  test('a failed capture shares nothing, and a double press opens one composer', async () => {
    const capture = jest.spyOn(viewCapture, 'capture').mockRejectedValueOnce(new Error('no room'));
    await open('ContestOverview', { contest_id: contestIds.paid });
    await press('Share your result');
    expect(shownRoute().name).toBe('ContestOverview');

    capture.mockClear().mockResolvedValue('file:///card.jpg');
    fireEvent.press(screen.getByRole('button', { name: 'Share your result' }));
    await press('Share your result');
    expect(capture).toHaveBeenCalledTimes(1);
    expect(shownRoute()).toEqual({
      name: 'NayaPost',
      params: { postImageUri: 'file:///card.jpg', createdFromTemplate: true },
    });
  });
});

describe("a contest's customers", () => {
  const CUSTOMERS = path('contest-cx');
  const answerPage = (contestLeaderCustomers: object[], orderedCx = 0) =>
    remote.answer({
      method: 'GET',
      path: CUSTOMERS,
      body: { contestLeaderCustomers, orderedCx, totalCx: 50 },
    });

  test('a page without cards leads to the next, and an empty page ends the list', async () => {
    await answerPage(Array(10).fill({ is_new_user: true }));
    await answerPage([{ user_name: 'Rekha' }]);
    await answerPage([{ is_new_user: true }]);
    await answerPage([]);
    await open('MyCustomers', live);
    await screen.findByText('Rekha');
    for (let end = 0; end < 3; end++) {
      fireEvent(screen.getByText('Rekha'), 'endReached');
      await act(remote.quiet);
    }
    const offsets = (await remote.requests(CUSTOMERS)).map(({ query }) => query.offset);
    expect(offsets).toEqual(['0', '10', '11', '12']);
  });

  test('none is left out, nor called by mistake, when another has ordered meanwhile', async () => {
    const clock = jest.spyOn(performance, 'now').mockReturnValue(0);
    const customers = (from: number, to: number) =>
      Array.from({ length: to - from + 1 }, (_, place) => ({
        cx_id: from + place,
        user_name: `Number ${from + place}`,
      }));
    await answerPage(customers(1, 10));
    for (const [from, to] of [
      [12, 15],
      [2, 11],
      [12, 15],
    ] as const) {
      await answerPage(customers(from, to), 1);
    }
    await answerPage([], 1);
    await open('MyCustomers', live);
    fireEvent(screen.getByText('Number 10'), 'endReached');
    await act(remote.quiet);
    const names = screen.getAllByText(/^Number/).map(({ props }) => props.children);
    expect(names.sort()).toEqual(
      customers(2, 15)
        .map(({ user_name }) => user_name)
        .sort(),
    );

    // All have slid up by one: a call that was meant for another must not reach her.
    const call = () =>
      fireEvent.press(screen.getByRole('button', { name: 'Number 6: Call' }), {
        nativeEvent: { pageX: 300, pageY: 300 },
      });
    call();
    expect(eventNames()).toEqual([]);
    clock.mockReturnValue(600);
    call();
    expect(eventNames()).toEqual(['CTA Clicked']);
  });

  test('a new day leaves her where she reads, and brings as many again', async () => {
    const customers = (from: number) =>
      Array.from({ length: 10 }, (_, place) => ({
        cx_id: from + place,
        user_name: `Number ${from + place}`,
      }));
    for (const page of [customers(1), customers(11), [], customers(2), customers(12)]) {
      await answerPage(page);
    }
    await open('MyCustomers', live);
    fireEvent(screen.getByText('Number 10'), 'endReached');
    await act(remote.quiet);

    act(() => tellChanged('day'));
    expect(screen.getByText('Number 1')).toBeTruthy();
    await act(remote.quiet);
    expect(screen.queryByText('Number 1')).toBeNull();
    expect(screen.getByText('Number 2')).toBeTruthy();
    const offsets = (await remote.requests(CUSTOMERS)).map(({ query }) => query.offset);
    expect(offsets).toEqual(['0', '10', '20', '0', '10']);
  });

  test('a page that brings nobody new ends the list, also when that is asked again', async () => {
    const customers = Array.from({ length: 10 }, (_, cx_id) => ({ cx_id, user_name: 'Asha' }));
    await answerPage(customers);
    await answerPage(customers.slice(-1), 1);
    await answerPage(customers, 1);
    for (let page = 0; page < 9; page++) await answerPage(customers.slice(-1), 1);
    await open('MyCustomers', live);
    fireEvent(screen.getAllByText('Asha')[0]!, 'endReached');
    await act(remote.quiet);
    const offsets = (await remote.requests(CUSTOMERS)).map(({ query }) => query.offset);
    expect(offsets).toEqual(['0', '10', '0', '10']);
  });

  test("a failed search drops the earlier term's customers, and can be tried again", async () => {
    await open('MyCustomers', live);
    const type = (text: string) =>
      fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
    type('सी');
    type(' सीमा ');
    await screen.findByText('Commission');

    await remote.fail('GET', CUSTOMERS);
    type('asha');
    await screen.findByText(/^try again/i);
    expect(screen.queryByText('सीमा यादव')).toBeNull();
    await press(/try again/i);
    expect(screen.getByText('Asha Mehta')).toBeTruthy();
    const terms = (await remote.requests(CUSTOMERS)).flatMap(({ query }) => query.searchTerm ?? []);
    expect([...new Set(terms)]).toEqual(['सीमा', 'asha']);
  });

  test('"No data found" is said only of a term that has been answered', async () => {
    await open('MyCustomers', live);
    for (const term of ['zz', 'zzz']) {
      fireEvent.changeText(screen.getByPlaceholderText('Search'), term);
      expect(screen.queryByText('Sorry! No data found')).toBeNull();
      await screen.findByText('Sorry! No data found');
    }
  });

  test.each([
    ['Rekha', 'Cx Page Name Clicked'],
    ['₹12.50', 'Cart Viewed'],
    ['Ordered on 5 March 2024', 'Order clicked'],
  ])('a press on "%s" sends "%s" alone', async (text, event) => {
    const order_details = { created_at: '2024-03-05', expected_commission: 12.5, items: [{}] };
    const body = { contestLeaderCustomers: [{ user_name: 'Rekha', order_details }] };
    await remote.answer({ method: 'GET', path: path('contest-cx-ordered'), body });
    await open('OrderedList', live);
    fireEvent.press(await screen.findByText(text));
    expect(eventNames()).toEqual([event]);
  });
});
