import type { ReferMessage } from '../../src/api/referrals';
import { get, type Route } from '../router';
import { REFERRAL_REWARD } from '../trade/wallet';
import { readerOf } from './pages';

export const referralRoutes: Route[] = [
  get('/leader/refer-message', (call): ReferMessage => {
    const { say } = readerOf(call);
    return {
      primary: {
        normal: say(
          'किसी दोस्त की पेलोरिन दुकान खुलवाएं और पाएं',
          'Help a friend open a Pelorin shop and get',
        ),
        bold: say(`₹${REFERRAL_REWARD} का इनाम`, `a ₹${REFERRAL_REWARD} reward`),
      },
      secondary: say('इनाम सीधे आपके वॉलेट में', 'Paid straight into your wallet'),
    };
  }),
];
