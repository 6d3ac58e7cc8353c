/*
 * Checks that a `BottomSheet` given both callbacks sends the cross to `onCross` alone and the back
 * key to `onClose` alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { renderWithStore } from '../../../../testing/render';
import { BottomSheet } from './BottomSheet';

test('a sheet tells its cross from the back key', async () => {
  const closings: string[] = [];
  await renderWithStore(
    <BottomSheet
      visible
      title=""
      onCross={() => closings.push('cross')}
      onClose={() => closings.push('back')}
    />,
  );
  // Both presses meet the same open sheet, as the callbacks only note their names and `visible`
  // stays true.
  fireEvent.press(screen.getByLabelText('बंद करें'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(closings).toEqual(['cross', 'back']);
});
