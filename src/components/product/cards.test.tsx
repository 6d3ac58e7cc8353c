/*
 * Tests the product cards inside a rendered screen with a store, covering size choice, sharing,
 * opening and notify requests. `show` signs a leader in and draws one card; the tests then press
 * texts, send store actions or swap the card's properties, and look at shared messages, tracked
 * events and routes. QtySelectionSheet isn't drawn here, so choosing and closing are dispatched by
 * hand. Sharing is replaced by a spy, so no press opens WhatsApp.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactElement, useEffect, useState } from 'react';

import type { LeaderUser } from '@/api/records/leader';
import * as sharing from '@/components/sharing/shareOnWhatsapp';
import { productsWatchers } from '@/effects/products';
import { getOosSkusSuccess } from '@/store/slices/products';
import { hideBottomSheet, setDisplayId } from '@/store/slices/qtySelection';

import { lastAlert } from '../../../testing/feedback';
import { product, soldOut } from '../../../testing/products';
import { openRoutes, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { CompactProductCard } from './CompactProductCard';
import { HorizontalProductCard } from './HorizontalProductCard';
import { ProductCard } from './ProductCard';

const remote = withLocalService();

const NOTIFY = 'सूचित करें';
const NOTIFIED = 'आपको सूचित किया जायेगा';
const SHARE = 'शेयर करें';
/**
 * The second size has its own MRP, so a message shows whose values it used.
 */
const inTwoSizes = product(1, { children: [product(1), product(2, { mrp: '300' })] });

const trackEvent = jest.fn();
/**
 * Flattens the argument lists; a share passes one argument, so the length is the number of shares
 * so far.
 */
const shares = () => jest.mocked(sharing.shareOnWhatsapp).mock.calls.flat();

// trackEvent is shared by the whole module, so without the clear the calls of an earlier test
// would be counted again.
beforeEach(() => {
  trackEvent.mockClear();
  jest.spyOn(sharing, 'shareOnWhatsapp').mockResolvedValue();
});

/** `recycle` hands the same mounted card other properties, as a long list does. */
async function show(first: ReactElement, leader: LeaderUser = {}) {
  let setCard: (card: ReactElement) => void;
  function Row() {
    // The element lives in state: a new one of the same component keeps the mounted instance with
    // its own state, and changes only the properties.
    const [card, set] = useState(first);
    useEffect(() => {
      setCard = set;
    }, []);
    return card;
  }
  await remote.signIn({ app_share_app_link: 'https://shop.example', name: 'Sunita', ...leader });
  const store = await renderScreen('Search', { draw: Row, effects: [productsWatchers] });
  // `void` drops what dispatch returns, so act stays synchronous.
  const send = (action: Parameters<typeof store.dispatch>[0]) =>
    act(() => void store.dispatch(action));
  return { store, send, recycle: (card: ReactElement) => act(() => setCard(card)) };
}

test('a picked size is shown, shared and opened, also after the sheet has closed', async () => {
  const { store, send } = await show(
    <ProductCard
      data={inTwoSizes}
      index={4}
      routeName="Search"
      trackEvent={trackEvent}
      sharingTemplate="__leaderName: __mrp"
      sharingLink="link of the first size"
    />,
  );
  fireEvent.press(screen.getByText('1 किलो'));
  expect(store.getState().qtySelection).toMatchObject({ visible: true, identifier: 'dal 1' });
  // Choosing and then closing is the order the sheet uses. Closing forgets the choice in the
  // store, so the card must have kept it.
  send(setDisplayId(40002));
  send(hideBottomSheet());

  fireEvent.press(screen.getByText(SHARE));
  fireEvent.press(screen.getByText('दाल 2'));
  // The 300 and the slug dal-2 come from the picked size. The given sharingLink belongs to the
  // first size, so the link is built from the shop link instead.
  expect(shares()).toEqual([
    {
      message:
        'Sunita: 300\nhttps://shop.example?app_screen=ProductDetails&slug=dal-2&channel=pl_product_share',
      image: 'https://pictures.example/2.png',
    },
  ]);
  expect(shownRoute()).toEqual({
    name: 'ProductDetails',
    params: { slug: 'dal-2', fromScreen: 'Search' },
  });
  // Both sizes cost 199, and position is the index 4 given to the card.
  const price = { price_tl_single_buy: '199', position: 4 };
  expect(trackEvent.mock.calls).toEqual([
    ['Product Bundle', { sku_id: '40001', product_name_hi: 'दाल 1', ...price }],
    ['Product Share', { sku_id: '40002', product_name: 'दाल 2', ...price }],
    [
      'Product Clicked',
      { sku_id: '40002', product_name: 'दाल 2', product_price: '199', position: 4 },
    ],
  ]);
});

