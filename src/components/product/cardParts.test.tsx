/*
 * Checks small card parts on their own: the price line and the badge by what they draw, the buy
 * button and the stepper by which presses pass. These last two need a store, because the leader's
 * details there decide.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { selectShowSuspensionModal, setTeamLeaderDetails } from '@/store/slices/auth';

import { renderWithStore } from '../../../testing/render';
import { BuyButton } from './BuyButton';
import { DiscountBadge } from './DiscountBadge';
import { PriceLine } from './PriceLine';
import { QuantityStepper } from './QuantityStepper';

const STRUCK = { textDecorationLine: 'line-through' } as const;

test('the paise stand smaller, and the MRP is struck only when its value differs', () => {
  render(<PriceLine price="199.50" mrp="250" perUnit="₹399/किलो" />);
  expect(screen.getByText('.50')).toHaveStyle({ fontSize: 12 });
  expect(screen.getByText('₹250')).toHaveStyle(STRUCK);
  expect(screen.getByText('(₹399/किलो)')).toBeOnTheScreen();

  // 250 and 250.00 differ as text but not in value, so the MRP stays unstruck; compact leaves it
  // out altogether.
  screen.rerender(<PriceLine price="250" mrp="250.00" />);
  expect(screen.getByText('₹250.00')).not.toHaveStyle(STRUCK);
  screen.rerender(<PriceLine compact price="250" mrp="250.00" />);
  expect(screen.queryByText('₹250.00')).toBeNull();
});

// The longer text widens the badge from 58 to 68, and a missing discount still draws the bare sign
// and word.
test.each([
  ['flat_off', '5', '₹5 ऑफ', 58],
  ['flat_off', '1000', '₹1000 ऑफ', 68],
  ['flat_off', undefined, '₹ ऑफ', 58],
  ['percent_off', '100', '100% ऑफ', 58],
])('the badge for %s %s reads %p', (type, discount, text, width) => {
  render(<DiscountBadge discount_type={type} discount={discount} />);
  expect(screen.getByTestId('discount-badge')).toHaveTextContent(text);
  expect(screen.getByTestId('discount-badge')).toHaveStyle({ width });
});

// Either mark suspends: is_suspended alone, or the state LEADER_SUSPENDED although is_suspended is
// false.
test.each([
  [{ leader_state: 'LEADER_APPROVED' }, 3],
  [{ is_suspended: true }, 0],
  [{ is_suspended: false, leader_state: 'LEADER_SUSPENDED' }, 0],
] as const)('of three presses to buy, the leader %j gets %i through', async (leader, passed) => {
  // One mock serves buy, minus and plus, so the three presses give 3 calls or none. The stepper is
  // loading, which must not hold them back.
  const onPress = jest.fn();
  const store = await renderWithStore(
    <>
      <BuyButton onPress={onPress} />
      <QuantityStepper isCartValueLoading onPressMinus={onPress} onPressPlus={onPress} />
    </>,
    { after: [setTeamLeaderDetails(leader)] },
  );
  screen.getAllByRole('button').forEach((button) => fireEvent.press(button));
  expect(onPress).toHaveBeenCalledTimes(passed);
  // The modal is asked for exactly when the presses were stopped.
  expect(selectShowSuspensionModal(store.getState())).toBe(passed === 0);
});
