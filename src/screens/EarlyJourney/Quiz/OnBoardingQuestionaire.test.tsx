import { act, fireEvent, screen } from '@testing-library/react-native';

import { failureSyncUser, selectSyncStatus, successSyncUser } from '@/store/slices/configReducer';

import { withEarlyJourney } from '../../../../testing/earlyJourney';
import { toasts } from '../../../../testing/feedback';
import { outbox } from '../../../../testing/outbox';
import { openRoutes } from '../../../../testing/screen';

const QUESTIONS = '/leader/early-journey-questions';
const ANSWER = `${QUESTIONS}/answer`;

const { remote, open, press } = withEarlyJourney('OnBoardingQuestionaire');

test('one option can be chosen on each page, and only that one is marked', async () => {
  await open();
  expect(screen.getByText('Question 1/3')).toBeOnTheScreen();
  await press('A fixed monthly salary');
  await press('A commission on every delivered order');
  expect(screen.getByTestId('wrong-answer')).toBeOnTheScreen();
  expect(screen.queryByTestId('right-answer')).toBeNull();

  await press('Next question');
  expect(screen.queryByText('Next question')).toBeNull();
  await press('No, goods come after an order');
  expect(screen.getByTestId('right-answer')).toBeOnTheScreen();

  expect(await remote.bodies(ANSWER)).toEqual([
    { key: 'how_you_earn', value: 'A fixed monthly salary' },
    { key: 'stock_needed', value: 'No, goods come after an order' },
  ]);
  const payload = {
    answer_type: 'False',
    option_selected: 'A fixed monthly salary',
    question: 'How does a Pelorin partner earn?',
    question_sequence: 'Question 1/3',
  };
  expect(outbox('event').slice(0, 2)).toEqual([
    { name: 'Video Answer Submitted', payload },
    { name: 'Answer Explaination Modal Clicked', payload },
  ]);
});

test.each([
  ['an answer that arrived is not sent again', 200, 1],
  ['a lost answer is sent again first', 503, 2],
])('the last button asks for a sync and stays: %s', async (_what, status, posts) => {
  const store = await open({ journey: { questionAnswered: 2 } });
  await remote.answer({ method: 'POST', path: ANSWER, status, body: {} });
  await press('A courier company');
  expect(selectSyncStatus(store.getState())).not.toBe('FETCHING');

  await press('Open your shop');
  expect(selectSyncStatus(store.getState())).toBe('FETCHING');
  expect(await remote.bodies(ANSWER)).toHaveLength(posts);
  expect(openRoutes()).toEqual(['OnBoardingQuestionaire']);
});

test('an answer that is lost again is told, and the button sends it once more', async () => {
  const store = await open({ journey: { questionAnswered: 2 } });
  await remote.answer({ method: 'POST', path: ANSWER, status: 503, body: {}, times: 2 });
  await press('A courier company');
  await press('Open your shop');
  expect(toasts()).toEqual(['Try again later']);

  await press('Open your shop');
  expect(await remote.bodies(ANSWER)).toHaveLength(3);
  expect(selectSyncStatus(store.getState())).toBe('FETCHING');
});

test('a failed sync after the last answer is told, until its repeat succeeds', async () => {
  const store = await open({ journey: { questionAnswered: 2 } });
  await press('A courier company');
  await press('Open your shop');
  act(() => void store.dispatch(failureSyncUser(new Error('no network'))));
  expect(screen.getByText('Your account could not be loaded')).toBeOnTheScreen();

  act(() => void store.dispatch(successSyncUser({})));
  expect(screen.queryByText('Your account could not be loaded')).toBeNull();
});

test('a quiz without questions gives way to the shop name', async () => {
  await open({ journey: { questionAnswered: 3 } });
  expect(openRoutes()).toEqual(['EnterShopName']);
});

test.each([
  ['a failed load', () => remote.fail('GET', QUESTIONS)],
  ['a question without its parts', () => remote.answer({ path: QUESTIONS, body: [{ id: 1 }] })],
])('%s can be tried again', async (_what, spoil) => {
  await spoil();
  await open();
  fireEvent.press(screen.getByRole('button'));
  expect(await screen.findByText('How does a Pelorin partner earn?')).toBeOnTheScreen();
});
