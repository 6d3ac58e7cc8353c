import type { SupportTreeNode } from '../../src/api/records/support';
import type { Words } from '../neighbourhood/language';

export const ROOT_LIST = 'PL_MAIN_LIST_V3';

export type Next = Pick<SupportTreeNode, 'nextAction' | 'nextId' | 'createTicket'>;
export type HelpRow = { value?: string; title: Words; next: Next; isForSuspended?: boolean };
export type HelpList = {
  title: Words;
  dataKey: string;
  sections: { title?: Words; rows: HelpRow[] }[];
};

export const toItem = (nextId: string): Next => ({ nextAction: 'GOTO_ITEM', nextId });
export const toTicket: Next = { nextAction: 'EXIT', createTicket: true };
const toList = (nextId: string): Next => ({ nextAction: 'GOTO_LIST', nextId });

const row = (value: string, title: Words, next: Next): HelpRow => ({ value, title, next });

const topic = (title: Words, dataKey: string, rows: HelpRow[]) => ({
  title,
  dataKey,
  sections: [{ rows }],
});

const ORDERS: Words = ['ऑर्डर और डिलीवरी', 'Orders and deliveries'];
const COMMISSION: Words = ['कमीशन और वॉलेट', 'Commission and wallet'];
const APP: Words = ['ऐप में दिक़्क़त', 'Trouble with the app'];
const ACCOUNT: Words = ['मेरी जानकारी', 'My details'];

const rootList: HelpList = {
  title: ['सहायता', 'Help'],
  dataKey: 'ISSUE_TYPE',
  sections: [
    {
      title: ['किस बारे में मदद चाहिए?', 'What do you need help with?'],
      rows: [
        {
          ...row('ACCOUNT_SUSPENDED', ['मेरा अकाउंट सस्पेंड है', 'My account is suspended'], toTicket),
          isForSuspended: true,
        },
        row('ORDER_RELATED_HELP', ORDERS, toList('ORDER_HELP')),
        row('COMMISSION_RELATED_HELP', COMMISSION, toList('COMMISSION_HELP')),
        row('APP_RELATED_HELP', APP, toList('APP_HELP')),
        row('PERSONAL_DETAILS_RELATED', ACCOUNT, toList('ACCOUNT_HELP')),
      ],
    },
    {
      title: ['कुछ और', 'Something else'],
      rows: [
        row('OTHER_HELP', ['कोई और समस्या', 'Another problem'], toItem('OTHER_FORM')),
        { title: ['मेरे टिकट', 'My tickets'], next: { nextAction: 'GOTO_SUPPORT_TICKETS' } },
      ],
    },
  ],
};

/** The help tree's lists by id. A report's type is the `dataKey` of its list. */
export const HELP_LISTS = new Map<string, HelpList>([
  [ROOT_LIST, rootList],
  [
    'ORDER_HELP',
    topic(ORDERS, 'ORDER_ISSUE', [
      row(
        'DAMAGED_GOODS',
        ['सामान ख़राब या कम निकला', 'Goods were damaged or missing'],
        toItem('DELIVERED_ORDERS'),
      ),
      row(
        'TRACK_ORDER',
        ['मेरा ऑर्डर कहाँ है?', 'Where is my order?'],
        toItem('TRACK_UNDELIVERED_ORDERS'),
      ),
      row(
        'NOT_RECEIVED',
        ['ऑर्डर मुझ तक नहीं पहुँचा', 'An order has not reached me'],
        toItem('HAVENOT_RECEIVED_ORDERS'),
      ),
    ]),
  ],
  [
    'COMMISSION_HELP',
    topic(COMMISSION, 'COMMISSION_ISSUE', [
      row(
        'COMMISSION_WHEN',
        ['कमीशन कब मिलता है?', 'When is commission paid?'],
        toItem('COMMISSION_FAQ'),
      ),
      row(
        'COMMISSION_MISSING',
        ['कमीशन नहीं मिला', 'My commission is missing'],
        toItem('ORDER_LIST_V2'),
      ),
    ]),
  ],
  [
    'APP_HELP',
    topic(APP, 'APP_ISSUE', [
      row('APP_SLOW', ['ऐप धीमा चल रहा है', 'The app is slow'], { nextAction: 'REPORT' }),
      row('PICTURES_MISSING', ['फोटो नहीं दिख रहीं', 'Pictures do not show'], toItem('PICTURES_TIP')),
      row(
        'APP_ERROR',
        ['ऐप में कुछ ग़लत दिख रहा है', 'The app shows something wrong'],
        toItem('APP_FORM'),
      ),
      row(
        'APP_TRAINING',
        ['ऐप सीखने के लिए मुझे कॉल करें', 'Call me to explain the app'],
        toItem('CALL_ME'),
      ),
    ]),
  ],
  [
    'ACCOUNT_HELP',
    topic(ACCOUNT, 'ACCOUNT_ISSUE', [
      row('CHANGE_ADDRESS', ['पता बदलना है', 'Change my address'], { nextAction: 'CHANGE_ADDRESS' }),
      row('BANK_DETAILS', ['बैंक खाता बदलना है', 'Change my bank account'], {
        nextAction: 'UPDATE_BANK_DETAILS',
      }),
      row('KYC', ['KYC करनी है', 'Complete my KYC'], { nextAction: 'CHANGE_KYC' }),
    ]),
  ],
]);

export const DISSATISFACTION_REASONS = new Map<string, Words>([
  ['NOT_SOLVED', ['समस्या हल नहीं हुई', 'The problem is not solved']],
  ['TOO_SLOW', ['बहुत देर लगी', 'It took too long']],
  ['UNCLEAR', ['जवाब समझ नहीं आया', 'The answer was unclear']],
  ['UNFRIENDLY', ['बर्ताव ठीक नहीं था', 'Support was unfriendly']],
]);
