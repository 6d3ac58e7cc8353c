/*
 * Supplies the walkthrough's wording, one set of cards for each kind of marking. Walkthrough picks
 * the set by kind and shows its cards in array order, while the set's codeName is written into the
 * picture of each card. The Record type makes the compiler demand a set when a kind is added.
 */
import type { RrdKind } from '@/api/records/delivery';

/**
 * The page selects the picture's layout and also serves as the React key, so it must not repeat
 * within a set.
 */
export type WalkthroughCard = { page: 'list' | 'details'; title: string; description: string };

/**
 * Keep codeName short: it is drawn as one SVG line, which does not wrap. The button's steps fit
 * two cards.
 */
type CardSet = { codeName: string; cards: WalkthroughCard[] };

/** The same in both languages: they describe the customer's app. */
export const OTPVerificationTexts: Record<RrdKind, CardSet> = {
  delivery: {
    codeName: 'डिलीवरी OTP',
    cards: [
      {
        page: 'list',
        title: 'ऑर्डर लिस्ट पेज',
        description:
          'कस्टमर के ऑर्डर लिस्ट पेज पर ऑर्डर कार्ड में डिलीवरी OTP शो हो रहा होगा| OTP वेरीफाई करते ही डिलीवरी कम्पलीट मार्क हो जाएगी|',
      },
      {
        page: 'details',
        title: 'ऑर्डर डिटेल पेज',
        description:
          'कस्टमर के ऑर्डर डिटेल पेज के टॉप पर भी डिलीवरी OTP शो हो रहा होगा| OTP वेरीफाई करते ही डिलीवरी कम्पलीट मार्क हो जाएगी|',
      },
    ],
  },
  pickup: {
    codeName: 'पिकअप OTP',
    cards: [
      {
        page: 'list',
        title: 'रिटर्न लिस्ट पेज',
        description: 'कस्टमर के रिटर्न लिस्ट पेज पर रिटर्न आइटम कार्ड में कस्टमर से पिकअप OTP शो हो रहा होगा|',
      },
      {
        page: 'details',
        title: 'रिटर्न आइटम डिटेल पेज',
        description: 'कस्टमर के रिटर्न आइटम डिटेल पेज के टॉप पर भी कस्टमर से पिकअप OTP शो हो रहा होगा|',
      },
    ],
  },
  refund: {
    codeName: 'रिफंड OTP',
    cards: [
      {
        page: 'list',
        title: 'रिटर्न लिस्ट पेज',
        description:
          'कस्टमर के रिटर्न लिस्ट पेज पर आइटम/ऑर्डर कार्ड में रिफंड OTP शो हो रहा होगा| OTP वेरीफाई करते ही रिफंड कम्पलीट मार्क हो जाएगा|',
      },
      {
        page: 'details',
        title: 'रिटर्न डिटेल पेज ',
        description:
          'कस्टमर के रिटर्न आइटम/ऑर्डर डिटेल पेज के टॉप पर भी रिफंड OTP शो हो रहा होगा| OTP वेरीफाई करते रिफंड कम्पलीट मार्क हो जाएगा|',
      },
    ],
  },
};
