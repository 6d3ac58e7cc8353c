/*
 * Serves the referral programme: the invitation that a leader sends out, the people who joined
 * through it, and how far each of them has come. Progress and rewards are worked out from the
 * ledger on each request, and nothing is written here. The reader, which carries the leader, the
 * ledger, the language and the origin, is passed to the functions that build the reply.
 */
import type {
  getReferedCustomers,
  getReferredCustomersV2,
  leaderReferMessage,
  ReferralMetaInfo,
  ReferralStep,
  ReferredCustomer,
  ReferredPerson,
} from '../../src/api/referrals';
import { pictureAddress, qrAddress } from '../media/addresses';
import { APPLINK_PREFIX, invitationOf } from '../neighbourhood/appLinks';
import type { Words } from '../neighbourhood/language';
import type { Leader } from '../neighbourhood/leaders';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get } from '../operation';
import { walletOf } from '../trade/books';
import { referredBy, rewardFor, stepsDoneBy } from '../trade/referrals';
import { balanceOf, REFERRAL_REWARD } from '../trade/wallet';

/**
 * The order is part of the logic: a person's count of finished steps is compared with the position
 * in this list. A new step needs a matching change in how finished steps are counted.
 */
const STEPS: Words[] = [
  ['रजिस्ट्रेशन', 'Registered'],
  ['फ़ीस जमा', 'Fee paid'],
  ['दुकान चालू', 'Shop opened'],
  ['पहली डिलीवरी पर $ पाएं', '$ on first delivery'],
];

const asPerson = ({ phone, record }: Leader): ReferredPerson => ({
  user_name: record.name,
  user_phone: phone,
});

function progressOf({ ledger, say }: Reader, referred: Leader): ReferredCustomer {
  const done = stepsDoneBy(ledger, referred);
  const reward = rewardFor(ledger, referred);
  // With 2 steps done, steps 1 and 2 are confirmed, step 3 is the next to complete and step 4 is
  // unticked. The line after step 1 is solid and those after steps 2 and 3 are dashed. The last
  // step has no line after it.
  const steps = STEPS.map((name, index): ReferralStep => ({
    id: index + 1,
    name: say(...name),
    stepConfirmed: index < done,
    toBeCompletedIndicator: index === done,
    unTickStep: index > done,
    lineConfirmed: index + 1 < done,
    dashedLine: index + 1 >= done && index + 1 < STEPS.length,
  }));
  // Before a reward exists the standard amount is shown as what can be earned; afterwards the
  // amount really credited is shown, and the flag says that it has been processed.
  return {
    ...asPerson(referred),
    amount: reward?.amount ?? REFERRAL_REWARD,
    referral_commission_processed: !!reward,
    steps,
  };
}

function programmeOf({ ledger, leader: { phone, record }, say, origin }: Reader): ReferralMetaInfo {
  const code = String(record.referral_code);
  const link = APPLINK_PREFIX + invitationOf(Number(record.id)).hash;
  // Only referral credits are added up, so sales commission and withdrawals in the same wallet do
  // not change the total earned.
  const rewards = walletOf(ledger, phone).filter(
    ({ type }) => type === 'referral-commission-credit',
  );
  // The phoneNumber field carries the referral code, not a phone number. The QR code and the
  // message use the same link, and the message must end with it, because the hash is read from the
  // part after its last slash.
  return {
    amount: REFERRAL_REWARD,
    totalAmountEarned: balanceOf(rewards),
    phoneNumber: code,
    cdn_url: qrAddress(origin, link),
    waMsg: say(
      `पेलोरिन के साथ घर से अपनी दुकान खोलें। रजिस्टर करते समय मेरा कोड ${code} डालें: ${link}`,
      `Open your own shop from home with Pelorin. Enter my code ${code} when you register: ${link}`,
    ),
    waImage: pictureAddress(origin, {
      title: say('घर से दुकान चलाएं', 'Open your shop from home'),
      subtitle: say(`कोड: ${code}`, `Code: ${code}`),
      motif: 'shop',
      width: 720,
      height: 720,
    }),
  };
}

export const referralRoutes: ApiRoute[] = [
  get<typeof leaderReferMessage>('/leader/refer-message').answer((call) => {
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

  get<typeof getReferedCustomers>('/leader/get-pl-referred-customers').answer((call) =>
    referredBy(call.ledger, readerOf(call).leader).map(asPerson),
  ),

  get<typeof getReferredCustomersV2>('/leader/get-pl-referred-customers-v2').answer((call) => {
    const reader = readerOf(call);
    // One reader serves both halves, so the programme and each person's progress are in the same
    // language and come from the same ledger.
    return {
      referralMetaInfo: programmeOf(reader),
      referredCustomers: referredBy(call.ledger, reader.leader).map((one) =>
        progressOf(reader, one),
      ),
    };
  }),
];
