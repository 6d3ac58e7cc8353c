/*
 * Tests the ways out of the alert, the success modal and the popup menu, how toasts replace each
 * other, and where a menu is placed. The tables press one thing per case and compare which
 * callbacks ran or what is left on screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { t } from '@/i18n';
import { showToast } from '@/platform/toast';

import { renderWithStore } from '../../../../testing/render';
import { ToastHost } from '../feedback/ToastHost';
import { AlertModal } from './AlertModal';
import { placeBeside } from './placeBeside';
import { PopupMenu } from './PopupMenu';
import { SuccessModal } from './SuccessModal';

const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose', {});
/**
 * The backdrop is `aria-hidden`, so the query would not find it without this option.
 */
const pressBackdrop = () =>
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));

test.each([
  ['a button', () => fireEvent.press(screen.getByText('हाँ')), ['action', 'close']],
  ['a button without action', () => fireEvent.press(screen.getByText('नहीं')), ['close']],
  ['the back key', pressBackKey, ['close']],
  ['a tap outside', pressBackdrop, []],
])('the alert modal after %s', (_way, press, expected) => {
  // Both callbacks write to one list, so the order counts too: the action runs before the close.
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
  // Three empty lists mean three calls, none of which was handed the event.
  expect(onPress.mock.calls).toEqual([[], [], []]);
});

test('a toast takes the place of the former one for its own time; an empty one does not', () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  showToast('info', 'before the host');
  render(<ToastHost />);
  expect(screen.getByText('before the host')).toBeTruthy();

  // "Saved" comes at 2000 and has its own 3500, so it goes at 5500, whatever time the first toast
  // had left. The empty toast neither replaces it nor cuts it short. Waiting 3499 and then 1 pins
  // the exact end.
  wait(2000);
  act(() => showToast('success2', 'Saved', 3500, 'top'));
  act(() => showToast('info', ''));
  wait(3499);
  expect(screen.getByText('Saved')).toBeTruthy();
  wait(1);
  expect(screen.queryByText('Saved')).toBeNull();
  jest.useRealTimers();
});

test.each([
  ['a choice', () => fireEvent.press(screen.getByText('Delete')), 1, false],
  ['a mere line', () => fireEvent.press(screen.getByText('Packet 1')), 0, true],
  ['the back key', pressBackKey, 0, false],
  ['a tap outside', pressBackdrop, 0, false],
])('the popup menu after %s', (_way, press, chosen, staysOpen) => {
  const onPress = jest.fn();
  render(<PopupMenu label="More" entries={[{ text: 'Packet 1' }, { text: 'Delete', onPress }]} />);
  fireEvent.press(screen.getByLabelText('More'));
  press();

  expect(onPress).toHaveBeenCalledTimes(chosen);
  expect(screen.queryByText('Delete') !== null).toBe(staysOpen);
});

// In the first case nothing is left to the right of the anchor (360 - 316 - 44 = 0), so the margin
// of 8 applies. Below it are 640 - 20 - 44 = 576, more than the 20 above, so the menu starts at 20
// + 44 = 64 and may be 576 - 48 = 528 high.
test.each([
  ['top right', 316, 20, { right: 8, top: 64, maxWidth: 344, maxHeight: 528 }],
  ['bottom left', 16, 560, { left: 16, bottom: 80, maxWidth: 336, maxHeight: 512 }],
])('a menu at the %s stays within the window', (_corner, x, y, place) => {
  expect(placeBeside({ x, y, width: 44, height: 44 }, { width: 360, height: 640 })).toEqual(place);
});
