/**
 * Types the parameters of three sign-in routes; a link can leave each missing or send it as text.
 */
export type AuthParams = {
  EnterOTP: { phoneNumber: string; new_leader: boolean };
  TwoFactorAuth: {
    ivrSessionId: string;
    newTcUser: boolean;
    phone_number: string;
    callingLimitExceed: string | null;
  };
  EnterName: { phoneNumber: string };
};
