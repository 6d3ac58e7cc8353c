/*
 * Runs the checks of `useLeaderGate` against a Redux store and compares their answers, the alert
 * and the suspension modal. `gateOf` puts the leader's state and the messages into the store
 * before it draws the hook, so the gate it returns already knows them. The approval test signs in
 * at the local service instead, since there the refusal itself has to bring in the new state.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { fetchMeWatchers } from '@/effects/fetchMe';
import { setTeamLeaderDetails } from '@/store/slices/auth';
import { setAppSettings } from '@/store/slices/configReducer';

import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { lastAlert } from '../../testing/feedback';
import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { useLeaderGate } from './useLeaderGate';

const remote = withLocalService();

const MESSAGES = {
  PAYMENT_DONE: 'done',
  PAYMENT_PENDING: 'pending',
  LEADER_SUSPENDED: 'suspended',
  CANNOT_USE_APP: 'cannot',
};

/**
 * Hands out the gate of the first drawing. Its functions keep the state they closed over, so what
 * is dispatched later doesn't change their answers.
 */
async function gateOf(leader_state: string, is_suspended: boolean, messages?: typeof MESSAGES) {
  const { store } = await startStore();
  store.dispatch(setTeamLeaderDetails({ leader_state, is_suspended, language: 'en' }));
  store.dispatch(setAppSettings({ LEADER_STATE_MESSAGES: messages }));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  return { store, gate: renderHook(useLeaderGate, { wrapper }).result.current };
}

// A refusal of `undefined` stands for no alert at all. `PAYMENT_REFUNDED` shares the pending
// message, while for `ZERO_PAYMENT` the flag decides: 'cannot' without it, 'suspended' with it.
test.each([
  // state, flagged as suspended, the alert of a refusal, may share, may use features
  ['LEADER_APPROVED', false, undefined, true, true],
  ['VACATIONING', false, undefined, true, true],
  ['VACATIONING_WITHOUT_COMMISSION', true, undefined, false, true],
  ['APPROVED', false, undefined, true, false],
  ['LEADER_SUSPENDED', false, undefined, false, false],
  ['PAYMENT_DONE', false, 'done', true, false],
  ['PAYMENT_PENDING', true, 'pending', false, false],
  ['PAYMENT_REFUNDED', false, 'pending', true, false],
  ['ZERO_PAYMENT', false, 'cannot', true, false],
  ['ZERO_PAYMENT', true, 'suspended', false, false],
])('%s, flagged %s', async (state, isFlagged, refusal, mayShare, mayUse) => {
  const { store, gate } = await gateOf(state, isFlagged, MESSAGES);

  expect(gate.canLeaderUseApp()).toBe(!refusal);
  expect(lastAlert()?.message).toBe(refusal);
  act(() => expect(gate.canShareShop()).toBe(mayShare));
  expect(store.getState().auth.showSuspensionModal).toBe(!mayShare);
  expect(gate.canUseFeature()).toBe(mayUse);
  // An extra state lets in even a leader whom the built-in list leaves out, such as one in
  // `APPROVED`.
  expect(gate.canUseFeature([state])).toBe(true);
});

test('a leader who was approved while the app is open is refused once at most', async () => {
  await remote.signIn({ leader_state: 'PAYMENT_DONE' });
  const { store } = await startStore(fetchMeWatchers);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useLeaderGate, { wrapper });
  await remote.setLeader(leaderPhones.approved, { leader_state: 'LEADER_APPROVED' });
  // The service knows of the approval, but the store still holds `PAYMENT_DONE`: this press is
  // refused, and its request fetches the new state.
  act(() => expect(result.current.canLeaderUseApp()).toBe(false));
  await act(remote.quiet);
  // `result.current` has to be read anew, as the gate of the earlier drawing would go on refusing.
  expect(result.current.canLeaderUseApp()).toBe(true);
});

test("without the service's messages a refusal is an empty alert with one button", async () => {
  (await gateOf('PAYMENT_PENDING', false)).gate.canLeaderUseApp();

  expect(lastAlert()).toMatchObject({ title: '', message: '', cancelable: true });
  expect(lastAlert()?.buttons).toHaveLength(1);
});
