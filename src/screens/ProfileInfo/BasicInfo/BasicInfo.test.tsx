/*
 * Checks the profile's helper functions by themselves, and then the closing of an account through
 * the rendered screen. The closing tests sign in, open the modal, choose a reason and submit it,
 * then compare the body that was sent with the leader's state in the store. They differ in how the
 * service answers: it accepts, refuses, or its answer is lost.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fetchMeWatchers } from '@/effects/fetchMe';
import { selectUser } from '@/store/slices/auth';

import { toasts } from '../../../../testing/feedback';
import { renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { addressLine, answerText, completionOf } from './facts';

const remote = withLocalService();
const CLOSE = '/leader/deactivate-leader-state';

test('the ring counts shown, required questions, and only null as unanswered', () => {
  const asked = (name: string, fields = {}) => ({ name, show_profile: true, ...fields });
  // Only the first three questions count, as a skippable or hidden one is left out. The empty
  // string and the absent answer count as given and null doesn't, so 2 of 3 make 66, rounded down.
  // Counting all five would give 40.
  const plDropDownOptions = [
    ...['empty', 'absent', 'open'].map((name) => asked(name)),
    asked('open', { is_skipable: true }),
    asked('open', { show_profile: false }),
  ];
  expect(completionOf({ plDropDownOptions, empty: '', open: null })).toBe(66);
  expect(completionOf({})).toBe(0);
});

test('answers and the address read as the profile shows them', () => {
  const options = [{ key: '34 years', value: 34, subOptions: [{ key: 'Inner', value: 35 }] }];
  const age = { name: 'age', component: 'CustomWheelPicker', options };
  // '34y' finds the option with the value 34. The value 35 exists only among the suboptions, so it
  // reads as empty, like null.
  expect(['34y', 35, null].map((one) => answerText({ age: one }, age))).toEqual([
    '34 years',
    '',
    '',
  ]);
  expect(addressLine({ address1: 'A', address2: '', landmark: ' ', pincode: 1, city: 'C' })).toBe(
    'A, C',
  );
});

/**
 * Returns a function rather than the state itself, so each call reads the store as it is then.
 */
async function openModal() {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen('EditBasicInfo', { effects: [fetchMeWatchers] });
  await act(remote.quiet);
  fireEvent.press(screen.getByText('Deactivate Account'));
  return () => selectUser(store.getState()).leader_state;
}

/**
 * Looked up anew at each use, since its disabled state changes as the reason is typed.
 */
const button = () => screen.getByRole('button', { name: 'Deactivate account' });

async function submit() {
  fireEvent.press(button());
  await act(remote.quiet);
}

test('another reason needs eleven characters, and is sent as typed', async () => {
  const state = await openModal();
  fireEvent.press(screen.getByText('Other reason'));
  // Twelve characters with the spaces but ten without, so the outer spaces don't count towards the
  // eleven. The next text has exactly eleven, and its spaces are still sent.
  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), ' 1234567890 ');
  expect(button()).toBeDisabled();
  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), ' 12345678901 ');
  await submit();
  expect(await remote.bodies(CLOSE)).toEqual([{ change_reason: ' 12345678901 ' }]);
  expect(state()).toBe('LEADER_DEACTIVATED');
});

test('a refused closing keeps the modal with its reason', async () => {
  const state = await openModal();
  await remote.fail('POST', CLOSE, 403);
  fireEvent.press(screen.getByText('Commission is low'));
  await submit();
  // What is sent is the reason's own code, not the label on the screen.
  expect(await remote.bodies(CLOSE)).toEqual([{ change_reason: 'less commission' }]);
  expect(screen.getByRole('radio', { name: 'Commission is low' })).toBeChecked();
  expect(state()).toBe('LEADER_APPROVED');
});

test('after a lost answer the record tells that the account is closed', async () => {
  const state = await openModal();
  // The record is closed before the request fails, as if the service had done the work and only
  // its answer got lost.
  await remote.setLeader('9000000000', { leader_state: 'LEADER_DEACTIVATED' });
  await remote.fail('POST', CLOSE, 504);
  fireEvent.press(screen.getByText('Commission is low'));
  await submit();
  // The new state comes from reading the record again, not from the failed request, so it may take
  // longer to arrive.
  await waitFor(() => expect(state()).toBe('LEADER_DEACTIVATED'));
  expect(toasts()).toHaveLength(1);
});