test('a disabled card opens nothing, nor does a lone size; it still shares', async () => {
  const { store } = await show(<ProductCard disabled data={product(1)} trackEvent={trackEvent} />);
  // The name would open the product and a choice of sizes the sheet; here both presses must do
  // nothing.
  ['दाल 1', '1 किलो', SHARE].forEach((text) => fireEvent.press(screen.getByText(text)));

  expect(shownRoute().name).toBe('Search');
  expect(store.getState().qtySelection.visible).toBe(false);
  expect(trackEvent.mock.calls.map(([name]) => name)).toEqual(['Product Share']);
  expect(shares()[0]?.message).toContain('Pelorin Price - 199');
});

test('a double tap shares once, and a later tap shares again', async () => {
  await show(<ProductCard data={product(1)} trackEvent={trackEvent} />);
  // The fake clock starts after the screen is up; advancing it moves Date along with the timers.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  // The numbers are pauses before a press: the presses fall at 0, 250 and 3250 ms, and the second
  // is swallowed.
  const sharedSoFar = [0, 250, 3000].map((pause) => {
    jest.advanceTimersByTime(pause);
    fireEvent.press(screen.getByText(SHARE));
    return shares().length;
  });
  jest.useRealTimers();

  expect(sharedSoFar).toEqual([1, 1, 2]);
  // The swallowed press isn't tracked either.
  expect(trackEvent).toHaveBeenCalledTimes(2);
});

test('a leader who has not paid is told why, and shares nothing', async () => {
  await show(<ProductCard data={product(1)} trackEvent={trackEvent} />, {
    leader_state: 'PAYMENT_PENDING',
  });
  fireEvent.press(screen.getByText(SHARE));
  expect(lastAlert()).toBeDefined();
  expect([...shares(), ...trackEvent.mock.calls]).toEqual([]);
});

test('a recycled row forgets the picked size', async () => {
  const { send, recycle } = await show(<ProductCard data={inTwoSizes} index={0} />);
  fireEvent.press(screen.getByText('1 किलो'));
  send(setDisplayId('40002'));
  send(hideBottomSheet());
  // Same data, another index: the changed position alone must reset the choice.
  recycle(<ProductCard data={inTwoSizes} index={12} />);
  expect(screen.getByText('दाल 1')).toBeOnTheScreen();
});

test('a late notify reply marks its own product, not the next one in the row', async () => {
  const { recycle, send } = await show(<ProductCard data={soldOut(1)} index={0} />);
  await remote.fail('GET', '/leader/get-oos-sku');
  fireEvent.press(screen.getByText(NOTIFY));
  // This card doesn't promise at the press, unlike the tiles in the next test.
  expect(screen.queryByText(NOTIFIED)).toBeNull();
  // The card takes product 2 before the test has waited for the answer to product 1.
  recycle(<ProductCard data={soldOut(2)} index={9} />);
  await act(remote.quiet);

  // Finding the button here proves that the reply for product 1 didn't mark product 2.
  fireEvent.press(screen.getByText(NOTIFY));
  await act(remote.quiet);
  recycle(<ProductCard data={soldOut(1)} index={0} />);
  expect(screen.getByText(NOTIFIED)).toBeOnTheScreen();
  // An empty list in the store takes the mark away again.
  send(getOosSkusSuccess([]));
  expect(screen.getByText(NOTIFY)).toBeOnTheScreen();
});

test.each([CompactProductCard, HorizontalProductCard])(
  'a tile promises at the press, and takes it back when the service refuses (%#)',
  async (Tile) => {
    await show(<Tile data={soldOut(1)} />);
    // Set up before the press: the promise is shown without waiting, and the 403 brings the button
    // back.
    await remote.fail('POST', '/leader/notify-for-oos', 403);
    fireEvent.press(screen.getByText(NOTIFY));
    expect(screen.getByText(NOTIFIED)).toBeOnTheScreen();
    await act(remote.quiet);
    expect(screen.getByText(NOTIFY)).toBeOnTheScreen();
  },
);

test('a bare tile still shares, and can take the place of its screen', async () => {
  // With an empty size and a commission of 0, no commission is drawn and the share control is the
  // one button left.
  const bare = product(1, { grammage: '', price_tl_commission: 0 });
  await show(<HorizontalProductCard data={bare} navigateMethod="replace" sharingLink="LINK" />);
  expect(screen.queryByText(/कमीशन/)).toBeNull();
  expect(screen.getAllByRole('button')).toHaveLength(1);

  fireEvent.press(screen.getByLabelText(SHARE));
  fireEvent.press(screen.getByText('दाल 1'));
  // With a link but no template, the message is just the line break and the link.
  expect(shares()[0]?.message).toBe('\nLINK');
  // `replace` puts the product in the place of Search, so Home lies directly beneath it.
  expect(openRoutes()).toEqual(['Home', 'ProductDetails']);
});
