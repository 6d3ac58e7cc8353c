import { get } from './client';
import type { Amount } from './records/money';
import type { Id } from './reply';

export type ReferMessage = { primary?: { normal?: string; bold?: string }; secondary?: string };

/** Each flag draws its own part, whatever the others say. */
export type ReferralStep = {
  id?: Id;
  /** Its first "$" stands for the reward. */
  name?: string | null;
  stepConfirmed?: boolean;
  toBeCompletedIndicator?: boolean;
  unTickStep?: boolean;
  lineConfirmed?: boolean;
  dashedLine?: boolean;
};

export type ReferredPerson = { user_name?: string | null; user_phone?: string | null };

export type ReferredCustomer = ReferredPerson & {
  amount?: Amount | null;
  referral_commission_processed?: boolean;
  steps?: ReferralStep[] | null;
};

export type ReferralShare = { waMsg?: string | null; waImage?: string | null };

export type ReferralMetaInfo = ReferralShare & {
  /** The reward for one referral. */
  amount?: Amount | null;
  totalAmountEarned?: Amount | null;
  /** The picture of the QR code. */
  cdn_url?: string | null;
  /** The leader's signup code. */
  phoneNumber?: string | null;
};

export type ReferralInfo = {
  referralMetaInfo?: ReferralMetaInfo | null;
  referredCustomers?: ReferredCustomer[] | null;
};

export const leaderReferMessage = () => get<ReferMessage>('/leader/refer-message');

export const getReferedCustomers = () => get<ReferredPerson[]>('/leader/get-pl-referred-customers');

export const getReferredCustomersV2 = () =>
  get<ReferralInfo>('/leader/get-pl-referred-customers-v2');
