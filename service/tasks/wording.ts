/*
 * Holds the words of the daily tasks: the posts to share, the messages to customers, the reasons a
 * leader can pick after a call, and the tips. Each text is a pair, Hindi first and English second,
 * and callers spread the pair into `say`. Most tables are keyed by task type, so the type checker
 * asks for an entry here as soon as a type is added.
 */
import type { CustomerTaskType, TaskType } from '../../src/api/records/task';
import type { Picture } from '../media/picture';
import type { Words } from '../neighbourhood/language';

/**
 * The motif and colours go with the title into the address of the banner, so a change to any of
 * them changes the picture.
 */
type Post = Pick<Picture, 'motif' | 'colours'> & {
  title: Words;
  message: Words;
  /**
   * Left out, the post gets no video link.
   */
  isVideo?: boolean;
};

/**
 * The position of a post is its identity: the book stores it in each promotion task, and the
 * earlier days mark the first few positions as done. Reordering or removing entries would change
 * what stored tasks point to. The coupon codes and amounts in the messages are plain text, so a
 * change to the coupons themselves has to be repeated here in both languages.
 */
export const POSTS: Post[] = [
  {
    motif: 'offer',
    colours: 'rose',
    title: ['सीधे ₹50 की छूट', 'A flat ₹50 off'],
    message: ['कूपन PELO50 लगाएं और ₹50 बचाएं।', 'Use the coupon PELO50 and save ₹50.'],
  },
  {
    motif: 'shop',
    colours: 'plum',
    isVideo: true,
    title: ['मेरी दुकान देखें', 'See my shop'],
    message: ['देखिए, घर बैठे ऑर्डर करना कितना आसान है।', 'See how easy it is to order from home.'],
  },
  {
    motif: 'basket',
    colours: 'saffron',
    title: ['महीने का राशन', 'The month’s groceries'],
    message: [
      '₹1499 के राशन पर 15% की छूट। कूपन: RASHAN15',
      '15% off groceries from ₹1499. Coupon: RASHAN15',
    ],
  },
  {
    motif: 'truck',
    colours: 'sky',
    title: ['आज ऑर्डर, कल डिलीवरी', 'Order today, get it tomorrow'],
    message: ['रोज़ का सामान, कल आपके पड़ोस में।', 'Everyday goods, next door by tomorrow.'],
  },
  {
    motif: 'rupee',
    colours: 'leaf',
    title: ['रोज़ की बचत', 'Everyday savings'],
    message: [
      '₹149 के ऑर्डर पर 5% बचाएं। कूपन: BACHAT5',
      'Save 5% on orders from ₹149. Coupon: BACHAT5',
    ],
  },
];

/**
 * The `$$` names are ordinary characters in these strings and nothing in this table fills them in.
 * Both languages of a message must carry the same ones, spelled alike. `cartRecordsOf` picks the
 * entry by the type of the task.
 */
export const MESSAGES: Record<CustomerTaskType, Words> = {
  'abandoned-cart': [
    'नमस्ते $$customer_name जी! आपके कार्ट में सामान रखा है। यहाँ ऑर्डर पूरा करें: $$app_link',
    'Hello $$customer_name! Your cart is waiting. Finish your order here: $$app_link',
  ],
  'wallet-balance-expiry': [
    'नमस्ते $$customer_name जी! आपका कैशबैक $$expiryHours घंटे में खत्म हो जाएगा। अभी ऑर्डर करें: $$app_link',
    'Hello $$customer_name! Your cashback runs out in $$expiryHours hours. Order now: $$app_link',
  ],
};

/**
 * This pair and the next two are shared by both lists of reasons, so rewording one changes it for
 * both kinds of task.
 */
const TALKED: Words = ['कस्टमर से बात हो गई', 'I have talked to the customer'];
const LATER: Words = ['बाद में ऑर्डर करेंगे', 'Will order later'];
const NO_ANSWER: Words = ['फ़ोन नहीं उठाया', 'Did not pick up'];

/**
 * Only the third reason differs between the types. Promotions have no list, since no customer is
 * called for them.
 */
export const REASONS: Record<CustomerTaskType, Words[]> = {
  'abandoned-cart': [TALKED, LATER, ['दाम ज़्यादा लगे', 'Finds the prices high'], NO_ANSWER],
  'wallet-balance-expiry': [TALKED, LATER, ['अभी कुछ नहीं चाहिए', 'Needs nothing now'], NO_ANSWER],
};

/**
 * Keyed by `TaskType` and not by `CustomerTaskType`, so promotions need tips as well. Only a motif
 * is given here, without colours, unlike the posts.
 */
export const TIPS: Record<TaskType, (Pick<Picture, 'motif'> & { title: Words; text: Words })[]> = {
  'abandoned-cart': [
    {
      motif: 'chat',
      title: ['पूछें, ऑर्डर क्यों रुका', 'Ask what held them back'],
      text: ['एक कॉल से अक्सर ऑर्डर पूरा हो जाता है।', 'One call often completes the order.'],
    },
    {
      motif: 'offer',
      title: ['कूपन के बारे में बताएं', 'Mention the coupon'],
      text: ['छूट सुनकर फ़ैसला आसान हो जाता है।', 'A discount makes it easier to decide.'],
    },
  ],
  'wallet-balance-expiry': [
    {
      motif: 'wallet',
      title: ['बताएं, कितना समय बचा है', 'Say how much time is left'],
      text: ['कोई अपना कैशबैक खोना नहीं चाहता।', 'Nobody likes to lose their cashback.'],
    },
    {
      motif: 'basket',
      title: ['रोज़ का सामान सुझाएं', 'Suggest everyday goods'],
      text: ['आटा, तेल और चाय हर घर में लगते हैं।', 'Every home needs flour, oil and tea.'],
    },
  ],
  promotion: [
    {
      motif: 'growth',
      title: ['हर सुबह स्टोरी लगाएं', 'Post a story every morning'],
      text: ['रोज़ दिखने वाली दुकान याद रहती है।', 'People remember a shop they see daily.'],
    },
    {
      motif: 'people',
      title: ['लिंक भी भेजें', 'Send the link too'],
      text: ['उससे कस्टमर सीधे आपकी दुकान पर आते हैं।', 'It brings customers straight to your shop.'],
    },
  ],
};
