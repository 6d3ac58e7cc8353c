import { randomInt } from 'node:crypto';

import type {
  loginRefresh,
  logoutLeader,
  retryDevice,
  sendOtpToUser,
  verifyOtpForLogin,
} from '../../src/api/signIn';
import { defineBook, type Ledger } from '../ledger';
import { findCall, placeCall } from '../neighbourhood/calls';
import { sayTo } from '../neighbourhood/language';
import { type Leader, leaderByPhone, leaders } from '../neighbourhood/leaders';
import { closeSession, openSession } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { textOf } from './input';

/** By phone number: the last code sent, and the device that has used it. */
const codes = defineBook<Record<string, { code: string; usedOn?: string }>>('codes', () => ({}));

function phoneNumberOf(value: unknown) {
  const number = textOf(value);
  return /^[1-9]\d{9}$/.test(number) ? number : refuse(400, 'कृपया सही मोबाइल नंबर डालें');
}

const recordOf = (ledger: Ledger, number: string) => ledger.open(leaders)[number]?.record;

/** A code is good once, and once more on the same device: the first answer may have been lost. */
function spendCode(
  ledger: Ledger,
  number: string,
  { otp, uniqueDeviceId }: Record<string, unknown>,
) {
  const sent = ledger.open(codes)[number];
  const device = textOf(uniqueDeviceId);
  if (sent?.code !== textOf(otp) || (sent.usedOn ?? device) !== device) {
    const say = sayTo(recordOf(ledger, number));
    refuse(400, say('OTP ग़लत है, कृपया दोबारा डालें', 'The OTP is wrong, please enter it again'));
  }
  if (sent.usedOn === undefined) sent.usedOn = device;
  else delete ledger.open(codes)[number];
}

const callOf = (ledger: Ledger, { ivrSessionId, phone_number }: Record<string, unknown>) =>
  findCall(ledger, ivrSessionId, phone_number) ?? refuse(400, 'यह वेरिफिकेशन कॉल नहीं मिली');

function needsCall({ record, devices }: Leader, device: string, appAsksForIt: boolean) {
  if (devices.includes(device)) return false;
  return record.verify_device_by_call === true || (appAsksForIt && devices.length > 0);
}

export const signInRoutes: ApiRoute[] = [
  post<typeof sendOtpToUser>('/leader/get-otp-v2').answer(({ ledger, phone, body }) => {
    const number = phoneNumberOf(body.phone_number);
    const record = recordOf(ledger, number);
    const code = String(randomInt(1000, 10_000));
    ledger.open(codes)[number] = { code };
    const text = sayTo(record)(
      `${code} आपका पेलोरिन OTP है। इसे किसी को न बताएं।`,
      `${code} is your Pelorin OTP. Do not share it with anyone.`,
    );
    phone.send({ kind: 'sms', text, to: number });
    return { phone_number: number, new_leader: !record?.name };
  }),

  post<typeof verifyOtpForLogin>('/leader/verify-tl-user').answer(({ ledger, body }) => {
    const number = phoneNumberOf(body.phone_number);
    spendCode(ledger, number, body);

    const leader = leaderByPhone(ledger, number);
    const device = textOf(body.uniqueDeviceId);
    const known = { teamLeader: { id: leader.record.id, phone_number: number }, newTcUser: false };
    if (needsCall(leader, device, body.enable_device_verification === true)) {
      return { ...known, isDeviceVerified: false, ...placeCall(ledger, number, device) };
    }
    if (!leader.devices.includes(device)) leader.devices.push(device);
    return { ...known, isDeviceVerified: true, token: openSession(ledger, number) };
  }),

  get<typeof loginRefresh>('/leader/device-verification/ivr-session-status').answer(
    ({ ledger, query }) => {
      const { status, token } = callOf(ledger, query);
      return { is_device_verified: status === 'MISSED' ? 'PENDING' : status, token };
    },
  ),

  post<typeof retryDevice>('/leader/device-verification/retry').answer(({ ledger, body }) => {
    const { status, phone, device } = callOf(ledger, body);
    return status === 'ACCEPTED'
      ? { message: 'Device is already verified' }
      : placeCall(ledger, phone, device);
  }),

  post<typeof logoutLeader>('/leader/logout').answer((call) => {
    closeSession(call);
    return { success: true };
  }),
];
