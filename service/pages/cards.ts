/*
 * Defines the single cards of the Home feed, from the leader's own shop and deliveries to
 * settings, sharing and tips. Each entry joins an id, and usually a place on the feed, with a
 * content function that runs for the reader who asks, so language, addresses and figures are
 * worked out per request. A content function may return nothing, and the card then doesn't concern
 * that leader. cardEntries hands the whole list on.
 */
import { pageAddress } from '../media/addresses';
import { hasOpened } from '../neighbourhood/leaders';
import type { Reader } from '../neighbourhood/reader';
import { ordersToHandOver } from '../trade/deliveryDays';
import { errandsOf } from '../trade/errands';
import { type Content, type Entry, linkTo, linkToPage } from './entry';
import { IN_LINE, pictured, type Poster, poster } from './fields';
import { HELP_PAGE } from './help';

export const TIP_CARD = 4011;

const STEP = { done: '#00AB59', underWay: '#FF7A00', ahead: '#ffffff' };
/**
 * The cards that use this ground pass no title to pictured, so the drawing has no words and the
 * text travels in pl_title and pl_subtitle.
 */
const CARD_GROUND = { width: 690, height: 200 };

/** A shop that hasn't opened has no figures and can't be shared: its leader reads what comes next. */
function ownShop(reader: Reader): Content {
  if (hasOpened(reader.leader.record)) {
    return { type: 'STORE_INFO_CARD' };
  }
  // The link is laid over the finished poster, which has none of its own.
  return {
    ...poster(reader, {
      ...IN_LINE,
      title: ['दुकान कब चालू होगी?', 'When do I open?'],
      subtitle: ['नए लीडर्स के सवाल और जवाब', 'Answers for new leaders'],
      motif: 'shop',
      colours: 'cream',
      height: 220,
    }),
    ...linkToPage(HELP_PAGE),
  };
}

/**
 * Finished deliveries stay in total and only leave open: five errands of which two have a doneAt
 * give total 5 and open 3.
 */
function todaysDeliveries({ ledger, leader }: Reader) {
  const all = errandsOf(ledger, leader.phone).filter(({ kind }) => kind === 'delivery');
  return { total: all.length, open: all.filter(({ doneAt }) => !doneAt).length };
}

function deliveryTimeline(reader: Reader): Content | undefined {
  const { say } = reader;
  const { total, open } = todaysDeliveries(reader);
  // Without deliveries the card is left out, so the steps below can count on a total of at least
  // 1.
  if (total === 0) return undefined;
  // The first step is always done, and open alone drives the other two. With total 5 and open 3
  // the middle step reads "2 of 5 done" in orange and the last stays white; at open 0 all three
  // are green.
  const data = [
    {
      color: STEP.done,
      text: say('सामान आ गया', 'Goods arrived'),
      sub_text: say(`${total} ऑर्डर`, `${total} orders`),
    },
    {
      color: open > 0 ? STEP.underWay : STEP.done,
      text: say('डिलीवरी जारी', 'Delivering'),
      sub_text: say(`${total} में से ${total - open} पूरी`, `${total - open} of ${total} done`),
    },
    {
      color: open > 0 ? STEP.ahead : STEP.done,
      text: say('सब पहुँच गया', 'All delivered'),
      sub_text: 'null',
    },
  ];
  return {
    type: 'DELIVERY_TIMELINE',
    extra_data: { title: say('आज की डिलीवरी', "Today's deliveries"), data },
  };
}

function deliveryBanner(reader: Reader): Content {
  // This counts orders to hand over, while the timeline counts errands, so the two figures come
  // from different sources. The banner also appears when the count is 0.
  const open = ordersToHandOver(reader.ledger, reader.leader.phone).length;
  const picture: Poster = {
    title: [`${open} डिलीवरी बाकी`, `${open} still to deliver`],
    subtitle: ['देखें किसे क्या पहुँचाना है', 'See who is waiting for what'],
    motif: 'truck',
    colours: 'ice',
    height: 220,
  };
  // The poster must be spread first, because it brings a type and sub_type of its own that these
  // fields replace.
  return {
    ...poster(reader, picture),
    type: 'DELIVERY_BANNER',
    sub_type: null,
    extra_data: { count: open },
  };
}

/**
 * The picture is drawn 218 high, whatever the caller passes, but the app is told 108, since the
 * last line overrides what poster returned. The outer call fixes the look, and the inner one runs
 * for each reader.
 */
