import type { SupportInputType } from '../../src/api/records/support';
import type { Words } from '../neighbourhood/language';
import { isOpen, type Order } from '../trade/orders';
import { type Next, toItem, toTicket } from './lists';

export type Field = {
  inputType: SupportInputType;
  dataKey: string;
  label?: Words;
  content?: Words;
};

/** A form, a choice among the orders that it `offers`, or, with neither, the end of a walk. */
export type HelpItem = {
  title: Words;
  next: Next;
  fields?: Field[];
  offers?: (order: Order) => boolean;
};

const field = (inputType: SupportInputType, dataKey: string, label: Words): Field => ({
  inputType,
  dataKey,
  label,
});

const advice = (dataKey: string, content: Words): Field => ({
  inputType: 'plain_text',
  dataKey,
  content,
});

const picker = (offers: HelpItem['offers'], nextId: string): HelpItem => ({
  title: ['ऑर्डर चुनें', 'Choose the order'],
  next: toItem(nextId),
  offers,
});

const ticketForm = (title: Words, ...fields: Field[]): HelpItem => ({
  title,
  next: toTicket,
  fields,
});

const isDelivered = ({ state }: Order) => state === 'delivered';

const TELL_US: Words = ['अपनी समस्या बताएं', 'Tell us the problem'];
const description = field('textarea', 'description', ['क्या हुआ?', 'What happened?']);
const photos = field('images', 'photos', ['फोटो', 'Photos']);

/** The help tree's items by id, which is also their `dataKey`. */
export const HELP_ITEMS = new Map<string, HelpItem>([
  ['DELIVERED_ORDERS', picker(isDelivered, 'DAMAGE_FORM')],
  ['TRACK_UNDELIVERED_ORDERS', picker(isOpen, 'TRACK_ORDER')],
  ['HAVENOT_RECEIVED_ORDERS', picker(isOpen, 'CALL_BACK_FORM')],
  ['ORDER_LIST_V2', picker(isDelivered, 'COMMISSION_FORM')],

  ['DAMAGE_FORM', ticketForm(TELL_US, description, photos)],
  ['OTHER_FORM', ticketForm(TELL_US, description, photos)],
  [
    'APP_FORM',
    ticketForm(TELL_US, description, field('voice', 'voice', ['बोलकर बताएं', 'Say it']), photos),
  ],
  [
    'CALL_BACK_FORM',
    ticketForm(
      ['हम आपको कॉल करेंगे', 'We will call you'],
      field('textarea_number', 'phone', ['किस नंबर पर कॉल करें?', 'Which number shall we call?']),
    ),
  ],
  [
    'COMMISSION_FORM',
    ticketForm(
      TELL_US,
      field('input', 'amount', ['कितना कमीशन बनता है?', 'How much commission is due?']),
      field('submit', 'send', ['टिकट बनाएं', 'Raise a ticket']),
    ),
  ],
  ['CALL_ME', { title: ['हम आपको कॉल करेंगे', 'We will call you'], next: toTicket }],

  [
    'TRACK_ORDER',
    {
      title: ['ऑर्डर कहाँ है?', 'Where is the order?'],
      next: { nextAction: 'ORDER_DETAILS' },
      fields: [
        advice('advice', [
          'ऑर्डर के पेज पर दिखता है कि वह अभी कहाँ है और आप तक कब पहुँचेगा।',
          'The order’s page shows where it is now, and when it will reach you.',
        ]),
        field('button_link', 'open', ['ऑर्डर देखें', 'See the order']),
      ],
    },
  ],
  [
    'PICTURES_TIP',
    {
      title: ['फोटो नहीं दिख रहीं', 'Pictures do not show'],
      next: { nextAction: 'EXIT' },
      fields: [
        advice('advice', [
          'इंटरनेट धीमा हो तो फोटो देर से आती हैं। अच्छे नेटवर्क में जाकर ऐप दोबारा खोलें।',
          'Pictures come late on a slow network. Open the app again where the signal is good.',
        ]),
        field('button', 'done', ['समझ गया', 'Got it']),
      ],
    },
  ],
  [
    'COMMISSION_FAQ',
    {
      title: ['कमीशन कब मिलता है?', 'When is commission paid?'],
      next: { nextAction: 'EXIT' },
      fields: [
        advice('faq1', [
          'ऑर्डर ग्राहक को डिलीवर होने पर उसका कमीशन आपके वॉलेट में आता है। वहाँ से आप उसे बैंक या UPI में निकाल सकते हैं।',
          'An order’s commission reaches your wallet once the customer has the order. From there you can withdraw it to a bank or UPI account.',
        ]),
      ],
    },
  ],
]);
