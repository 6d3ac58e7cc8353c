import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const { api, as, remote } = withRooms();

const askForCode = (phone_number: string) => api().post('/leader/get-otp-v2', { phone_number });
const verify = (phone_number: string, otp: string, more = {}) =>
  api().post('/leader/verify-tl-user', { phone_number, otp, uniqueDeviceId: 'moto', ...more });

async function signIn(phone: string, more = {}) {
  await askForCode(phone);
  return (await verify(phone, await remote().lastCode(), more)).data;
}

test('the code from the SMS signs in only its own number, and again after a lost answer', async () => {
  expect((await askForCode('9812345678')).data.new_leader).toBe(true);
  const code = await remote().lastCode();

  expect(await verify('9812345678', '0000')).toMatchObject({
    status: 400,
    data: { message: expect.stringContaining('OTP') },
  });
  expect((await verify(leaderPhones.approved, code)).status).toBe(400);
  expect((await verify(leaderPhones.approved, '')).status).toBe(400);

  const { token } = (await verify('9812345678', code)).data;
  expect((await api(token).get('/leader/me')).data.phone_number).toBe('9812345678');

  expect((await verify('9812345678', code, { uniqueDeviceId: 'other' })).status).toBe(400);
  expect((await verify('9812345678', code)).status).toBe(200);
  expect((await verify('9812345678', code)).status).toBe(400);
});

test('signing out ends that session and no other', async () => {
  const leaving = await as(leaderPhones.approved);
  const staying = await as(leaderPhones.approved);
  await leaving.post('/leader/logout');

  expect((await leaving.get('/leader/setup-3')).status).toBe(401);
  expect((await staying.get('/leader/me')).status).toBe(200);
});

test('without a token the boot parameters come, but no leader', async () => {
  const { data } = await api().get('/leader/setup-3');
  expect(data.appSettings).toBeDefined();
  expect(data.meResponse).toBeUndefined();
  expect((await api().get('/leader/me')).status).toBe(401);
  expect((await api('constructor').get('/leader/me')).status).toBe(401);
});

describe('verification by call', () => {
  const phone_number = leaderPhones.verifiedByCall;
  const statusOf = (ivrSessionId: string, number: string = phone_number) =>
    api().get('/leader/device-verification/ivr-session-status', {
      params: { ivrSessionId, phone_number: number },
    });
  const callAgain = async (ivrSessionId: string) =>
    (await api().post('/leader/device-verification/retry', { ivrSessionId, phone_number })).data;

  test('a token comes only once the call is accepted, and the device is then known', async () => {
    const { token, ivrSessionId } = await signIn(phone_number);
    expect(token).toBeUndefined();
    expect((await statusOf(ivrSessionId)).data).toEqual({ is_device_verified: 'PENDING' });

    await remote().answerCall(phone_number);
    const accepted = (await statusOf(ivrSessionId)).data;
    expect((await api(accepted.token).get('/leader/me')).data.phone_number).toBe(phone_number);
    expect((await statusOf(ivrSessionId, leaderPhones.approved)).status).toBe(400);
    expect(await callAgain(ivrSessionId)).toEqual({ message: 'Device is already verified' });

    expect((await signIn(phone_number)).isDeviceVerified).toBe(true);
    expect((await signIn(phone_number, { uniqueDeviceId: 'other' })).isDeviceVerified).toBe(false);
  });

  test('declining answers the newest call, and gives no token', async () => {
    const first = await signIn(phone_number);
    const second = await callAgain(first.ivrSessionId);
    await remote().answerCall(phone_number, false);
    expect((await statusOf(second.ivrSessionId)).data).toEqual({ is_device_verified: 'REJECTED' });
  });

  test('after three calls in vain there is no fourth, not even with a new code', async () => {
    const { ivrSessionId } = await signIn(phone_number);
    await callAgain(ivrSessionId);
    expect(await callAgain(ivrSessionId)).toHaveProperty('ivrSessionId');

    const lockout = { callingLimitExceed: 'wait_for_1_hour' };
    expect(await callAgain(ivrSessionId)).toEqual(lockout);
    expect(await signIn(phone_number)).toMatchObject({ ...lockout, isDeviceVerified: false });
  });

  test("a build that asks for it has any leader's second device checked", async () => {
    const from = async (uniqueDeviceId: string, enable_device_verification: boolean) =>
      (await signIn(leaderPhones.approved, { uniqueDeviceId, enable_device_verification }))
        .isDeviceVerified;
    expect([await from('a', true), await from('b', true), await from('c', false)]).toEqual([
      true,
      false,
      true,
    ]);
  });
});
