/*
 * Tests the shop tab and the list of today's customers against a local service with prepared
 * answers. Most tests queue answers or failures first, then open the screen, wait until the
 * requests have settled and look at the text or count the requests. The order matters, since
 * opening the screen already sends the first ones. Changes such as a new day are told through the
 * store's own channel, as no server pushes them here.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ShopUpdate } from '@/api/records/shop';
import { DAY_MS } from '@/i18n/dates';
import { sharing } from '@/platform/sharing';
import { NavigationService } from '@/routes/NavigationService';
import { ownLinks } from '@/routes/openLink';
import type { RouteName } from '@/routes/tree';
import { tellChanged } from '@/store/changes';
import { setCurrentRouteName } from '@/store/slices/navigation';
import { store } from '@/store/store';

import { setClock } from '../../../testing/clock';
import { lastAlert } from '../../../testing/feedback';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const FEED = '/us/my-shop/get-real-time-data-v2';
const FIGURES = '/us/my-shop/get-sales-overview';

/** Twice: the feed's first page brings the card that asks for the figures. */
async function quiet() {
  await act(remote.quiet);
  await act(remote.quiet);
}

/**
 * Query values arrive as text, hence '0'. Later pages have another offset and are left out, so a
 * rise in this count means that the feed was loaded anew.
 */
const firstPages = async () =>
  (await remote.requests(FEED)).filter(({ query }) => query.offset === '0').length;

/**
 * With an update given, the feed consists of just that one: the second, empty answer is there for
 * a request for more. The route name is put into the store by hand, as it is in the navigation
 * test below.
 */
async function open(update?: ShopUpdate) {
  await remote.signIn({ language: 'en' });
  if (update) {
    await remote.answer({ method: 'GET', path: FEED, body: [update] });
    await remote.answer({ method: 'GET', path: FEED, body: [] });
  }
  await renderScreen('Shop', { after: [setCurrentRouteName('Shop')] });
  await quiet();
}

// Runs after a failed test too, so a changed clock can't leak into the next one.
afterEach(() => jest.useRealTimers());

async function press(control: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(control);
  await quiet();
}

test('a failed first load can be tried again, and the sales are rounded', async () => {
  await remote.fail('GET', FEED);
  const body = { totalSales: 99.5, orderedCustomers: [{}], notOrderedCustomers: [{}, {}] };
  await remote.answer({ method: 'GET', path: FIGURES, body });
  await open();
  // A failed load must not pass for an empty feed.
  expect(screen.queryByText(/No updates/)).toBeNull();
  await press(screen.getByRole('button', { name: /try again/i }));
  // 99.5 is rounded up to 100, and one customer with an order plus two without make three.
  expect(screen.getByTestId('todays-sales')).toHaveTextContent('₹100');
  expect(screen.getByTestId('View_Customers')).toHaveTextContent('Customers:3');
});

