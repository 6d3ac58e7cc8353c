/*
 * Signs in twice through `dropFormerLeader` and checks what the second sign-in leaves behind in
 * the store and on the device.
 */
import { createAction } from '@reduxjs/toolkit';

import { getData, getText, setData, setText } from '@/platform/storage';
import { setSelectedContact } from '@/store/slices/customer';

import { settle, startStore } from '../../testing/store';
import { every } from './handlers';
import { dropFormerLeader } from './leaderChange';

const signedIn = createAction<string | number>('SIGNED_IN');
const customer = { user_id: 7 };

test.each([
  ['the same leader, with the id as text', '1', customer],
  ['another leader', 2, undefined],
])('the chosen customer after %s', async (_who, nextId, kept) => {
  const { store } = await startStore([every(signedIn, ({ payload }) => dropFormerLeader(payload))]);
  // Nothing is dropped here: no last leader is stored yet, so only the id 1 is written. The
  // customer is set afterwards and meets just the second sign-in.
  store.dispatch(signedIn(1));
  store.dispatch(setSelectedContact(customer));
  await setData('selectedContact', customer);
  await setText('payment_done', 'true');
  await settle();

  store.dispatch(signedIn(nextId));
  await settle();

  expect(store.getState().customer.selectedContact ?? undefined).toEqual(kept);
  expect(await getData('selectedContact')).toEqual(kept);
  // This mark stays even when the leader changes, as it is not among the keys removed with a
  // former leader.
  expect(await getText('payment_done')).toBe('true');
});
