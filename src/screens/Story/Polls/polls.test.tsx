/*
 * Answers polls inside the story screen against a local service, then checks which requests went
 * out, which ids are stored under 'cmsSubmittedPolls' and which events were reported. A refused
 * answer must leave the poll open for another try, and an accepted one must close it. One test
 * swaps the sending call for a promise that never settles, which keeps an answer on its way for as
 * long as the test runs.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import * as polls from '@/api/polls';
import type { StoryPollData } from '@/api/records/story';
import { SEEN_AFTER_MS } from '@/components/ui/press/lastPress';
import { getData, setData } from '@/platform/storage';

import { pollAnswers, POLLS } from '../../../../service/neighbourhood/polls';
import { withLocalService } from '../../../../testing/service';
import { openStories, payloadsOf, pressButton } from '../../../../testing/stories';

const remote = withLocalService();

const ANSWERED = 'You have submitted your answer.';
const answers = [
  { id: 10, answer: 'ten' },
  { id: 2, answer: 'two' },
];
const binary: StoryPollData = { type: 'BINARY_POLL', id: POLLS.evening, answers };
const pathOf = ({ id }: StoryPollData) => `/leader/submit-poll-response/${id}`;

async function openPoll(poll: StoryPollData) {
  await remote.signIn({ language: 'en' });
  return openStories([[{ poll, poll_id: String(poll.id) }]]);
}

async function rate() {
  fireEvent.press(screen.getByRole('radio', { name: 'TWO' }));
  await pressButton('Submit');
}

async function write() {
  fireEvent.changeText(screen.getByPlaceholderText('यहाँ कुछ लिखें...'), ' Faster ');
  await pressButton('Submit');
}

test.each<[StoryPollData, () => Promise<void>, object, number]>([
  [binary, () => pressButton('TWO'), { answerId: 2 }, 2],
  [
    { type: 'MULTI_POLL', id: POLLS.wishedGoods, answers },
    () => pressButton('two'),
    { answerId: 2 },
    2,
  ],
  [{ type: 'RATING_POLL', id: POLLS.recommend, answers }, rate, { answerId: 2 }, 2],
  [{ type: 'SUBJECTIVE_QUESTION', id: POLLS.advice }, write, { subjectiveAnswer: ' Faster ' }, 1],
])('%j is answered only when the service accepts', async (poll, answer, body, reports) => {
  // The 7 is a poll answered earlier: it must still be there after the refusal, and stand before
  // the new id after the success.
  await setData('cmsSubmittedPolls', [7]);
  await openPoll(poll);
  await remote.fail('POST', pathOf(poll), 403);
  await answer();
  await act(() => remote.quiet());
  expect(screen.queryByText(ANSWERED)).toBeNull();
  expect(await getData('cmsSubmittedPolls')).toEqual([7]);

  await answer();
  await screen.findByText(ANSWERED);
  expect(await remote.bodies(pathOf(poll))).toEqual([body, body]);
  expect(await getData('cmsSubmittedPolls')).toEqual([7, poll.id]);
  // A choice is reported before it is sent, so the refused try and the accepted one make 2. A text
  // is reported only once accepted, which makes 1.
  expect(payloadsOf('Story Poll Answered')).toHaveLength(reports);
  expect(Object.values(remote.ledger.open(pollAnswers))).toEqual([
    { [String(poll.id)]: expect.any(String) },
  ]);
});

test('a second tap while the first is on its way sends nothing', async () => {
  await openPoll(binary);
  // Nothing is awaited between the two presses, so the second lands while the first answer is
  // still being sent.
  fireEvent.press(screen.getByText('TWO'));
  fireEvent.press(screen.getByText('TEN'));
  await screen.findByText(ANSWERED);
  expect(await remote.bodies(pathOf(binary))).toEqual([{ answerId: 2 }]);
  expect(payloadsOf('Story Poll Answered')).toMatchObject([{ pollId: binary.id, answerId: 2 }]);
});

test('a poll hears whoever has seen it, and lets no second answer out while the first is on its way', async () => {
  // Waits a little longer than SEEN_AFTER_MS, after which the poll now on the page counts as seen
  // and hears presses.
  const look = () => act(() => new Promise((go) => setTimeout(go, SEEN_AFTER_MS + 100)));
  const submit = jest.spyOn(polls, 'submitPoll').mockReturnValue(new Promise(() => {}));
  const other = { ...binary, id: POLLS.wishedGoods };
  await openStories([[binary, other].map((poll) => ({ poll, poll_id: poll.id }))]);
  // Whoever taps on through the stories has not seen the next poll.
  for (const name of ['TWO', 'Next story', 'TWO']) await pressButton(name);
  await look();
  for (const name of ['TEN', 'Previous story']) await pressButton(name);
  await look();
  await pressButton('TEN');
  // The TWO pressed straight after 'Next story' is missing, as that poll had not been seen yet.
  // The last TEN is missing too: the first poll stays mounted while another is shown, and its
  // answer of 2 is still on its way.
  expect(submit.mock.calls).toEqual([
    [{ pollId: binary.id, answerId: 2 }],
    [{ pollId: other.id, answerId: 10 }],
  ]);
});

test.each([
  ['BINARY_POLL', 'button'],
  ['RATING_POLL', 'radio'],
] as const)('a %s bears a missing answer and one that is a number', async (type, role) => {
  // The null is dropped from the options, and the number 0 becomes the text '0' instead of being
  // taken for a missing label.
  await openPoll({ type, id: POLLS.recommend, answers: [null, { id: 1, answer: 0 }] });
  expect(screen.getByRole(role, { name: '0' })).toBeOnTheScreen();
});

test('a rating that was given before opens answered, its options in the order of their ids', async () => {
  await setData('cmsSubmittedPolls', [POLLS.recommend]);
  await openPoll({ type: 'RATING_POLL', id: POLLS.recommend, answers });
  expect(screen.getByText(ANSWERED)).toBeOnTheScreen();
  // The ids arrive as 10, then 2. Sorted as text, '10' would also come before '2', so TWO in front
  // shows that they are compared as numbers.
  const [first, second] = screen.getAllByRole('radio', { disabled: true });
  expect(first).toHaveTextContent('TWO');
  expect(second).toHaveTextContent('TEN');
});

test('writing holds the story, and an empty text is not sent', async () => {
  const poll: StoryPollData = { type: 'SUBJECTIVE_QUESTION', id: POLLS.advice };
  const { runningBar } = await openPoll(poll);
  fireEvent(screen.getByPlaceholderText('यहाँ कुछ लिखें...'), 'focus');
  await pressButton('Submit');
  await act(() => remote.quiet());
  expect([runningBar(), await remote.bodies(pathOf(poll))]).toEqual([undefined, []]);
});
