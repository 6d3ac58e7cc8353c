import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { getTaskData } from '@/api/tasks';
import { links } from '@/platform/links';
import { NavigationService } from '@/routes/NavigationService';
import { selectPlTask } from '@/store/slices/plTask';

import { holdWrite } from '../../../../testing/faults/line';
import { outbox } from '../../../../testing/outbox';
import { renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { settle } from '../../../../testing/store';
import { plTaskWatchers } from '../effects';
import { markDone } from '../marking';

const remote = withLocalService();

const TASKS = '/leader/pl-tasks';
const CASHBACK = 'wallet-balance-expiry';

/** What a marking loads again is asked for as the first `act` ends. */
async function quiet() {
  await act(remote.quiet);
  await act(remote.quiet);
}
const sent = (name: string) => outbox('event').filter((row) => row.name === name);
const markings = async () =>
  (await remote.requests()).filter(({ path }) => path.includes('mark-task-done'));

const card = (name: string) =>
  within(
    screen.UNSAFE_root.findAll((node) => node.props.role === 'article').find((one) =>
      within(one).queryByText(name),
    )!,
  );

async function open(route: 'PlTasks' | 'CartTask' | 'CashbackTask', language: 'hi' | 'en' = 'en') {
  jest.spyOn(links, 'openURL').mockResolvedValue();
  await remote.signIn({ language });
  const store = await renderScreen(route, {
    params: { subtype: 'promotion' },
    effects: [plTaskWatchers],
  });
  await quiet();
  return store;
}

async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await quiet();
}

test('a reason goes in English, and a later call keeps it', async () => {
  await open('CartTask', 'hi');
  await press(card('Gurmeet Singh').getByText('कस्टमर से बात करके टास्क कम्पलीट करें'));
  await press(screen.getByText('बाद में ऑर्डर करेंगे'));
  await press(screen.getByText('टास्क जारी रखें'));
  await press(card('Gurmeet Singh').getByRole('button', { name: /^(कॉल|फ़ोन)/ }));

  const marking = { status: 200, body: { comment: 'Will order later' } };
  expect(await markings()).toMatchObject([marking, marking]);
  expect(screen.queryByText('टास्क जारी रखें')).toBeNull();
  expect(card('Gurmeet Singh').getByText('बाद में ऑर्डर करेंगे')).toBeOnTheScreen();
  expect(sent('Sub Task Completed')).not.toEqual([]);
});

test('a reason stays with its kind of task, also when another kind has the same number', async () => {
  for (const kind of ['abandoned-cart', CASHBACK]) {
    const body = { data: [{ id: 7, user_name: 'Asha', user_phone: '9000000001' }] };
    await remote.answer({ path: `${TASKS}/todays-details/${kind}`, body, times: 2 });
    await remote.answer({ method: 'POST', path: `${TASKS}/mark-task-done/${kind}/7`, body: {} });
  }
  await open('CartTask');
  await press(screen.getByText('Complete your task'));
  await press(screen.getByText('Finds the prices high'));
  await press(screen.getByText('Continue the Task'));
  await open('CashbackTask');
  await press(screen.getByRole('button', { name: 'Call' }));
  expect((await markings()).map(({ body }) => body)).toMatchObject([
    { comment: 'Finds the prices high' },
    { comment: 'I have talked to the customer' },
  ]);
});

test('a call made while a new reason is on its way does not bring back the one before', async () => {
  await open('CashbackTask');
  const task = (await getTaskData({ subtype: CASHBACK }))!.data.data![0]!;
  await act(() => markDone(CASHBACK, task.id, 'Did not pick up'));
  await quiet();
  const write = holdWrite(`/${CASHBACK}/${task.id}`);
  const own = () => card(task.user_name!);
  fireEvent.press(own().getByText('Did not pick up'));
  fireEvent.press(screen.getByText('Will order later'));
  await waitFor(() => expect(write.release).toBeDefined());
  act(() => void NavigationService.goBack());
  act(() => NavigationService.navigate('CashbackTask'));
  await act(settle);
  await waitFor(own);
  fireEvent.press(own().getByRole('button', { name: 'Call' }));
  await act(async () => write.release?.());
  await quiet();
  expect((await markings()).slice(1).map(({ body }) => body)).toMatchObject([
    { comment: 'Will order later' },
    { comment: 'Will order later' },
  ]);
});

