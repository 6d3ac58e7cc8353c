import { screen } from '@testing-library/react-native';

import { viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';

import { renderScreen } from '../../../testing/screen';
import { SelectedCustomerStrip } from './SelectedCustomerStrip';

const cartOf = (...skuIds: number[]) =>
  viewCartLiteSuccess(
    { result: skuIds.map((sku_id) => ({ sku_id, quantity: 1 })), cartTotal: { total: 90 } },
    7,
  );

test.each([
  ['has not come', [], undefined, true],
  ['is empty', [cartOf()], /^0 \S+$/, false],
  ['has two lines', [cartOf(1, 2)], /^2 \S+ • ₹90$/, true],
])('a cart that %s', async (_how, after, count, leadsOn) => {
  await renderScreen('Home', {
    draw: () => <SelectedCustomerStrip screen="HOME" />,
    after: [setSelectedContact({ user_id: 7, user_name: 'Asha' }), ...after],
  });
  expect(screen.queryAllByText(count ?? /\d/)).toHaveLength(count ? 1 : 0);
  const button = screen.getByTestId('order_kre_bottom_strip');
  if (leadsOn) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});
