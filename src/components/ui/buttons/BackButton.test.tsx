/*
 * Checks that `BackButton` drops a second press unless `alwaysEnable` is set.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithStore } from '../../../../testing/render';
import { BackButton } from './BackButton';

test.each([
  [false, 1],
  [true, 2],
])('with alwaysEnable %s, two quick presses count as %d', async (alwaysEnable, count) => {
  const onPress = jest.fn();
  await renderWithStore(<BackButton onPress={onPress} alwaysEnable={alwaysEnable} />);
  const arrow = screen.getByRole('button');
  // One `act` holds both presses, so the second comes before the button is drawn as disabled.
  act(() => {
    fireEvent.press(arrow);
    fireEvent.press(arrow);
  });
  expect(onPress).toHaveBeenCalledTimes(count);
});
