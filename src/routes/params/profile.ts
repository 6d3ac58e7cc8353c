/*
 * Types the parameters of the profile and referral routes; `wa` is a whole record.
 */
import type { ReferralShare } from '@/api/referrals';

export type ProfileParams = {
  EditProfile: { edit_type: string };
  PlProfile: { key: string; source: string };
  ReferEarnStepsScreen: { wa: ReferralShare };
  ReferQRScreen: { referralLink: string };
};
