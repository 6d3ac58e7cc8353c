/*
 * Tests how the alert modal, the success modal and the toast host go away. The modal tests press
 * each way out and compare the callbacks that ran; the toast test moves a fake clock to the last
 * millisecond of a toast's time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { t } from '@/i18n';
import { showToast } from '@/platform/toast';

import { renderWithStore } from '../../../testing/render';
import { AlertModal } from './AlertModal';
import { SuccessModal } from './SuccessModal';
import { ToastHost } from './ToastHost';

/**
 * React Native calls `onRequestClose` for the back key, so firing that event stands for the key.
 */
const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose', {});
const pressBackdrop = () =>
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));

// The order in each list counts: the action runs before the close. `isApi: false` skips the
// action, and a tap outside does nothing, since `AlertModal` turns `closeOnBackdrop` off.
test.each([
  ['a button', () => fireEvent.press(screen.getByText('हाँ')), ['action', 'close']],
  ['a button without action', () => fireEvent.press(screen.getByText('नहीं')), ['close']],
  ['the back key', pressBackKey, ['close']],
  ['a tap outside', pressBackdrop, []],
])('the alert modal after %s', (_way, press, expected) => {
  const happened: string[] = [];
  render(
    <AlertModal
      visible
      buttons={[{ text: 'नहीं', isApi: false }, { text: 'हाँ' }]}
      onPress={() => happened.push('action')}
      setShowModal={() => happened.push('close')}
    />,
  );
  press();
  expect(happened).toEqual(expected);
});

test('all three ways out of the success modal run its action', async () => {
  const onPress = jest.fn();
  await renderWithStore(<SuccessModal visible message="Saved" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Okay' }));
  fireEvent.press(screen.getByLabelText(t('common/close')));
  pressBackKey();
  // Three empty argument lists: the action ran once for each way out, and no press event was
  // handed on to it.
  expect(onPress.mock.calls).toEqual([[], [], []]);
});

test('a toast takes the place of the former one for its own time; an empty one does not', () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  showToast('info', 'before the host');
  render(<ToastHost />);
  expect(screen.getByText('before the host')).toBeTruthy();

  // The first toast is already 2000 ms old when the next replaces it. "Saved" must still stand
  // after 3499 ms of its own and be gone at 3500; the empty toast may neither remove it nor start
  // its time again.
  wait(2000);
  act(() => showToast('success2', 'Saved', 3500, 'top'));
  act(() => showToast('info', ''));
  wait(3499);
  expect(screen.getByText('Saved')).toBeTruthy();
  wait(1);
  expect(screen.toJSON()).toBeNull();
  jest.useRealTimers();
});
