/*
 * Checks that the delivery banner and timeline draw nothing from unusable `extra_data`, and how a
 * timeline shows its steps.
 */
import { screen } from '@testing-library/react-native';

import { renderEntity, withWidgets } from '../../../testing/pages';

withWidgets();

// The count must be a number above zero: the text "3" gives no banner, and neither does -1.
test.each([
  [3, 1],
  ['3', 0],
  [0, 0],
  [-1, 0],
  [undefined, 0],
])('a count of %j gives %d delivery banners', async (count, banners) => {
  await renderEntity({ type: 'DELIVERY_BANNER', extra_data: { count } as never });
  expect(screen.queryAllByRole('button')).toHaveLength(banners);
});

// White and no colour both mark a step as ahead, hence two rings for three steps.
test('a white or colourless step is a ring, and "null" is no text', async () => {
  const data = [
    { color: '#00AB59', text: 'Packed', sub_text: 'Monday' },
    { color: '#FFFFFF', text: 'On its way', sub_text: 'null' },
    { text: 'Delivered' },
  ];
  await renderEntity({ type: 'DELIVERY_TIMELINE', extra_data: { title: 'Today', data } });
  expect(screen.root).toHaveTextContent('TodayPackedMondayOn its wayDelivered');
  expect(screen.getAllByTestId('step-ahead')).toHaveLength(2);
});

// Text has a length as a list does, so a length check alone would let "steps" through.
test.each([[[]], ['steps']])('the steps %j give no timeline', async (data) => {
  await renderEntity({ type: 'DELIVERY_TIMELINE', extra_data: { title: 'Today', data } as never });
  expect(screen.queryByText('Today')).toBeNull();
});
