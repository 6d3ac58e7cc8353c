/*
 * Runs the two-factor screen through minutes of waiting on a fake clock, with the status question
 * and the request for another call both mocked. `open` has to come first in a test: it installs
 * the clock, makes "still pending" the standing answer and renders the screen. A test then queues
 * special answers, moves time on with `pass`, and checks the visible text, the number of questions
 * and the stored token.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ApiFailure } from '@/api/failure';
import { loginRefresh, retryDevice } from '@/api/signIn';
import { lifecycle } from '@/platform/lifecycle';
import { getText, USER_TOKEN } from '@/platform/storage';

import { outbox } from '../../../../testing/outbox';
import { renderScreen } from '../../../../testing/screen';

// Minutes pass here, and answers come in a chosen order.
jest.mock('@/api/signIn');
const askStatus = jest.mocked(loginRefresh);
const askForCall = jest.mocked(retryDevice);

const WAITING = 'वेरीफाई करें कि यह आप ही हैं';
const DENIED = 'लॉगिन एक्सेस नहीं है';

const reply = (data: object) => ({ status: 200, data });
/**
 * Called without a token it makes an acceptance that cannot sign anyone in, which the screen has
 * to treat as no verdict yet.
 */
const accepted = (token?: string) => reply({ is_device_verified: 'ACCEPTED', token });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const link = () => screen.getByRole('button', { name: 'फिर से रिक्वेस्ट करें' });
const logins = () => outbox('event').filter(({ name }) => name === 'Successful Login');

function answerStatusAfter(ms: number, answer: ReturnType<typeof reply>) {
  // Answers are used up in the order they were queued, one for each question. The delay runs from
  // the moment its question is asked, so a later question can be answered first.
  askStatus.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, ms, answer)));
}

async function open(callingLimitExceed: string | null = null) {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  // The reset also drops one-time answers left over from an earlier test, which would otherwise be
  // served here first.
  askStatus.mockReset().mockResolvedValue(reply({ is_device_verified: 'PENDING' }));
  const params = { ivrSessionId: 'first', phone_number: '9000000014', callingLimitExceed };
  await renderScreen('TwoFactorAuth', { params });
}

async function requestAgain() {
  // Forgets the calls so far but keeps the answers, so that later counts cover just what follows
  // the press.
  askStatus.mockClear();
  fireEvent.press(link());
  // Moves no time, but lets the mocked answer settle and the screen render it.
  await pass(0);
}

afterEach(() => jest.useRealTimers());

// The questions fall at 3, 6 and 9 seconds: a time-out, an acceptance without a token, then the
// rejection. The last 9 seconds would add three more if the asking went on. The empty lockout
// passed to `open` must count as none.
test('asks every three seconds, through failures, until the device is rejected', async () => {
  await open('');
  expect(screen.getByText('00:60')).toBeOnTheScreen();
  askStatus
    .mockRejectedValueOnce(new ApiFailure('timeOut'))
    .mockResolvedValueOnce(accepted())
    .mockResolvedValueOnce(reply({ is_device_verified: 'REJECTED' }));

  await pass(2999);
  expect(askStatus).not.toHaveBeenCalled();
  await pass(3001);
  expect(screen.getByText(WAITING)).toBeOnTheScreen();
  await pass(3000);
  await pass(9000);
  expect(screen.getByText(DENIED)).toBeOnTheScreen();
  expect(askStatus).toHaveBeenCalledTimes(3);
  expect(await getText(USER_TOKEN)).toBeNull();
});

// Asked at 3, 6 and 9 seconds, the questions are answered at 11, 12 and 9. The third answer
// therefore arrives first and wins, and the other two land during the second wait.
test('after the first acceptance, late answers change nothing', async () => {
  await open();
  answerStatusAfter(8000, reply({ is_device_verified: 'REJECTED' }));
  answerStatusAfter(6000, accepted('late'));
  answerStatusAfter(0, accepted('session'));
  await pass(9500);
  await pass(9000);

  expect(await getText(USER_TOKEN)).toBe('session');
  expect(logins()).toHaveLength(1);
  expect(askStatus).toHaveBeenCalledTimes(3);
  expect(screen.queryByText(DENIED)).toBeNull();
});

test.each([
  ['wait_for_24_hour', '24h', /24 घंटे/],
  ['anything else', '1h', /1 घंटे/],
])('opened with the lockout "%s", it never asks', async (lockout, clock, text) => {
  const exit = jest.spyOn(lifecycle, 'exit').mockImplementation(() => {});
  await open(lockout);
  await pass(9000);

  expect(screen.getByText(clock)).toBeOnTheScreen();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(askStatus).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('ठीक है'));
  expect(exit).toHaveBeenCalled();
});

// A new session id starts the interval afresh, so the next question comes a full 3 seconds after
// the press and carries the new id.
test('another call, after a minute, restarts the countdown and the asking', async () => {
  await open();
  askForCall.mockResolvedValue(reply({ ivrSessionId: 'second' }));
  await pass(59_000);
  expect(link()).toBeDisabled();
  await pass(2000);
  await requestAgain();

  expect(screen.getByText('00:60')).toBeOnTheScreen();
  await pass(2999);
  expect(askStatus).not.toHaveBeenCalled();
  await pass(1);
  expect(askStatus.mock.calls).toEqual([
    [{ ivrSessionId: 'second', phone_number: '9000000014', newTcUser: false }],
  ]);
});

// The last column counts questions after the press. A lockout stops them; a lost request leaves
// the old interval running, which gives one at 3 seconds; "already verified" adds an immediate one
// to that.
test.each([
  ['a limit', async () => reply({ callingLimitExceed: 'wait_for_24_hour' }), '24h', 0],
  ['an empty answer', async () => reply({}), '1h', 0],
  ['a refusal', async () => undefined, '1h', 0],
  ['"already verified"', async () => reply({ message: 'Device is already verified' }), '00:57', 2],
  ['a time-out', () => Promise.reject(new ApiFailure('timeOut')), '00:57', 1],
  ['no network', () => Promise.reject(new ApiFailure('noConnection')), '00:57', 1],
])('another call that meets %s', async (_, answer, shown, questions) => {
  await open();
  askForCall.mockImplementation(answer);
  await pass(60_000);
  await requestAgain();
  await pass(3000);

  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(askStatus).toHaveBeenCalledTimes(questions);
});

test('an acceptance that arrives after a lockout still signs in', async () => {
  await open();
  askForCall.mockResolvedValue(reply({ callingLimitExceed: 'wait_for_1_hour' }));
  await pass(59_000);
  // Meant for the question at 60 seconds, so its answer is due at 65, when the lockout is already
  // on screen.
  answerStatusAfter(5000, accepted('session'));
  await pass(1000);
  await requestAgain();
  expect(screen.getByText('1h')).toBeOnTheScreen();

  await pass(5000);
  expect(await getText(USER_TOKEN)).toBe('session');
  expect(screen.queryByText('1h')).toBeNull();
});
