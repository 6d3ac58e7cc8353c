import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithStore } from '../../../testing/render';
import { afterTyping, codeFromSms } from './code';
import { ResendLine } from './ResendLine';

test.each([
  ['an empty box', 1, '7', '37__', 2],
  ['behind an old digit', 0, '37', '7___', 1],
  ['before an old digit', 0, '73', '7___', 1],
  ['a pasted code', 0, '31234', '1234', 4],
  ['rubbing out', 0, '', '____', undefined],
])('typing: %s', (_case, box, text, boxes, focus) => {
  const entry = afterTyping({ boxes: ['3', '', '', ''] }, box, text);
  expect(entry.boxes.map((held) => held || '_').join('')).toBe(boxes);
  expect(entry.focus?.box).toBe(focus);
});

test.each([
  ['Account 5001: Otp - 0412.', '0412'],
  ['0412', '0412'],
  ['0412 is your Pelorin OTP.', undefined],
])('the code in "%s"', (text, code) => {
  expect(codeFromSms(text)?.boxes.join('')).toBe(code);
});

test('Resend wakes a second after 00:00, and then sleeps again', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const onResend = jest.fn(async () => {});
  await renderWithStore(<ResendLine onResend={onResend} />);

  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(screen.getByRole('button')).toBeDisabled();
  act(() => jest.advanceTimersByTime(1000));
  await act(async () => fireEvent.press(screen.getByRole('button')));

  expect(onResend).toHaveBeenCalledTimes(1);
  expect(screen.getByText('00:30')).toBeOnTheScreen();
  expect(screen.getByRole('button')).toBeDisabled();
  jest.useRealTimers();
});
