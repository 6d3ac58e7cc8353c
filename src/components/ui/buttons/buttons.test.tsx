/*
 * Checks which presses get through `Button`, `LoaderButton` and `TextButton`: when submitting,
 * disabled or loading, in quick succession, and during unfinished work.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Button, type ButtonProps } from './Button';
import { LoaderButton } from './LoaderButton';
import { TextButton } from './TextButton';

/**
 * Finds the button by its accessible name, so a `Button` must still answer to "Pay" when a spinner
 * has replaced its label.
 */
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Pay' }));

// Lets the tests move the press window on by exact amounts, without waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The last row shows the order of the checks: `disabled` comes before the block on submitting, so
// the press still explains.
test.each<[ButtonProps, string[]]>([
  [{}, ['press']],
  [{ isSubmitting: true }, ['press']],
  [{ isSubmitting: true, disallowClickWhileSubmitting: true }, []],
  [{ disallowClickWhileSubmitting: true }, ['press']],
  [{ disabled: true, isSubmitting: true, disallowClickWhileSubmitting: true }, ['explain']],
])('a press on a Button with %j calls %j', (props, expected) => {
  const calls: string[] = [];
  render(
    <Button
      btnText="Pay"
      onPress={() => calls.push('press')}
      onDisablePress={() => calls.push('explain')}
      {...props}
    />,
  );
  press();
  expect(calls).toEqual(expected);
  expect(screen.queryByText('Pay') === null).toBe(!!props.isSubmitting);
});

test('a LoaderButton passes the first press, and each dropped one restarts its window', () => {
  let passed = 0;
  const button = () => <LoaderButton text="Pay" onPress={() => passed++} />;
  render(button());

  // The presses fall at 0, 200, 400, 600 and 900 ms. The one at 600 is dropped although 600 ms
  // have gone by since the first, because just 200 have since the last. At 900 the pause is the
  // full 300, which is no longer too short.
  const counts = [0, 200, 200, 200, 300].map((pause) => {
    jest.advanceTimersByTime(pause);
    screen.rerender(button());
    press();
    return passed;
  });
  expect(counts).toEqual([1, 1, 1, 1, 2]);
});

test.each([{ loading: true }, { disabled: true }])(
  'a LoaderButton with %j takes no press',
  (props) => {
    const onPress = jest.fn();
    render(<LoaderButton text="Pay" onPress={onPress} {...props} />);
    press();
    expect(onPress).not.toHaveBeenCalled();
  },
);

// With a `debounceRate` of 0, the second press is stopped by the busy state and not by the time
// window.
test.each([
  ['Button', (pay: () => unknown) => <Button btnText="Pay" onPress={pay} />],
  [
    'LoaderButton',
    (pay: () => unknown) => <LoaderButton text="Pay" debounceRate={0} onPress={pay} />,
  ],
  ['TextButton', (pay: () => unknown) => <TextButton label="Pay" onPress={pay} />],
])('a %s stays busy until its work has ended', async (_, draw) => {
  let end = () => {};
  const pay = jest.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(draw(pay));
  press();
  press();
  expect(pay).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();

  // The async `act` lets the promise settle and the button redraw before the next press.
  await act(async () => end());
  press();
  expect(pay).toHaveBeenCalledTimes(2);
});
