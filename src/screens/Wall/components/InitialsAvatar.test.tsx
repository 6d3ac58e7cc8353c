import { render, screen } from '@testing-library/react-native';

import { colors } from '@/theme/colors';

import { InitialsAvatar } from './InitialsAvatar';

test.each([
  ['ram kumar singh', 'RK', 'rgb(144,88,116)'],
  ['anita', 'A', 'rgb(8,0,4)'],
  [null, '', 'rgb(0,0,0)'],
  ['सविता देवी', 'सद', colors.primary],
])('%s has the initials "%s" on %s', (name, initials, backgroundColor) => {
  render(<InitialsAvatar username={name} />);
  const circle = screen.getByTestId('initials', { includeHiddenElements: true });
  expect(circle).toHaveTextContent(initials);
  expect(circle).toHaveStyle({ backgroundColor });
});
