import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { deviceInfo } from '@/platform/deviceInfo';
import { getText, USER_TOKEN } from '@/platform/storage';
import { getInstallationId } from '@/platform/uuid/installationId';
import { failureSyncUser, selectSyncStatus, successSyncUser } from '@/store/slices/configReducer';
import { setReferer } from '@/store/slices/deepLink';
import { resetRedux } from '@/store/storeActions';

import { toasts } from '../../../../testing/feedback';
import { outbox } from '../../../../testing/outbox';
import { openRoutes, renderScreen, shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

const remote = withLocalService();
const VERIFY = '/leader/verify-tl-user';
const phoneNumber = '9876543210';

const box = (index: number) => screen.getByTestId(`otp_input_${index}`);
const shownCode = () => [0, 1, 2, 3].map((index) => box(index).props.value).join('');
const receiveSms = (text: string) => act(() => DeviceEventEmitter.emit('smsArrived', text));
const eventNames = () => outbox('event').map(({ name }) => name);

async function open() {
  const store = await renderScreen('EnterOTP', {
    params: { phoneNumber },
    beneath: ['EnterPhone'],
    after: [setReferer({ hashResult: { data: { teamLeaderId: 7 } } })],
  });
  await act(async () => {});
  return store;
}

async function submitFor(reply: { status?: number; body: unknown }) {
  await remote.answer({ method: 'POST', path: VERIFY, ...reply });
  const store = await open();
  receiveSms('4821');
  fireEvent(box(3), 'submitEditing');
  fireEvent(box(3), 'submitEditing');
  return store;
}

const submitAccepted = async () => {
  const store = await submitFor({ body: { isDeviceVerified: true, token: 'session' } });
  await waitFor(() => expect(shownCode()).toBe(''));
  return store;
};

afterEach(() => jest.useRealTimers());

test('digits join the end of the code, and a pasted code takes its place, in any box', async () => {
  await open();
  const steps: [number, string, string][] = [
    [2, '4', '4'],
    [1, 'x', '4'],
    [0, '48', '48'],
    [0, '24', '482'],
    [0, 'Backspace', '48'],
    [1, '', '48'],
    [2, '2', '482'],
    [3, '1', '4821'],
    [3, '19', '4821'],
    [0, '7305', '7305'],
    [1, '39146', '9146'],
    [3, '20586', '2058'],
    [0, '2777', '2777'],
  ];
  for (const [index, text, code] of steps) {
    if (text === 'Backspace') fireEvent(box(index), 'keyPress', { nativeEvent: { key: text } });
    else fireEvent.changeText(box(index), text);
    expect([text, shownCode()]).toEqual([text, code]);
  }
});

test('the first SMS with four digits fills the boxes and submits nothing', async () => {
  await open();
  receiveSms('Welcome, 123!');
  receiveSms('Your code is 482199');
  receiveSms('Your code is 1111');
  expect(shownCode()).toBe('4821');
  expect(screen.getByTestId('enter_otp')).toBeEnabled();
});

test('a new code can be asked for every 30 seconds', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  await open();
  const resend = screen.getByRole('button', { name: 'दोबारा भेजें' });
  receiveSms('4821');

  act(() => jest.advanceTimersByTime(29_000));
  expect(screen.getByText('00:01')).toBeOnTheScreen();
  expect(resend).toBeDisabled();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:00')).toBeOnTheScreen();

  fireEvent.press(resend);
  expect(screen.getByText('00:30')).toBeOnTheScreen();
  expect(resend).toBeDisabled();
  expect(shownCode()).toBe('');
  jest.useRealTimers();
  await waitFor(async () => expect(await remote.outbox('sms')).toHaveLength(1));
});

