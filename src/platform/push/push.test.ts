/*
 * Checks what the background task passes on to the handler: a message that comes while the app is
 * hidden, but neither one for the app in view nor a tap.
 */
import { defineTask } from 'expo-task-manager';

import { appState } from '../appState';
import { push } from '.';

jest.mock('../settings', () => ({ isLocalBuild: false }));

const data = { type: 'FEED_REFRESH_EVENT' };

test.each([
  ['a message for the hidden app', 'background', { data, notification: null }, [[{ data }]]],
  ['a message for the app in view', 'active', { data, notification: null }, []],
  ['a tap on a notification', 'background', { actionIdentifier: 'default' }, []],
] as const)('the background handler and %s', async (_what, state, sent, heard) => {
  jest.spyOn(appState, 'current').mockReturnValue(state);
  const handler = jest.fn();
  push.setBackgroundMessageHandler(handler);

  // The task's body is handed to `defineTask` and nowhere else, so the test takes it from the mock
  // and runs it by hand.
  const [taskName, task] = jest.mocked(defineTask).mock.calls[0]!;
  await task({ data: sent, error: null, executionInfo: { eventId: '1', taskName } });

  expect(handler.mock.calls).toEqual(heard);
});
