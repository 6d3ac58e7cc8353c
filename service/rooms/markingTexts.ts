/*
 * Holds the tips and the question shown around marking at the customer's door. Each function takes
 * the reader, whose `say` picks the language and whose `origin` the icon addresses are built on,
 * so the texts have to be made anew for each request.
 */
import type { MarkingPopup, RrdTip } from '../../src/api/records/delivery';
import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import type { Reader } from '../neighbourhood/reader';

const iconOf = (origin: string, motif: Picture['motif'], colours: Picture['colours']) =>
  pictureAddress(origin, { motif, colours, width: 90, height: 90 });

/**
 * Colours of its own are set for the second tip only; the first leaves both fields out.
 */
export const doorTips = ({ say, origin }: Reader): RrdTip[] => [
  {
    icon: iconOf(origin, 'truck', 'mint'),
    heading: say('सामान देते ही मार्क करें', 'Mark it as you hand it over'),
    desc: say(
      'डिलीवरी मार्क होने पर ही कमीशन आपके सैवलो में आता है।',
      'Your commission reaches your wallet once the delivery is marked.',
    ),
  },
  {
    icon: iconOf(origin, 'basket', 'cream'),
    heading: say('रिटर्न का सामान जाँच लें', 'Check what you take back'),
    desc: say(
      'पिकअप मार्क करने से पहले सामान और उसकी गिनती मिला लें।',
      'See that the goods and their number are right before you mark the pickup.',
    ),
    bgColor: '#FFF7E3',
    borderColor: '#F0C36D',
  },
];

/**
 * Speaks of money that is already in the wallet, so it fits a return whose refund has been
 * credited, not one still to be picked up.
 */
export const refundTips = ({ say, origin }: Reader): RrdTip[] => [
  {
    icon: iconOf(origin, 'wallet', 'mint'),
    heading: say('रिफ़ंड का पैसा आपके सैवलो में है', 'The refund is in your wallet'),
    desc: say(
      'कस्टमर को उतना कैश दें, फिर रिफ़ंड मार्क करें।',
      'Give the customer that much in cash, then mark the refund.',
    ),
  },
];

/**
 * `isApi` tells the two answers apart whatever the language of their texts: it is true just for
 * the one that confirms the payment.
 */
export const refundQuestion = ({ say }: Reader): MarkingPopup => ({
  heading: say('कस्टमर को पैसे दे दिए?', 'Have you paid the customer?'),
  message: say(
    'रिफ़ंड तभी मार्क करें जब कस्टमर को पूरा कैश मिल गया हो।',
    'Mark the refund only when the customer has had all the cash.',
  ),
  buttons: [
    { text: say('अभी नहीं', 'Not yet'), isApi: false },
    { text: say('हाँ, दे दिए', 'Yes, paid'), color: '#00AB59', isApi: true },
  ],
});
