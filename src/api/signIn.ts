import { get, post } from './client';
import type { LeaderUser } from './records/leader';
import type { Id } from './reply';

export type LoginRequest = {
  phone_number?: string;
  otp?: string;
  /** JSON text, like `tracking_info`. */
  device_info?: string;
  uniqueDeviceId?: string;
  idfa?: string | null;
  tracking_info?: string;
  user_type?: 'NON_TC_USER';
  enable_device_verification?: boolean;
};

export type LoginReply = {
  token?: string;
  isDeviceVerified?: boolean;
  ivrSessionId?: Id;
  newTcUser?: boolean;
  /** A lock-out such as "wait_for_1_hour" or "wait_for_24_hour". */
  callingLimitExceed?: string;
  teamLeader?: LeaderUser;
};

export type DeviceVerdict = 'ACCEPTED' | 'REJECTED' | 'PENDING';

type DeviceCheck = { ivrSessionId?: Id; phone_number?: string; newTcUser?: boolean };

export type SignUpAddress = {
  address1?: string;
  address2?: string;
  landmark?: string;
  pincode?: string | number | null;
  city?: string;
};

export const sendOtpToUser = (phone_number = '', isDebug = false) =>
  post<{ new_leader?: boolean; phone_number?: string; error?: string }>('/leader/get-otp-v2', {
    body: {
      phone_number,
      isDebug,
      trackingInfo: {},
      source: 'app',
    },
    touches: [],
  });

export const verifyOtpForLogin = (login: LoginRequest = {}) =>
  post<LoginReply>('/leader/verify-tl-user', { body: { ...login, source: 'app' }, touches: [] });

export const retryDevice = (check: Omit<DeviceCheck, 'newTcUser'>) =>
  post<{ ivrSessionId?: Id; callingLimitExceed?: string; message?: string }>(
    '/leader/device-verification/retry',
    { body: check, touches: [] },
  );

export const loginRefresh = ({ ivrSessionId, phone_number, newTcUser }: DeviceCheck = {}) =>
  get<{ token?: string; is_device_verified?: DeviceVerdict }>(
    '/leader/device-verification/ivr-session-status',
    { ivrSessionId, phone_number, newTcUser },
  );

export const registerNewNumber = (
  phone_number = '',
  name = '',
  isDebug = true,
  code = '',
  gender = '',
) =>
  post('/leader/update-leader-name', {
    body: { phone_number, name, isDebug, code, gender },
    touches: [],
  });

export const checkPlCode = (code = '') =>
  post<{ success?: boolean }>('/leader/verify-signup-code', { body: { code }, touches: [] });

export const signUp = (address: SignUpAddress = {}) =>
  post('/leader/sign-up-team-leader', { body: address, touches: [] });

export const logoutLeader = (tl_id: Id = '') =>
  post('/leader/logout', { body: { tl_id }, touches: [] });

export const whatsAppOpt = (whatsapp_opt = false) =>
  post('/leader/opt-whatsapp', { body: { whatsapp_opt }, touches: [] });
