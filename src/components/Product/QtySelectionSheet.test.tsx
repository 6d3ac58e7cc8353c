/*
 * Tests the quantity sheet together with the card that opens it, against a local service.
 * openSheet signs in, draws both, presses the size on the card and returns queries bound to the
 * sheet, so that the same text on the card is not matched by mistake.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { outbox } from '../../../testing/outbox';
import { product, soldOut } from '../../../testing/products';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { ProductCard } from './ProductCard';
import { QtySelectionSheet } from './QtySelectionSheet';

const remote = withLocalService();

/**
 * The last size is sold out, so one sheet has rows to choose and a row with the notify button.
 */
const dal = product(1, { children: [product(1), product(2), soldOut(3)] });

const CardAndSheet = () => (
  <>
    <ProductCard data={dal} />
    <QtySelectionSheet />
  </>
);

async function openSheet() {
  await remote.signIn();
  await renderScreen('Search', { draw: CardAndSheet });
  fireEvent.press(screen.getByText('1 किलो'));
  return within(screen.getByTestId('select_quanity_main_view'));
}

test('a tap on a row closes the sheet, and the card keeps that size', async () => {
  const sheet = await openSheet();
  fireEvent.press(sheet.getByText('2 किलो'));
  expect(screen.queryByText('सेलेक्ट करें')).toBeNull();
  expect(screen.getByText('दाल 2')).toBeTruthy();
});

test('a row shares its own size, and chooses nothing', async () => {
  const sheet = await openSheet();
  // Index 1 is the second row: the event must name its size while the card keeps the first.
  fireEvent.press(sheet.getAllByLabelText('शेयर करें')[1]!);
  await act(remote.quiet);
  expect(JSON.stringify(outbox('event'))).toContain('"product_name":"दाल 2"}');
  expect(screen.getByText('दाल 1')).toBeTruthy();
});

test('a failed notify request brings the button back', async () => {
  const sheet = await openSheet();
  await remote.fail('POST', '/leader/notify-for-oos');
  fireEvent.press(sheet.getByText('सूचित करें'));
  // This is checked without waiting, before the failure is shown; findByText then waits for the
  // button.
  expect(sheet.getByText('आपको सूचित किया जायेगा')).toBeTruthy();
  expect(await sheet.findByText('सूचित करें')).toBeTruthy();
});