test('after a call the list loads once, when she has been thanked', async () => {
  await open('CashbackTask');
  const before = (await remote.requests()).length;
  await press(card('Imran Qureshi').getByRole('button', { name: 'Call' }));
  await press(screen.getByText('Continue the Task'));
  act(() => NavigationService.push('Refund'));
  await quiet();
  const asked = (await remote.requests()).slice(before).map(({ path }) => path);
  act(() => void NavigationService.goBack());
  await quiet();
  expect(asked.filter((path) => path.startsWith(TASKS))).toEqual([
    expect.stringContaining('mark-task-done'),
    `${TASKS}/todays-tips-and-status/${CASHBACK}`,
    `${TASKS}/todays-details/${CASHBACK}`,
  ]);
  expect(await remote.requests(`${TASKS}/todays-details/${CASHBACK}`)).toHaveLength(2);
});

test('a refused marking brings no thanks and no event, only a reload', async () => {
  await remote.answer({
    method: 'GET',
    path: `${TASKS}/todays-details/${CASHBACK}`,
    body: { data: [{ id: 7, user_name: 'Asha' }] },
  });
  await open('CashbackTask');
  await press(screen.getByText('Complete your task'));
  await press(screen.getByText('Did not pick up'));
  expect(await markings()).toMatchObject([
    { path: `${TASKS}/mark-task-done/${CASHBACK}/7`, status: 400 },
  ]);
  expect(screen.queryByText('Continue the Task')).toBeNull();
  expect(sent('Sub Task Completed')).toEqual([]);
  expect(screen.getByText('Imran Qureshi')).toBeOnTheScreen();
});

test('a slow mark from another page is counted once, in the arc and in its row', async () => {
  await open('PlTasks');
  const tasks = (await getTaskData({ subtype: CASHBACK }))?.data.data;
  await act(() => markDone(CASHBACK, tasks![0]!.id, undefined));
  await quiet();
  expect(screen.getByText('1/3')).toBeOnTheScreen();
  expect(screen.getByTestId('day-counts')).toHaveTextContent('1/11');
});

test('the overview asks again on return: a customer may have ordered alone', async () => {
  await open('PlTasks');
  const asked = () => remote.requests(`${TASKS}/todays-task-summary`);
  const before = await asked();
  act(() => NavigationService.push('CartTask'));
  await quiet();
  act(() => void NavigationService.goBack());
  await quiet();
  expect(await asked()).toHaveLength(before.length + 1);
});

test('reasons that failed to load can be asked for again in their sheet', async () => {
  await remote.fail('GET', `${TASKS}/reasons/${CASHBACK}`, 404);
  await open('CashbackTask');
  await press(card('Imran Qureshi').getByText('Complete your task'));
  await press(screen.getByText(/^try again/i));
  expect(screen.getByText('Did not pick up')).toBeOnTheScreen();
});

test('the last task is celebrated, also when its counts come late', async () => {
  const store = await open('CashbackTask');
  for (const name of ['Imran Qureshi', 'बबीता सैनी', 'Priya Jain']) {
    expect(selectPlTask(store.getState()).fire).toBe(false);
    await press(card(name).getByLabelText('Message on WhatsApp'));
    await remote.answer({
      method: 'GET',
      path: `${TASKS}/todays-tips-and-status/${CASHBACK}`,
      delayMs: 200,
    });
    await press(screen.getByText('Continue the Task'));
  }
  expect(selectPlTask(store.getState()).fire).toBe(true);
  expect(screen.getByText('Great! Your have talked to everyone.')).toBeOnTheScreen();
  const [message] = jest.mocked(links.openURL).mock.lastCall ?? [''];
  expect(decodeURIComponent(message)).toMatch(/Priya Jain!.* in [7-9]\d hours/);
});

test.each([
  [undefined, true],
  [false, false],
  [null, false],
])('is_customer_connected %j: she can be called: %s', async (is_customer_connected, isActive) => {
  const task = { id: 7, user_name: 'Asha', is_customer_connected };
  const data = [
    { ...task, price: 33.3, quantity: 3 },
    { ...task, price: '10.5', quantity: 1 },
  ];
  await remote.answer({
    method: 'GET',
    path: `${TASKS}/todays-details/abandoned-cart`,
    body: { data },
  });
  await open('CartTask');
  expect(screen.getByText('₹109')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Call') !== null).toBe(isActive);
});

test.each([
  ['PlTasks', 'todays-task-summary', 'Abandoned cart customers'],
  ['CartTask', 'todays-details/abandoned-cart', 'Gurmeet Singh'],
] as const)('%s can try again after an empty reply', async (route, path, text) => {
  await remote.answer({ method: 'GET', path: `${TASKS}/${path}`, body: {} });
  await open(route);
  await press(screen.getByText(/^try again/i));
  expect(screen.getByText(text)).toBeOnTheScreen();
});
