/*
 * Renders the side menu against a local service and checks what it offers, where its entries lead
 * and what signing out leaves behind. Each test calls open, which signs a leader in before drawing
 * the screen, then presses texts and reads the shown route, the recorded events, the stored values
 * or the toasts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import { appVersion } from '@/platform/settings';
import { getText, setText } from '@/platform/storage';
import { selectUserToken } from '@/store/slices/auth';
import { successSyncUser } from '@/store/slices/configReducer';

import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { WalletDrawer } from './WalletDrawer';

const remote = withLocalService();

/**
 * The entries are found by their English texts, hence the default language; a test may still
 * override it, as fields is spread last.
 */
async function open(fields: LeaderUser = {}, appSettings = {}) {
  await remote.signIn({ language: 'en', ...fields });
  return renderScreen('Home', { draw: WalletDrawer, after: [successSyncUser({ appSettings })] });
}

test.each([
  [{}, {}, [true, true]],
  [{ leader_state: 'LEADER_SUSPENDED' }, { MULTILANG_DISABLED: null }, [false, true]],
  [{ position: 'LEADER' }, { MULTILANG_DISABLED: [appVersion] }, [false, false]],
])('%j under %j is offered leave and language: %j', async (fields, settings, expected) => {
  await open(fields, settings);
  // queryByText gives null for an absent text, where getByText would throw, so a hidden entry
  // becomes false.
  const shown = ['Take Vacation', 'Change Language'].map((text) => !!screen.queryByText(text));
  expect(shown).toEqual(expected);
});

test.each([
  ['LEADER_SUSPENDED', 'SupportTree', true],
  ['PAYMENT_PENDING', 'DynamicCMSListing', false],
])('support for a leader in %s is %s', async (leader_state, name, isReported) => {
  await open({ leader_state });
  fireEvent.press(screen.getByText('Customer Support'));
  expect(shownRoute().name).toBe(name);
  expect(JSON.stringify(outbox('event')).includes('Support Ticket Started')).toBe(isReported);
});

test('an information page opens without the token', async () => {
  await open();
  fireEvent.press(screen.getByText('Return Policy'));
  expect(shownRoute().params).toMatchObject({
    useToken: 'false',
    url: expect.stringMatching(/\/pages\/return-policy$/),
  });
});

test.each([
  [200, false, []],
  [404, false, []],
  [500, true, []],
  [503, true, ['Try again later']],
])('log-out answered with %d leaves the leader signed in: %s', async (status, stays, said) => {
  const store = await open();
  // Even an empty list is stored as a non-empty string, so Boolean below tells a kept value from a
  // removed one.
  await setText('CUSTOMERS_CONTACTS', '[]');
  await remote.fail('POST', '/leader/logout', status);
  // Two presses in a row must still send a single request, which the check of the bodies proves.
  fireEvent.press(screen.getByText('Log out'));
  fireEvent.press(screen.getByText('Log out'));
  await act(remote.quiet);

  expect(await remote.bodies('/leader/logout')).toEqual([{ tl_id: '' }]);
  const kept = [
    selectUserToken(store.getState()),
    await getText('user_token'),
    await getText('CUSTOMERS_CONTACTS'),
  ];
  expect(kept.map(Boolean)).toEqual([stays, stays, stays]);
  expect(toasts()).toEqual(said);
});