const settingsCard = (sub_type: string, picture: Poster) => (reader: Reader) => ({
  ...poster(reader, { ...picture, height: 218 }),
  type: 'GENERAL_SETTINGS_CARD',
  sub_type,
  image_dimension_height: 108,
});

/**
 * The array runs by id, but home decides the place: 4009 at 81 comes before 4008 at 86. A card
 * without home, such as 4010, has no place on the feed.
 */
const cards: Entry[] = [
  // First, where the floating help button covers its figures on no phone.
  { id: 4000, home: 5, content: ownShop },
  { id: 4001, home: 23, content: deliveryTimeline },
  { id: 4002, home: 40, content: deliveryBanner },
  {
    id: 4003,
    home: 44,
    content: ({ say }) => ({
      type: 'PL_FILL_PROFILE_CARD',
      pl_title: say('अपनी प्रोफ़ाइल पूरी करें', 'Complete your profile'),
      pl_subtitle: say('और पाएं अपने काम के ऑफ़र', 'So that we can send you offers that suit you'),
      text_ctx_pl: say('पूरी करें', 'Complete'),
    }),
  },
  { id: 4004, home: 48, content: () => ({ type: 'GROUP_BUY' }) },
  { id: 4005, home: 56, content: () => ({ type: 'ADD_OFFERS_ON_WA' }) },
  { id: 4006, home: 77, content: () => ({ type: 'REFER_CARD' }) },
  {
    id: 4007,
    home: 71,
    content: (reader) => ({
      type: 'CONTACT_SYNC_CARD',
      pl_title: reader.say('ज़्यादा ग्राहक, ज़्यादा कमाई', 'More customers, more earnings'),
      pl_subtitle: reader.say('फ़ोनबुक से अपने पड़ोसियों को जोड़ें', 'Add neighbours from your phone book'),
      ...pictured(reader, { ...CARD_GROUND, colours: 'blush' }),
    }),
  },
  {
    id: 4008,
    home: 86,
    content: (reader) => ({
      type: 'SHOP_SHARE',
      pl_title: reader.say('मोहल्ले को अपनी दुकान दिखाएं', 'Show your shop around'),
      pl_subtitle: reader.say('ग्राहक लिंक से खुद ऑर्डर कर सकते हैं', 'Customers can order from your link'),
      ...pictured(reader, { ...CARD_GROUND, colours: 'mint' }),
    }),
  },
  {
    id: 4009,
    home: 81,
    content: settingsCard('notification', {
      title: ['नोटिफ़िकेशन चालू करें', 'Turn alerts on'],
      subtitle: ['कोई ऑर्डर छूटने न पाए', 'Never miss an order'],
      motif: 'chat',
      colours: 'night',
    }),
  },
  {
    id: 4010,
    content: settingsCard('location', {
      title: ['लोकेशन चालू करें', 'Turn location on'],
      subtitle: ['ग्राहक का घर आसानी से ढूँढें', 'Find every door with ease'],
      motif: 'truck',
      colours: 'sky',
    }),
  },
  {
    id: TIP_CARD,
    home: 67,
    // Each language has a page of its own, so say chooses between whole addresses. title_ref stays
    // English for every reader.
    content: ({ say, origin }) => ({
      type: 'WEB_ENTITY',
      pl_title: say('आज की सलाह', 'Tip of the day'),
      title_ref: 'Tip of the day',
      image_link: `url=${say(pageAddress(origin, 'tip'), pageAddress(origin, 'tip-en'))}`,
      image_dimension_height: 150,
    }),
  },
  {
    id: 4012,
    content: ({ say, origin }) => ({
      type: 'WEB_ENTITY',
      pl_title: say('मेरा खाता', 'My account'),
      title_ref: 'My account',
      image_link: `url=${pageAddress(origin, 'account')}&useToken=true&allowClick=false`,
      image_dimension_height: 104,
      ...linkTo('ProfileInfo'),
    }),
  },
  {
    id: 4013,
    home: 100,
    // Every leader gets the same contact; only the spelling of the name follows the language.
    content: ({ say }) => ({
      type: 'AGENT_CONTACT_CARD',
      extra_data: { full_name: say('अंजलि रावत', 'Anjali Rawat'), phone_number: '+91 90000 00200' },
    }),
  },
];

/**
 * Marking the cards here spares each entry the flag, and a new card gets it by itself.
 */
export const cardEntries: Entry[] = cards.map((card) => ({ ...card, showcase: true }));
