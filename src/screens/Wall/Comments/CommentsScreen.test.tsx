import { act, fireEvent, screen } from '@testing-library/react-native';

import { ApiFailure } from '@/api/failure';
import * as wall from '@/api/wall';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import { selectSnackbar } from '@/store/slices/snackbar';

import { lastAlert, toasts } from '../../../../testing/feedback';
import { renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { wallPost } from '../../../../testing/wall';

const remote = withLocalService();

const POST = '/wall/v1/community/post/welcome';
const COMMENT = `${POST}/comment`;

const quiet = () => act(remote.quiet);
const field = () => screen.getByPlaceholderText('अपना कमेंट लिखें...');

async function open(params: Record<string, unknown> = { postId: 'welcome' }, record = {}) {
  await remote.signIn({ language: 'en', ...record });
  const store = await renderScreen('CommentsScreen', { params });
  await quiet();
  return store;
}

function send(text?: string) {
  if (text) fireEvent.changeText(field(), text);
  fireEvent(field(), 'submitEditing');
}

const goTo = (uuid: string) =>
  act(() => NavigationService.navigate('CommentsScreen', { activity: wallPost(uuid) }));

test('a comment goes once, as typed', async () => {
  await open();
  expect(screen.getByText('No comments to show')).toBeOnTheScreen();
  send('   ');
  fireEvent.changeText(field(), 'x'.repeat(501));
  expect(lastAlert()?.title).toBe('Maximum character reached');

  const longest = `${'x'.repeat(500)}  `;
  send(longest);
  send();
  expect(field()).toHaveDisplayValue('');
  await screen.findByText(longest.trim());
  expect(await remote.bodies(COMMENT)).toEqual([{ comment: longest }]);
});

test.each([
  ['', 'Well done'],
  ['Another', 'Another'],
])('after a refusal, a field that holds "%s" holds "%s"', async (typed, held) => {
  const store = await open();
  await remote.fail('POST', COMMENT, 400, { messge: 'Not now' });
  send('Well done');
  fireEvent.changeText(field(), typed);
  await quiet();
  expect(field()).toHaveDisplayValue(held);
  expect(selectSnackbar(store.getState()).message).toBe('Not now');
});

/** The comment arrives, but neither its answer nor the service's word on it comes back. */
async function loseTrackOf(text: string) {
  const { commentPost } = wall;
  jest.spyOn(wall, 'commentPost').mockImplementationOnce(async (...comment) => {
    await commentPost(...comment);
    throw new ApiFailure('timeOut');
  });
  await remote.fail('GET', POST);
  send(text);
  await screen.findByDisplayValue(text);
}

test('a comment whose answer was lost is looked for before it is sent again', async () => {
  await open();
  await loseTrackOf('Well done');
  send();
  await screen.findByText('Well done');
  expect(await remote.bodies(COMMENT)).toHaveLength(1);
});

test('a comment that was changed after a lost answer stays in the field, the first is shown', async () => {
  await open();
  await loseTrackOf('Well done');
  send('Well done, Meena');
  await screen.findByText('Well done');
  await quiet();
  expect(field()).toHaveDisplayValue('Well done, Meena');
  expect(toasts()).toEqual([expect.stringContaining('Your changes were not sent')]);

  send();
  await screen.findByText('Well done, Meena');
  expect(await remote.bodies(COMMENT)).toHaveLength(2);
});

test('comments that were refused after their screen had gone come back there, one by one', async () => {
  await open();
  await remote.answer({ method: 'POST', path: COMMENT, status: 400, delayMs: 200, times: 2 });
  send('One');
  send('Two');
  act(() => void NavigationService.goBack());
  await quiet();

  // Left unsent once more, the first goes behind the second.
  for (const [uuid, text] of [
    ['other', ''],
    ['welcome', 'One'],
    ['other', ''],
  ] as const) {
    goTo(uuid);
    expect(field()).toHaveDisplayValue(text);
  }
  goTo('welcome');
  for (const text of ['Two', 'One']) {
    expect(field()).toHaveDisplayValue(text);
    send();
    await quiet();
  }
  expect(field()).toHaveDisplayValue('');
});

test.each([
  [{ is_reviewed: undefined }, {}, true],
  [{ is_reviewed: false }, {}, false],
  [{ is_reported: true }, {}, false],
  [{}, { is_comment_enable: false }, false],
])('post %j, leader %j: the bar shows: %s', async (fields, record, shows) => {
  await open({ activity: wallPost('a', fields) }, record);
  expect(screen.queryByLabelText('Send the comment') !== null).toBe(shows);
});

test('another post starts afresh, and what was half written waits at the first', async () => {
  await open();
  fireEvent.changeText(field(), 'For the first');
  goTo('b');
  expect(screen.getByText('Text of b')).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('');
  goTo('welcome');
  expect(field()).toHaveDisplayValue('For the first');
});

test('a comment that was on its way shows at its post, which is open again by then', async () => {
  await open();
  await remote.answer({ method: 'POST', path: COMMENT, delayMs: 200 });
  send('Well done');
  goTo('b');
  goTo('welcome');
  await quiet();
  expect(screen.getAllByText('Well done')).toHaveLength(1);
});

test('a refusal that comes while another post is open is told at its own', async () => {
  const store = await open();
  const message = () => selectSnackbar(store.getState()).message;
  const body = { messge: 'Not now' };
  await remote.answer({ method: 'POST', path: COMMENT, status: 400, body, delayMs: 200 });
  send('Well done');
  goTo('b');
  await quiet();
  expect(message()).not.toBe('Not now');
  goTo('welcome');
  expect(message()).toBe('Not now');
  expect(field()).toHaveDisplayValue('Well done');
});

test.each([{}, { postId: 'gone' }, { activity: 'text' }])('%j ends the spinner', async (params) => {
  await open(params);
  expect(screen.getByText(t('components/FailedLoad/tryAgain'))).toBeOnTheScreen();
});
