/*
 * Checks which variant counts as picked while the quantity sheet is opened, used and closed.
 */
import { stateAfter } from '../../../testing/state';
import {
  hideBottomSheet,
  selectPickedVariant,
  setDisplayId,
  showBottomSheet,
} from './qtySelection';

/**
 * Dispatched again at the end of the closing row, to show that reopening the same product does not
 * bring back SKU 7.
 */
const opened = showBottomSheet({ items: [], identifier: 'oil' });

test.each([
  ['before a pick', [opened], 'oil', undefined],
  ['after a pick', [opened, setDisplayId(7)], 'oil', 7],
  ['of another product', [opened, setDisplayId(7)], 'rice', undefined],
  [
    'once the sheet was closed',
    [opened, setDisplayId(7), hideBottomSheet(), opened],
    'oil',
    undefined,
  ],
])('the picked variant %s', (_case, actions, identifier, skuId) => {
  expect(selectPickedVariant(stateAfter(...actions), identifier)).toBe(skuId);
});
