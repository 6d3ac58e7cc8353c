import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import type { ProfileQuestion } from '@/api/records/questions';
import { getText } from '@/platform/storage';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const QUESTIONS = '/leader/pl-profile-dropdown-option-1';
const SAVE = '/leader/update-pl-profile-other-details';
const FINISH = "Let's go ahead";
const UP_TO_REASON = { gender: 'female', age: 30, occupation: 'student' };
const UP_TO_SOURCE = { ...UP_TO_REASON, join_reason: 'To earn' };

const remote = withLocalService();
const settle = () => act(remote.quiet);

async function open(answers: LeaderUser = {}, stored?: ProfileQuestion[]) {
  const phone_number = leaderPhones.inQuestionnaire;
  const { leader } = await remote.signIn({ phone_number, language: 'en', ...answers });
  const after = [setTeamLeaderDetails({ ...leader, plDropDownOptions: stored })];
  const store = await renderScreen('PLFlow', { after });
  await settle();
  return { hasEnded: () => store.getState().auth.user.earlyJourney?.enableIJ === false };
}

async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await settle();
}

const serve = (plDropDownOptions: unknown[]) =>
  remote.answer({ method: 'GET', path: QUESTIONS, body: { plDropDownOptions } });

const chips = (name: string, fields = {}): ProfileQuestion => ({
  name,
  heading: `Your ${name}?`,
  component: 'CustomDropDownInput',
  options: [{ key: 'Yes', value: 'yes' }],
  show_ij: true,
  ...fields,
});

test.each([null, '', 0, false])('the chat stops at a question answered with %p', async (age) => {
  await open({ ...UP_TO_REASON, age });
  expect(screen.getByRole('radio', { name: 'Female' })).toBeChecked();
  expect(screen.getByText('How old are you?')).toBeOnTheScreen();
  expect(screen.queryByText('What do you do at present?')).toBeNull();
});

test('the question on the shop comes and goes with the answer before it', async () => {
  await open(UP_TO_REASON);
  await press('My own shop or business');
  expect(screen.getByText('What does your shop sell?')).toBeOnTheScreen();
  expect(screen.queryByText('Continue')).toBeNull();

  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), ' Rice ');
  await press('Submit');
  await press('Student');
  expect(screen.queryByText('What does your shop sell?')).toBeNull();
  expect((await remote.bodies(SAVE)).at(-1)).toMatchObject({
    ...UP_TO_REASON,
    leader_shop: ' Rice ',
  });
});

test('the entry before the shop counts also when it is hidden', async () => {
  await serve([null, chips('occupation', { show_ij: false }), chips('leader_shop')]);
  await open({ occupation: 'businessman' });
  expect(screen.getByText('Your leader_shop?')).toBeOnTheScreen();
});

test('an answer whose save failed travels with the next one', async () => {
  await open({ age: 30 });
  await press('Female');
  await remote.fail('POST', SAVE);
  await press('Student');
  await press('Male');
  expect((await remote.bodies(SAVE)).at(-1)).toMatchObject({
    gender: 'male',
    occupation: 'student',
  });
});

test.each([400, 503])('a lost last answer (%i) is sent again before the end', async (status) => {
  const { hasEnded } = await open(UP_TO_SOURCE);
  await remote.answer({ method: 'POST', path: SAVE, status, times: 2 });
  await press(FINISH);
  await press('YouTube');
  await press(FINISH);
  expect(hasEnded()).toBe(false);

  const finish = screen.getByRole('button', { name: FINISH });
  fireEvent.press(finish);
  fireEvent.press(finish);
  await act(remote.quiet);
  expect(hasEnded()).toBe(true);
  expect(await remote.bodies(SAVE)).toMatchObject(Array(3).fill({ source: 'youtube' }));
  expect(outbox('event').map(({ name }) => name)).toEqual(['IJ Answer Submitted', 'IJ Completed']);
  expect(toasts()).toContain("You've successfully submitted the Pelorin Franchise form");
});

test('a lost change of an earlier answer is sent again before the end', async () => {
  const { hasEnded } = await open({ ...UP_TO_SOURCE, source: 'friend' });
  await remote.answer({ method: 'POST', path: SAVE, status: 503, body: {}, delayMs: 300 });
  fireEvent.press(screen.getByText('Male'));
  await press(FINISH);
  expect(hasEnded()).toBe(true);
  expect(await remote.bodies(SAVE)).toMatchObject(Array(2).fill({ gender: 'male' }));
});

test.each([
  [6, '0'],
  [3, '4'],
])(
  'a leader back with all answers finishes on weekday %i: the reminder waits for %s',
  async (day, next) => {
    await open({ ...UP_TO_SOURCE, source: 'friend' });
    jest.spyOn(Date.prototype, 'getDay').mockReturnValue(day);
    await press(FINISH);
    expect([await getText('SHOW_IJ_FLOW'), await getText('PPM')]).toEqual(['false', next]);
  },
);

test('Continue ends the whole questionnaire, but only while nothing is typed', async () => {
  const { hasEnded } = await open(UP_TO_REASON);
  const box = screen.getByPlaceholderText('Type here...');
  fireEvent.changeText(box, 'To earn');
  await press('Continue');
  expect(hasEnded()).toBe(false);

  fireEvent.changeText(box, '  ');
  await press('Submit');
  await press('Continue');
  expect(hasEnded()).toBe(true);
  expect(await getText('SHOW_IJ_FLOW')).toBe('false');
  expect(outbox('event')).toEqual([
    { name: 'IJ Skipped', payload: { source: 'skip_btn', question: 'join_reason' } },
  ]);
});

test.each([
  ['no question', []],
  ['only hidden questions', [chips('source', { show_ij: false, isLast: true })]],
  ['no last question', [chips('gender')]],
])('with %s there is still a way on', async (_what, questions) => {
  await serve(questions);
  const { hasEnded } = await open({ gender: 'yes' });
  await press(FINISH);
  expect(hasEnded()).toBe(true);
});

test('a failed request offers another try, and no way to finish', async () => {
  await remote.fail('GET', QUESTIONS);
  await open();
  expect(screen.queryByText(FINISH)).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(await screen.findByText('What is your gender?')).toBeOnTheScreen();
});

test('a failed request keeps the questions that came with the record', async () => {
  await remote.fail('GET', QUESTIONS);
  await open({}, [chips('gender')]);
  expect(screen.getByText('Your gender?')).toBeOnTheScreen();
});

test('the wheel sends the row on which it rests, and folds away', async () => {
  await open({ gender: 'female' });
  const contentOffset = {
    y: 12.2 * screen.getByRole('radio', { name: '18' }).props.style[0].height,
  };
  fireEvent.scroll(screen.getByTestId('wheel'), { nativeEvent: { contentOffset } });
  expect(screen.getByRole('radio', { name: '30' })).toBeChecked();
  await act(() => new Promise((rested) => setTimeout(rested, 300)));

  await press('Submit');
  await waitFor(() => expect(screen.getByTestId('wheel-summary')).toHaveTextContent('30'));
  expect(await remote.bodies(SAVE)).toMatchObject([{ age: 30, gender: 'female', source: null }]);
  expect(screen.queryByText('Submit')).toBeNull();
});