test('a tap on "Customers" loses no answer', async () => {
  await remote.answer({ method: 'GET', path: FIGURES, delayMs: 300 });
  await remote.signIn({ language: 'en' });
  await renderScreen('Shop', { also: ['TodaysCustomers'] });
  // Pressed directly and not through press(), which would wait for the figures. The point is to
  // change screens while their answer is still 300 ms away.
  fireEvent.press(await screen.findByTestId('View_Customers'));
  // A string has to match the whole text, so this holds only while the heading has no number yet.
  // The next line waits for the number to arrive.
  expect(screen.getByText("Today's Customers")).toBeOnTheScreen();
  expect(await screen.findByText(/^Today's Customers \([1-9]/)).toBeOnTheScreen();
});

test('when the morning brings no figures, yesterday’s don’t stand in for them', async () => {
  await open();
  expect(screen.getByTestId('todays-sales')).toHaveTextContent(/^₹\d/);
  // The failure and the new clock have to be in place before the day is told, because telling it
  // starts the load.
  await remote.fail('GET', FIGURES);
  setClock(Date.now() + DAY_MS);
  act(() => tellChanged('day'));
  await quiet();
  expect(screen.getByTestId('todays-sales')).toHaveTextContent('₹–');
});

test('a pull, news and a new day load feed and figures once each', async () => {
  await open();
  // Calls the handler straight from the list's refresh control, in place of a pull gesture.
  const pull = () => screen.getByTestId('Scroll_Updates').props.refreshControl.props.onRefresh();
  const loads = async () => [await firstPages(), (await remote.requests(FIGURES)).length];
  expect(await loads()).toEqual([1, 1]);

  for (const load of [pull, () => tellChanged('orders'), () => tellChanged('day')]) {
    // Counted anew in each round, so every load is measured from its own start: the pull, for
    // example, takes [1, 1] to [2, 2].
    const [feed = 0, figures = 0] = await loads();
    await act(async () => load());
    await quiet();
    expect(await loads()).toEqual([feed + 1, figures + 1]);
  }
});

// The number includes the request made by opening the shop. So 1 means that leaving caused no
// reload, and 2 that going to TodaysCustomers caused one.
test.each<[RouteName, number]>([
  ['OrderDetails', 1],
  ['CustomerProfile', 1],
  ['TodaysCustomers', 2],
])('after going to %s the first page was asked for %i time(s)', async (route, times) => {
  await open();
  act(() => NavigationService.navigate(route));
  act(() => void store.dispatch(setCurrentRouteName(route)));
  await quiet();
  expect(await firstPages()).toBe(times);
});

test('an expired update has its own heading and no call to action, but still leads on', async () => {
  // The date lies far ahead, yet valid: false is enough to make the update expired.
  await open({
    valid: false,
    user_name: 'Asha',
    expires_at: '2999-01-01',
    buttonGroup: { cta_text: 'Remind' },
    navigationParams: { screen: 'CustomerProfile', params: { user_id: 7 } },
  });
  expect(screen.getByText('Expired')).toBeOnTheScreen();
  expect(screen.queryByText(/Remind|Expires/)).toBeNull();
  await press(screen.getByText('Asha जी का कैशबैक आज खत्म हो चुका है|'));
  // The update's own params are kept, and the name of the screen it was pressed on is added.
  expect(shownRoute()).toEqual({
    name: 'CustomerProfile',
    params: { screen: 'My Shop', user_id: 7 },
  });
});

test('an own link stays in the app, and a missing WhatsApp is told', async () => {
  jest.spyOn(sharing, 'isInstalled').mockResolvedValue(false);
  const follow = jest.fn();
  const letGo = ownLinks.attach(follow);
  const ctaList = [
    { cta_type: 'whatsapp', cta_value: 'whatsapp://send' },
    { cta_type: 'order', cta_value: 'pelorin-leader://pz/Customer' },
  ];
  await open({ buttonGroup: { ctaList } });
  await press(screen.getByLabelText('whatsapp'));
  await press(screen.getByLabelText('order'));
  // Detached before the checks, so a failing one can't leave the listener behind for other tests.
  letGo();
  expect(lastAlert()?.message).toBe('Please install Whatsapp to send message');
  // Just one call: without WhatsApp its link isn't followed at all.
  expect(follow.mock.calls).toEqual([['pelorin-leader://pz/Customer']]);
});

test("today's customers are found by name or number, whatever a row lacks", async () => {
  await remote.signIn({ language: 'en' });
  // Ravi stands in both lists below and so makes two rows, which is why "ra" finds two and the
  // heading says 3. The other customer has no name and no orders and can be found only by phone
  // number.
  const ravi = { user_id: 1, name: 'RAVI', total_orders: { total_orders: 2, total_sales: 250.5 } };
  const nameless = { user_id: 2, name: null, user_phone: '9800000001' };
  const stats = { notOrderedCustomers: [ravi, nameless], orderedCustomers: [ravi] };
  await remote.answer({ method: 'GET', path: FIGURES, body: stats });
  await renderScreen('TodaysCustomers');
  await quiet();
  const search = (query: string) =>
    fireEvent.changeText(screen.getByTestId('Search_Customers'), query);

  search('ra');
  expect(screen.getAllByText('Order : 250.50')).toHaveLength(2);
  search('98');
  expect(screen.getByText('No Orders')).toBeOnTheScreen();
  search('zz');
  expect(screen.getByText('No Customer Found')).toBeOnTheScreen();
  // The heading counts all customers, even when the search matches none.
  expect(screen.getByText("Today's Customers (3)")).toBeOnTheScreen();
});
