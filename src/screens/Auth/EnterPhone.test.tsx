import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getText, setText } from '@/platform/storage';

import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const GET_CODE = '/leader/get-otp-v2';

const field = () => screen.getByTestId('enter_phone');
const button = () => screen.getByTestId('enter_phone_move');

async function openAndType(text: string) {
  const store = await renderScreen('EnterPhone');
  fireEvent.changeText(field(), text);
  return store;
}

test.each([
  ['9876543210', '9876543210', true],
  ['+91987-654', '987654', false],
  ['+91 98765 43210', '9876543210', true],
  ['919876543210', '9876543210', true],
  ['098765-43210', '9876543210', true],
  ['9198765432', '9198765432', true],
  ['+9198765432', '98765432', false],
  ['987654321', '987654321', false],
  ['0987654321', '0987654321', false],
  ['98765 4321', '98765 4321', false],
])('typing %s leaves %s; may proceed: %s', async (typed, held, mayProceed) => {
  await openAndType(typed);
  expect(field()).toHaveDisplayValue(held);
  expect(button().props.accessibilityState.disabled).toBe(!mayProceed);
});

test('a full field takes no further key, wherever the cursor stands', async () => {
  await openAndType('9876543210');
  fireEvent.changeText(field(), '98776543210');
  expect(field()).toHaveDisplayValue('9876543210');
});

test.each([
  [null, 'true'],
  ['true', null],
])('one code is asked for; newly created: %s, first mark: %s', async (newlyCreated, mark) => {
  if (newlyCreated) await setText('newlyCreatedUser', newlyCreated);
  const store = await openAndType('9876543210');
  fireEvent(field(), 'submitEditing');
  fireEvent(field(), 'submitEditing');

  await waitFor(() => expect(shownRoute().name).toBe('EnterOTP'));
  expect(shownRoute().params).toEqual({ phoneNumber: '9876543210', new_leader: true });
  expect(await remote.bodies(GET_CODE)).toEqual([
    { phone_number: '9876543210', isDebug: false, trackingInfo: {}, source: 'app' },
  ]);
  expect(store.getState().auth.phone_number).toBe('9876543210');
  expect(await getText('isUserLoggedInFirst')).toBe(mark);
  expect(outbox('event')).toMatchObject([
    { name: 'Number Entered', payload: { source: 'Manually', number: '9876543210' } },
  ]);
});

test.each([
  [400, { message: 'No such number' }],
  [400, {}],
  [403, {}],
  [412, {}],
  [500, {}],
  [503, {}],
])('after status %i with %j: one message, and no code screen', async (status, body) => {
  await remote.fail('POST', GET_CODE, status, body);
  const store = await openAndType('9876543210');
  fireEvent.press(button());
  expect(button()).toBeBusy();

  await waitFor(() => expect(button()).not.toBeBusy());
  expect(shownRoute().name).toBe('EnterPhone');
  expect(outbox('event')).toEqual([]);
  expect(toasts()).toHaveLength(store.getState().snackbar.shouldShow ? 0 : 1);
});
