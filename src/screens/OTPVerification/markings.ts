import { eventActionMapping } from '@/analytics/eventGroups';
import { markDelivery, markPickup, markRefunded, rejectDelivery } from '@/api/deliveries';
import type { Id } from '@/api/reply';
import type { Mark } from '@/store/slices/rrdMark';

export type Marking = { action: string; id: Id };

type CodeMarking = Omit<Mark, 'id'> & { send: typeof markDelivery; cardSet: CardSet };

export type WalkthroughCard = { page: 'list' | 'details'; title: string; description: string };

/** In Hindi for everyone: they describe the customer's app. */
export type CardSet = { codeName: string; cards: WalkthroughCard[] };

const DELIVERY: CardSet = {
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
};

const RETURN: CardSet = {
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
};

const REFUND: CardSet = {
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
};

/** The markings that a customer's code can complete. */
const CODE_MARKINGS: CodeMarking[] = [
  { action: 'confirmPickup', kind: 'pickup', send: markPickup, cardSet: RETURN },
  { action: 'confirmDelivery', kind: 'delivery', send: markDelivery, cardSet: DELIVERY },
  { action: 'confirmCancelReturnReq', kind: 'delivery', send: rejectDelivery, cardSet: DELIVERY },
  { action: 'confirmRefund', kind: 'refund', send: markRefunded, cardSet: REFUND },
];

export const codeMarkingOf = ({ action }: Marking) =>
  CODE_MARKINGS.find((one) => one.action === action);

const LABELS = new Map(Object.entries(eventActionMapping));

export const eventFieldsOf = ({ action, id }: Marking) => ({
  id,
  Marking_type: LABELS.get(action),
});
