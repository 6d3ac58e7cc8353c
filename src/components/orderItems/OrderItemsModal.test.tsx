/*
 * Checks the price arithmetic of itemFigures on its own, then the sheet as a user meets it: opened
 * with two items, tapped beside, and closed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { SheetItem } from '@/api/records/sheetItem';

import { renderWithStore } from '../../../testing/render';
import { itemFigures } from './itemFigures';
import { OrderItemsModal } from './OrderItemsModal';

// Each row is an item, its whole-rupee price and its discount: MRP 60 against the fallback price
// '49.50' gives 49 and 10.5, while no price, or one above the MRP, gives no discount.
test.each<[SheetItem, number, number]>([
  [{ mrp: 100, price: '100' }, 100, 0],
  [{ mrp: '100.1', price: 85.8 }, 85, 14.3],
  [{ mrp: 60, price: '0', price_tl_single_buy: '49.50' }, 49, 10.5],
  [{ mrp: 60, price: null }, 0, 0],
  [{ mrp: 60, price: 70 }, 70, 0],
])('%j costs %d, with %d off', (item, price, discount) => {
  expect(itemFigures(item)).toMatchObject({ price, discount });
});

/**
 * Closing drops the items together with the visibility, so the modal gets undefined data in the
 * same render that hides it.
 */
function Owner() {
  const [items, setItems] = useState<SheetItem[] | undefined>([
    { product_name_hi: 'आटा', quantity: '3.0', mrp: 120, price: 99 },
    {},
  ]);
  return <OrderItemsModal visible={!!items} setVisible={() => setItems(undefined)} data={items} />;
}

test('lists the items, stays at a tap beside it, and leaves without showing "(0)"', async () => {
  await renderWithStore(<Owner />);
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  for (const text of ['के कार्ट आइटम्स(2)', 'आटा', 'Qty:3', 'Qty:0', '₹21 ऑफ', '₹99', '₹120']) {
    expect(screen.queryByText(text)).not.toBeNull();
  }
  fireEvent.press(screen.getByLabelText('बंद करें'));
  expect(screen.queryByText(/\(\d\)/)).toBeNull();
});
