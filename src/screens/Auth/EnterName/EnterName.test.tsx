import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getText, IS_NEW_USER, SHOW_IJ_FLOW, SHOW_WALK_THROUGH } from '@/platform/storage';
import { selectSyncStatus, setAppSettings } from '@/store/slices/configReducer';

import { leaderPhones } from '../../../../service/neighbourhood/leaderPhones';
import { toasts } from '../../../../testing/feedback';
import { outbox } from '../../../../testing/outbox';
import { renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

const remote = withLocalService();
const REGISTER = '/leader/update-leader-name';
const OPT_IN = '/leader/opt-whatsapp';
const NAME_CHECK = /Special characters/;

const field = () => screen.getByTestId('enter_name_field');
const button = () => screen.getByRole('button', { name: /Proceed/ });
const submit = () => fireEvent(field(), 'submitEditing');
const typeCode = (code: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Enter coupon code'), code);

async function openAndType(name: string, SHOW_SIGNUP_CODE?: boolean) {
  await remote.signIn({ phone_number: leaderPhones.newcomer, language: 'en' });
  const store = await renderScreen('EnterName', { after: [setAppSettings({ SHOW_SIGNUP_CODE })] });
  fireEvent.changeText(field(), name);
  return store;
}

afterEach(() => jest.useRealTimers());

test.each([
  { typed: 'Al', mayProceed: true, error: false },
  { typed: 'Alम', mayProceed: true, error: false, held: 'Al' },
  { typed: ' A ', mayProceed: false, error: false },
  { typed: 'A1', mayProceed: false, error: false },
  { typed: 'Al1', mayProceed: false, error: true },
  { typed: "D'Souza", mayProceed: false, error: true },
])('the name $typed', async ({ typed, mayProceed, error, held = typed }) => {
  await openAndType(typed);
  expect(field()).toHaveDisplayValue(held);
  expect(button().props.accessibilityState.disabled).toBe(!mayProceed);
  expect(screen.queryByText(NAME_CHECK) !== null).toBe(error);
});

test('a pasted name in another script is refused with a reason', async () => {
  await openAndType('मीना देवी');
  submit();
  expect(await screen.findByText(NAME_CHECK)).toBeOnTheScreen();
  expect(await remote.bodies(REGISTER)).toEqual([]);
});

test('leaving the field reports the name only once it has settled', async () => {
  await openAndType('');
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  fireEvent.changeText(field(), 'Meena');
  fireEvent(field(), 'blur');
  act(() => jest.advanceTimersByTime(1000));
  fireEvent(field(), 'blur');
  expect(outbox('event')).toMatchObject([{ name: 'Name Entered', payload: { name: 'Meena' } }]);
});

test('an accepted name starts the first days, whatever becomes of the opt-in', async () => {
  await remote.fail('POST', OPT_IN);
  const store = await openAndType('Meena Devi ');
  expect(screen.queryByText('I have a referral code')).toBeNull();
  fireEvent.press(screen.getByText('Subscribe for updates on WhatsApp'));
  submit();

  await waitFor(() => expect(selectSyncStatus(store.getState())).toBe('FETCHING'));
  submit();
  await waitFor(async () => expect(await remote.bodies(OPT_IN)).toEqual([{ whatsapp_opt: false }]));
  expect(button()).toBeBusy();
  expect(await remote.bodies(REGISTER)).toEqual([
    {
      phone_number: leaderPhones.newcomer,
      name: 'Meena Devi',
      isDebug: false,
      code: '',
      gender: '',
    },
  ]);
  expect(outbox('event').map(({ name }) => name)).toEqual([
    'Name Submit',
    'Successful Registration',
  ]);
  for (const key of [IS_NEW_USER, SHOW_IJ_FLOW, SHOW_WALK_THROUGH]) {
    expect(await getText(key)).toBe('true');
  }
});

test.each([400, 403])('a name refused with status %i is no registration', async (status) => {
  await remote.fail('POST', REGISTER, status);
  await openAndType('Meena');
  submit();
  await waitFor(() => expect(button()).not.toBeBusy());

  expect(outbox('event')).toEqual([]);
  expect(await remote.bodies(OPT_IN)).toEqual([]);
  expect(await getText(SHOW_IJ_FLOW)).toBeNull();
});

test('a wrong referral code holds the name back until it is mended; then one is sent', async () => {
  const store = await openAndType('Meena', true);
  fireEvent.press(screen.getByText('I have a referral code'));
  expect(button()).toBeDisabled();

  await remote.fail('POST', '/leader/verify-signup-code', 400);
  for (const code of ['REFUSED', 'NOBODY']) {
    typeCode(code);
    submit();
    await screen.findByText('Check coupon code');
    expect(button()).toBeDisabled();
  }
  expect(toasts()).toEqual([]);

  typeCode('SUNITA10');
  expect(screen.queryByText('Check coupon code')).toBeNull();
  submit();
  submit();
  await waitFor(() => expect(selectSyncStatus(store.getState())).toBe('FETCHING'));
  expect(await remote.bodies('/leader/verify-signup-code')).toHaveLength(3);
  expect(await remote.bodies(REGISTER)).toMatchObject([{ code: 'SUNITA10' }]);
});

test.each([
  [503, ['Try again later']],
  // Of these the client tells.
  [500, []],
  [429, []],
])(
  'a referral code that a %i left unchecked is not called wrong, and counts at the next press',
  async (status, told) => {
    await openAndType('Meena', true);
    fireEvent.press(screen.getByText('I have a referral code'));
    typeCode('SUNITA10');
    await remote.fail('POST', '/leader/verify-signup-code', status);
    submit();
    await waitFor(() => expect(button()).toBeBusy());
    await waitFor(() => expect(button()).not.toBeBusy());
    expect(toasts()).toEqual(told);
    expect(screen.queryByText('Check coupon code')).toBeNull();
    expect(await remote.bodies(REGISTER)).toEqual([]);

    submit();
    await waitFor(async () =>
      expect(await remote.bodies(REGISTER)).toMatchObject([{ code: 'SUNITA10' }]),
    );
  },
);
