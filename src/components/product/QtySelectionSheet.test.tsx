/*
 * Tests the size sheet together with a product card, since the two meet in the store. openSheet
 * signs in, draws both on one screen and opens the sheet with a tap on the card's size. The tests
 * then press inside the sheet and look at what the card, the outbox or the toasts show.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { product, soldOut } from '../../../testing/products';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { HorizontalProductCard } from './HorizontalProductCard';
import { ProductCard } from './ProductCard';
import { QtySelectionSheet } from './QtySelectionSheet';
import type { CardProps } from './useCardActions';

const remote = withLocalService();

/**
 * Three sizes, the last sold out: its row has a notify button where the others have a share
 * button.
 */
const dal = product(1, { children: [product(1), product(2), soldOut(3)] });

async function openSheet(Card: ComponentType<CardProps> = ProductCard) {
  const CardAndSheet = () => (
    <>
      <Card data={dal} />
      <QtySelectionSheet />
    </>
  );
  await remote.signIn();
  await renderScreen('Search', { draw: CardAndSheet });
  fireEvent.press(screen.getByText('1 किलो'));
  // Queries stay within the sheet, because the card behind it shows some of the same texts.
  return within(screen.getByTestId('select_quanity_main_view'));
}

test('a tap on a row closes the sheet, and the card keeps that size', async () => {
  const sheet = await openSheet();
  fireEvent.press(sheet.getByText('2 किलो'));
  expect(screen.queryByText('सेलेक्ट करें')).toBeNull();
  expect(screen.getByText('दाल 2')).toBeTruthy();
});

test.each([
  ['row', ProductCard],
  ['tile', HorizontalProductCard],
])('from a sold-out size a %s finds back to one in stock', async (_kind, Card) => {
  const sheet = await openSheet(Card);
  fireEvent.press(sheet.getByText('3 किलो'));
  expect(screen.getByText('यह प्रोडक्ट स्टॉक में नहीं है')).toBeTruthy();
  // The sheet has closed, so this text now stands on the card's chooser, and pressing it opens the
  // sheet again.
  fireEvent.press(screen.getByText('3 किलो'));
  fireEvent.press(screen.getByText('2 किलो'));
  expect(screen.getByText('दाल 2')).toBeTruthy();
});

test('a row shares its own size, and chooses nothing', async () => {
  const sheet = await openSheet();
  // Index 1 is the second size; the card's own share button lies outside the sheet and isn't
  // counted.
  fireEvent.press(sheet.getAllByLabelText('शेयर करें')[1]!);
  await act(remote.quiet);
  // The closing brace demands that the name is the last property of its object.
  expect(JSON.stringify(outbox('event'))).toContain('"product_name":"दाल 2"}');
  expect(screen.getByText('दाल 1')).toBeTruthy();
});

test('a failed notify request brings the button back, and is told', async () => {
  const sheet = await openSheet();
  // The failure is set up before the press. The promise must show at once, while findByText waits
  // until it is withdrawn.
  await remote.fail('POST', '/leader/notify-for-oos');
  fireEvent.press(sheet.getByText('सूचित करें'));
  expect(sheet.getByText('आपको सूचित किया जायेगा')).toBeTruthy();
  expect(await sheet.findByText('सूचित करें')).toBeTruthy();
  expect(toasts()).toEqual(['कुछ देर बाद प्रयास करें']);
});
