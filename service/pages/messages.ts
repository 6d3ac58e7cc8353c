/*
 * Turns fixed texts in two languages into banners that a leader sends on with the shop's link.
 * message builds one banner, and messages makes a list of them, one for each key of a record. The
 * general texts hang under a row on Home, those for a single customer under a named page, and the
 * grocery list stands by itself with a picture.
 */
import type { Reader } from '../neighbourhood/reader';
import type { Content, Entry } from './entry';
import { poster, shared, titled, withChildren, type Words } from './fields';

/**
 * title_ref stays the same in both languages, while the button's label and the text follow the
 * reader.
 */
function message(reader: Reader, title_ref: string, text: Words): Content {
  const shop = reader.leader.record.app_share_app_link ?? '';
  // The link gets a line of its own below the text, and trim drops the line break when nothing
  // follows it.
  return {
    type: 'BANNER',
    sub_type: 'whatsapp_msg_banner',
    title_ref,
    pl_title: reader.say('मैसेज भेजें', 'Send message'),
    sharingTemplate: { template: `${reader.say(...text)}\n${shop}`.trim() },
  };
}

/**
 * Each key becomes a title_ref. Object.entries keeps the written order as long as no key looks
 * like a whole number.
 */
const TO_EVERYONE: Record<string, Words> = {
  'Order by tonight': [
    'नमस्ते! आज रात तक ऑर्डर करें, सामान कल आपके घर पहुँच जाएगा।',
    'Hello! Order by tonight, and it will reach your home tomorrow.',
  ],
  'Monthly list': [
    'महीने का राशन लेना है? मुझे लिस्ट भेजिए, ऑर्डर मेरे ज़िम्मे।',
    'Time for the month’s groceries? Send me your list, and I will order.',
  ],
  'Cash on delivery': [
    'पहले सामान देखिए, फिर पैसे दीजिए। डिलीवरी हमेशा मुफ़्त।',
    'See the goods first and pay after. Delivery is always free.',
  ],
};

/**
 * The $$ marks leave here unfilled as part of the template, so both languages must spell them
 * alike.
 */
const TO_ONE_CUSTOMER: Record<string, Words> = {
  'Ask for an order': [
    'नमस्ते $$currentUser जी! इस हफ़्ते घर के लिए क्या मंगाना है?',
    'Hello $$currentUser! What does your home need this week?',
  ],
  'How to sign in': [
    '$$currentUser जी, अपने नंबर $$currentUserPhone से मेरी दुकान खोलिए:',
    '$$currentUser, open my shop with your number $$currentUserPhone:',
  ],
};

/**
 * more is spread last and reaches each banner of the list, as fromCX_Detail does for both customer
 * texts.
 */
const messages = (texts: Record<string, Words>, more?: Content) =>
  Object.entries(texts).map(([name, text]) => (reader: Reader) => ({
    ...message(reader, name, text),
    ...more,
  }));

/** Words that a leader need only send. */
export const messageEntries: Entry[] = [
  ...withChildren(
    {
      id: 3200,
      home: 66,
      showcase: true,
      content: (reader) => ({
        type: 'BANNER_LIST_HORIZONTAL',
        ...titled(reader, ['ग्राहकों के लिए तैयार मैसेज', 'Ready messages for customers']),
      }),
    },
    messages(TO_EVERYONE),
  ),
  {
    id: 3210,
    showcase: true,
    content: (reader) =>
      message(reader, 'Thanks', [
        'ऑर्डर के लिए धन्यवाद! कुछ भी कम लगे तो मुझे बताइए।',
        'Thank you for your order! Tell me if anything is amiss.',
      ]),
  },
  ...withChildren(
    { id: 3220, name: 'CUSTOMER_DETAILS', content: () => ({ type: 'PAGE' }) },
    messages(TO_ONE_CUSTOMER, { fromCX_Detail: true }),
  ),
  {
    id: 3230,
    home: 61,
    showcase: true,
    // Only the picture's address is taken from the poster. Its other fields are dropped, because
    // this entry sets a type and titles of its own.
    content(reader) {
      const { image_link } = poster(reader, {
        title: ['महीने का राशन', 'Monthly groceries'],
        subtitle: ['थोक के दाम पर', 'At wholesale prices'],
        motif: 'basket',
        colours: 'saffron',
        width: 560,
        height: 730,
      });
      const invitation = reader.say(
        'आटा, दाल, चावल, तेल: महीने का पूरा राशन एक ही जगह।',
        'Atta, dal, rice and oil: the whole month’s groceries in one place.',
      );
      // The picture travels with the invitation through shared, so it belongs to what is sent.
      return {
        type: 'LIST_SHARE_ITEM',
        ...titled(reader, ['राशन की लिस्ट', 'The grocery list']),
        pl_subtitle: reader.say(
          'एक बार में सब ग्राहकों को भेजें',
          'Send it to all your customers at once',
        ),
        ...shared(reader, invitation, image_link ?? ''),
      };
    },
  },
];