test('an accepted code stores the session and leaves the gate to the sync', async () => {
  const store = await submitAccepted();

  expect(await getText(USER_TOKEN)).toBe('session');
  expect(await getText('showPLToPLWelcome')).toBe('true');
  expect(store.getState().auth.userToken).toBeNull();
  expect(selectSyncStatus(store.getState())).toBe('FETCHING');
  expect(eventNames().slice(-2)).toEqual(['Number Verified', 'Successful Login']);
  expect(await remote.bodies(VERIFY)).toMatchObject([
    {
      phone_number: phoneNumber,
      otp: '4821',
      uniqueDeviceId: 'android-id',
      user_type: 'NON_TC_USER',
      tracking_info: expect.stringMatching(
        /^{"referrer":{"installReferrer":.*},"teamLeaderId":7,"app_store":"google_play"}$/,
      ),
    },
  ]);
});

test('a device that tells nothing, or never answers, still signs in', async () => {
  jest.spyOn(deviceInfo, 'getNetwork').mockReturnValueOnce(new Promise(() => {}));
  jest.spyOn(deviceInfo, 'getUniqueId').mockRejectedValueOnce(new Error('No id.'));
  await submitAccepted();

  const [body] = (await remote.bodies(VERIFY)) as { device_info: string; uniqueDeviceId: string }[];
  expect(body?.uniqueDeviceId).toBe(await getInstallationId());
  expect(body?.device_info).toMatch(/"carrier":"","device":".*","os":"android","ip":"","ver":"1"/);
  expect(body?.device_info).not.toContain('unknown');
});

test('a failed sync brings a dialog, which runs the sync alone again and goes with a success', async () => {
  const store = await submitAccepted();
  const failSync = () => act(() => store.dispatch(failureSyncUser(new Error('Offline.'))));

  void failSync();
  void failSync();

  fireEvent.press(screen.getByText('फिर से कोशिश करें'));
  expect(screen.queryByText('फिर से कोशिश करें')).toBeNull();
  expect(selectSyncStatus(store.getState())).toBe('FETCHING');
  expect(await remote.bodies(VERIFY)).toHaveLength(1);
  void failSync();
  expect(screen.getByText('फिर से कोशिश करें')).toBeOnTheScreen();

  act(() => void store.dispatch(successSyncUser({})));
  expect(screen.queryByText('फिर से कोशिश करें')).toBeNull();
});

test('a session that the sync finds refused leads back to the number', async () => {
  const store = await submitAccepted();
  act(() => void store.dispatch(resetRedux()));
  expect(openRoutes()).toEqual(['EnterPhone']);
  expect(screen.queryByText('फिर से कोशिश करें')).toBeNull();
});

test.each([
  ['a wrong code', 400, { message: 'Wrong.' }, []],
  ['a refused call', 403, {}, ['कृपया फिर से प्रयास करे']],
  ['a service that is down', 503, { message: 'Unavailable' }, ['कृपया फिर से प्रयास करे']],
  ['a call without a session', 401, { message: 'Unauthorized' }, ['कृपया फिर से प्रयास करे']],
  ['"verified" without a token', 200, { isDeviceVerified: true }, ['कृपया फिर से प्रयास करे']],
])('%s empties the boxes and signs nobody in', async (_, status, body, shown) => {
  await submitFor({ status, body });
  await waitFor(() => expect(shownCode()).toBe(''));

  expect(toasts()).toEqual(shown);
  expect(await getText(USER_TOKEN)).toBeNull();
  expect(eventNames()).not.toContain('Successful Login');
});

test('a device that is held back goes to the check by call, with no way back', async () => {
  const teamLeader = { phone_number: phoneNumber };
  await submitFor({ body: { token: 'early', ivrSessionId: 'call-1', teamLeader } });

  await waitFor(() => expect(openRoutes()).toEqual(['TwoFactorAuth']));
  expect(shownRoute().params).toEqual({
    ivrSessionId: 'call-1',
    newTcUser: false,
    phone_number: phoneNumber,
    callingLimitExceed: null,
  });
  expect(await getText(USER_TOKEN)).toBeNull();
});
