/*
 * Makes the greeting cards that a leader sends on under their own name, with the page and rows
 * that hold them. quotes turns a list of greetings into one content function for each place, and
 * turnedForToday decides on request which greeting stands there, so the ids stay put while the
 * cards move round daily. The shop cards keep a fixed order. The page names its three rows by id,
 * and the row on Home borrows cards from two of them.
 */
import { DAY_MS, HOUR_MS } from '../neighbourhood/days';
import { businessCardAddress } from './businessCard';
import { type Entry, linkTo } from './entry';
import { type Poster, poster, shared, titled, withChildren, type Words } from './fields';

export const GREETINGS_PAGE = 3100;
/**
 * The gaps between these ids leave room for the cards, which follow their row: the row on Home
 * counts on GOOD_MORNINGS + 1 being the first card. Five mornings reach 3115, well short of
 * THOUGHTS.
 */
const GOOD_MORNINGS = 3110;
const THOUGHTS = 3130;
const SHOP_CARDS = 3150;

/**
 * The picture and the business card laid over it are both made at this size, so that they match.
 */
const SIZE = { width: 720, height: 480 };
/**
 * India keeps UTC+5:30 all year, so a constant is enough.
 */
const INDIA_AHEAD_MS = 5.5 * HOUR_MS;

type Greeting = [words: Words, motif: Poster['motif'], colours: Poster['colours']];

const MORNINGS: Greeting[] = [
  [['आपका दिन मंगलमय हो', 'May your day be blessed'], 'lamp', 'saffron'],
  [['हर सुबह एक नई शुरुआत है', 'Every morning is a new start'], 'growth', 'sky'],
  [['घर में सुख और बरकत रहे', 'Joy and plenty to your home'], 'basket', 'rose'],
  [['अच्छा खाइए, स्वस्थ रहिए', 'Eat well and keep well'], 'vegetables', 'leaf'],
  [['मुस्कान सबसे अच्छा तोहफ़ा है', 'A smile is the best gift'], 'gift', 'plum'],
];

const SAYINGS: Greeting[] = [
  [['बूँद बूँद से सागर भरता है', 'Drop by drop the ocean fills'], 'rupee', 'night'],
  [['मेहनत का फल मीठा होता है', 'Hard work bears sweet fruit'], 'trophy', 'cream'],
  [['एकता में बल है', 'In unity there is strength'], 'people', 'ice'],
  [['जहाँ चाह, वहाँ राह', 'A will finds a way'], 'growth', 'blush'],
];

/** Each morning the next of them comes first. */
function turnedForToday(greetings: Greeting[], place: number) {
  // Counts whole days in Indian time, so the cards change at midnight there, which is 18:30 UTC.
  // On day 20001 place 0 of five greetings shows 20001 % 5 = 1, and place 4 shows 20005 % 5 = 0.
  const day = Math.floor((Date.now() + INDIA_AHEAD_MS) / DAY_MS);
  // Places run from 0 to the list's length less one, so each greeting appears exactly once a day.
  // An empty list has no places, so this is not reached with a length of zero.
  return greetings[(day + place) % greetings.length]!;
}

const quotes = (badge: Words, hint: Words, greetings: Greeting[]) =>
  greetings.map((_, place): Entry['content'] => (reader) => {
    // Has to happen inside the content function: outside it, the choice would stay as it was when
    // the module loaded.
    const [title, motif, colours] = turnedForToday(greetings, place);
    // Fields after the poster replace its own where keys match, so pl_title is cleared and the
    // hint becomes the subtitle. The greeting still goes out in the share text, as in "Good
    // morning! A smile is the best gift".
    return {
      ...poster(reader, { ...SIZE, badge, title, motif, colours }),
      pl_title: null,
      pl_subtitle: reader.say(...hint),
      overlay_template_name: 'quotes_card',
      transparent_url: businessCardAddress(reader, SIZE),
      ...shared(reader, `${reader.say(...badge)}! ${reader.say(...title)}`),
    };
  });

const goodMornings = quotes(
  ['सुप्रभात', 'Good morning'],
  ['ग्राहकों को अपने नाम से भेजें', 'Send it to customers in your name'],
  MORNINGS,
);

const thoughts = quotes(
  ['आज का विचार', 'Thought for the day'],
  ['अपने स्टेटस पर लगाएं', 'Put it on your status'],
  SAYINGS,
);

const PROMISES: Greeting[] = [
  [['घर का सारा सामान, कम दाम में', 'All for the home, for less'], 'shop', 'rose'],
  [['आज ऑर्डर, कल डिलीवरी', 'Order today, get it tomorrow'], 'truck', 'sky'],
  [['ताज़ी सब्ज़ी, सीधे मंडी से', 'Vegetables fresh from the market'], 'vegetables', 'leaf'],
];

/**
 * Words hold Hindi at 0 and English at 1, so the second card's English share text reads "Order
 * today, get it tomorrow. My shop:".
 */
const shopCards = PROMISES.map(([title, motif, colours]): Entry['content'] => (reader) => ({
  ...poster(reader, { ...SIZE, title, motif, colours }),
  pl_title: null,
  overlay_template_name: 'business_card',
  // The app's share label takes the foot.
  transparent_url: businessCardAddress(reader, { ...SIZE, edge: 'head' }),
  ...shared(reader, reader.say(`${title[0]}। मेरी दुकान:`, `${title[1]}. My shop:`)),
}));

/**
 * more comes last, so a row can add children or a link, or replace the 1.15 columns, which leave a
 * strip of the next card in view.
 */
const row =
  (title: Words, more: object = {}): Entry['content'] =>
  (reader) => ({
    type: 'BANNER_LIST_HORIZONTAL',
    ...titled(reader, title),
    layout_columns: 1.15,
    ...more,
  });

/** The daily greetings page, and the row on Home that leads to it. */
export const greetingEntries: Entry[] = [
  {
    id: GREETINGS_PAGE,
    content: (reader) => ({
      type: 'PAGE',
      ...titled(reader, ['आज की शुभकामनाएं', 'Today’s greetings']),
      show_back_btn_header: true,
      children: [GOOD_MORNINGS, THOUGHTS, SHOP_CARDS],
    }),
  },
  {
    id: 3101,
    home: 53,
    showcase: true,
    content: row(['आज की शुभकामनाएं', 'Today’s greetings'], {
      children: [GOOD_MORNINGS + 1, THOUGHTS + 1, GOOD_MORNINGS + 2],
      link_params: `entityId=${GREETINGS_PAGE}`,
      ...linkTo('DailyGreetings', { entityId: GREETINGS_PAGE }),
    }),
  },
  ...withChildren({ id: GOOD_MORNINGS, content: row(['सुप्रभात', 'Good morning']) }, goodMornings),
  ...withChildren({ id: THOUGHTS, content: row(['अच्छे विचार', 'Good thoughts']) }, thoughts),
  ...withChildren(
    { id: SHOP_CARDS, showcase: true, content: row(['आपकी दुकान के कार्ड', 'Your shop’s cards']) },
    shopCards,
  ),
];
