import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import { leaderWatchers } from '@/effects/leader';
import { viewCartLiteSuccess } from '@/store/slices/cart';
import { setSelectedContact } from '@/store/slices/customer';

import { type Sku, skuBySlug } from '../service/catalogue/shelves';
import { carts } from '../service/neighbourhood/carts';
import { gatewayData } from './payment';
import { renderScreen } from './screen';
import type { withLocalService } from './service';
import { tellEveryStore } from './store';

export const ASHA = 70001;
export const IMRAN_WITH_CASHBACK = 70005;

export const ghee = skuBySlug('kolhu-desi-ghee-500ml') as Sku;
export const smallGhee = skuBySlug('sunehri-desi-ghee-200ml') as Sku;
export const largeSack = skuBySlug('sunehri-chakki-atta-10kg') as Sku;

export const orderButton = () => screen.getAllByTestId('place-order').at(-1)!;

export const drawCart = () =>
  renderScreen('ConfirmOrder', {
    also: ['CouponScreen', 'PlaceOrderSuccess'],
    after: gatewayData,
    effects: [leaderWatchers],
  });

type Scene = { userId?: number; skus?: Sku[]; leader?: LeaderUser };

/** The cart page against the local service, for the tests of its three screens. */
export function withCart(remote: ReturnType<typeof withLocalService>) {
  /** Chooses the customer, with one unit of each product in the cart. */
  function choose(userId: number, skus: Sku[]) {
    const result = skus.map(({ id, mrp }) => ({ sku_id: id, quantity: 1, price: mrp }));
    remote.ledger.open(carts)[userId] = result.map((line) => ({ ...line }));
    tellEveryStore(
      setSelectedContact({ user_id: userId }),
      viewCartLiteSuccess({ result }, userId),
    );
  }

  return {
    choose,
    async openCart({ userId = ASHA, skus = [ghee], leader }: Scene = {}) {
      await remote.signIn({ language: 'en', ...leader });
      choose(userId, skus);
      const store = await drawCart();
      await waitFor(orderButton);
      await act(remote.quiet);
      return store;
    },
    async press(control: Parameters<typeof fireEvent.press>[0]) {
      fireEvent.press(control);
      await act(remote.quiet);
    },
  };
}
