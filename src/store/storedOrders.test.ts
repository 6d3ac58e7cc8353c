/*
 * Checks that stored orders survive overlapping changes and a storage that can't be read. The two
 * tests use different leaders, so orders left by one don't show up in the other.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { stores } from '@/platform/storage/stores';

import { forgetOrder, orderKeysOf, storedOrdersOf, storeOrder } from './storedOrders';

const orderOf = (order_id: number) => ({
  completion: { is_cod: 'NO', order_id } as const,
  details: null,
  storedAt: 1,
});

test('changes at the same moment lose none, and an order is forgotten by its id', async () => {
  // Started together, so that their rounds of reading and writing would overlap if they were not
  // queued.
  await Promise.all([
    storeOrder('1/a/b', orderOf(7)),
    storeOrder('1/a/b', orderOf(8)),
    storeOrder('2/a/b', orderOf(9)),
  ]);
  await forgetOrder('1/a/b', orderOf(7));
  expect(await storedOrdersOf('1/a/b')).toEqual([orderOf(8)]);
  expect(await orderKeysOf('1')).toEqual(['1/a/b']);
});

test('while the phone cannot read its storage, a new order is held, and wipes out no paid one', async () => {
  await storeOrder('3/a/b', orderOf(7));
  // Only reading fails. Writing still works, so a change that wrote regardless would wipe out
  // order 7.
  const getItem = () => Promise.reject(new Error('disk I/O'));
  const broken = jest.replaceProperty(stores, 'plain', { ...AsyncStorage, getItem });
  await storeOrder('3/a/b', orderOf(8));
  expect(await storedOrdersOf('3/a/b')).toEqual([orderOf(8)]);

  broken.restore();
  // This read first writes the held change onto the orders that are readable again. The next line
  // shows that order 8 reached the storage and not just memory.
  expect(await storedOrdersOf('3/a/b')).toEqual([orderOf(7), orderOf(8)]);
  expect(await AsyncStorage.getItem('unconfirmedOrders')).toContain('"order_id":8');
});
