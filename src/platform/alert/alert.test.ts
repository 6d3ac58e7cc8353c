/*
 * Checks how showAlert queues its alerts, using the calls that the mocked Alert.alert received as
 * the record of what was drawn. A press or a dismissal ends the open alert, and fake timers run
 * out the pause before the next one. The app's state is either mocked or played to the captured
 * listeners.
 */
import { Alert, AppState } from 'react-native';

import { resetRedux } from '@/store/storeActions';

import { lastAlert, pressInAlert } from '../../../testing/feedback';
import { startStore } from '../../../testing/store';
import { appState } from '../appState';
import { showAlert } from '.';

// Heard for good, from when the modules were loaded.
const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, hear]) => hear);
const comeToForeground = () => listeners.forEach((hear) => hear('active'));

const asked = () => jest.mocked(Alert.alert).mock.calls.map(([, message]) => message);

/** Whatever waits comes by itself after a moment. */
const nextComes = () => jest.runAllTimers();

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('alerts take turns, and the same text waits once', async () => {
  const onDismiss = jest.fn();
  showAlert('', 'Was the money sent?', [{ text: 'Ok' }]);
  showAlert('Asha', 'Placed', [], { cancelable: true, onDismiss });
  // Same title and text as the one that waits, so it is dropped; the next differs in its title and
  // gets a turn.
  showAlert('Asha', 'Placed');
  showAlert('Imran', 'Placed');
  expect(asked()).toEqual(['Was the money sent?']);

  await pressInAlert('Ok');
  // The press has ended the first alert, but the second waits for the pause to run out.
  expect(asked()).toHaveLength(1);
  nextComes();
  expect(lastAlert()).toMatchObject({ title: 'Asha', buttons: ['OK'], cancelable: true });
  jest.mocked(Alert.alert).mock.lastCall?.[3]?.onDismiss?.();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  nextComes();
  expect(lastAlert()?.title).toBe('Imran');

  await pressInAlert('OK');
  nextComes();
  expect(asked()).toHaveLength(3);
});

test('what a button asks comes at once', async () => {
  // The first alert leaves the queue before its button's action runs, so the second finds the
  // queue empty and skips the pause.
  showAlert('', 'First', [{ text: 'On', onPress: () => showAlert('', 'Second') }]);
  await pressInAlert('On');
  expect(asked()).toEqual(['First', 'Second']);
});

test('in the background nothing is asked, and an alert that was dropped there comes again', async () => {
  const current = jest.spyOn(appState, 'current').mockReturnValue('background');
  showAlert('', 'Placed');
  expect(asked()).toEqual([]);

  current.mockReturnValue('active');
  comeToForeground();
  // The fourth argument holds the onDismiss of the first drawing. Once the alert is drawn again,
  // that callback belongs to a former request and must not end the turn of the new one.
  const [, , , former] = jest.mocked(Alert.alert).mock.lastCall ?? [];
  comeToForeground();
  // Android closes the former for it.
  former?.onDismiss?.();
  showAlert('', 'Later');
  expect(asked()).toEqual(['Placed', 'Placed']);
  await pressInAlert('OK');
  nextComes();
  expect(lastAlert()?.message).toBe('Later');
});

test('after a log-out nothing comes that was for the former leader', async () => {
  jest.useRealTimers();
  const { store } = await startStore();
  jest.useFakeTimers();
  showAlert('', 'Open');
  showAlert('', 'Waits');
  store.dispatch(resetRedux());
  // The alert that was open at the log-out can still be pressed; that must not bring the waiting
  // one.
  await pressInAlert('OK');
  nextComes();
  expect(asked()).toEqual(['Open']);
  showAlert('', 'Hers');
  expect(lastAlert()?.message).toBe('Hers');
});
