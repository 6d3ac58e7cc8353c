/*
 * Fetches the leader's referral details and passes their `cdn_url` as the link for the QR screen.
 */
import type { ReferralInfo } from '../../src/api/referrals';
import type { Visits } from './types';

export const referralVisits: Visits = {
  ReferQRScreen: {
    async params({ get }) {
      const { referralMetaInfo } = await get<ReferralInfo>('/leader/get-pl-referred-customers-v2');
      return { referralLink: referralMetaInfo?.cdn_url };
    },
  },
};
