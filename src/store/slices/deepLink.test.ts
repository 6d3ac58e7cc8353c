/*
 * Checks what each step removes: a new link clears the whole slice, an opened link loses just its
 * target, and null clears the kept parameters.
 */
import { stateAfter } from '../../../testing/state';
import * as link from './deepLink';

const toWallet = { nav_screen: 'Wallet', href: 'first' };
const toOrders = { nav_screen: 'Orders', href: 'second' };

test('a new link leaves nothing of the former one', () => {
  const state = stateAfter(
    link.setDeepLinkParams({ url: 'kept' }),
    link.setReferer({ referrerString: 'ad' }),
    link.setAppLinkClickId('c1'),
    link.setHashResult(toWallet),
    link.appLinkConfigured(),
    link.appLinkArrived('pl-app://orders'),
  );
  expect(state.deepLink).toEqual(stateAfter().deepLink);
});

test.each([
  ['the opened link loses its target', toWallet, { nav_screen: null, href: 'first' }],
  ['a newer link keeps its target', toOrders, toOrders],
])('%s', (_rule, held, expected) => {
  // In the first row the very same object is held and opened, which matters because the reducer
  // compares references.
  expect(
    stateAfter(link.setHashResult(held), link.appLinkOpened(toWallet)).deepLink.hashResult,
  ).toEqual(expected);
});

test('clearing the kept link leaves an empty record', () => {
  const state = stateAfter(link.setDeepLinkParams({ url: 'kept' }), link.setDeepLinkParams(null));
  expect(state.deepLink.deepLinkParams).toEqual({});
});
