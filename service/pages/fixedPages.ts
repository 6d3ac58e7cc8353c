/*
 * Builds the banners and poster pages that app screens look up by a fixed name or id. Many entries
 * go through posterPage, others through single, where one poster is the whole content, and
 * backdrop gives a picture without words. An entry's content is a function of the reader, so the
 * words are chosen when a screen asks and not when the list is built. No entry here sets home or
 * showcase, so the Home and showcase pages don't gather them. The ids must differ from those of
 * the other families, or library.ts throws as it loads.
 */
import { type Entry, linkTo } from './entry';
import { IN_LINE, pictured, type Poster, poster, posterPage, shared } from './fields';

/**
 * Exported so that other code can point to the leave rules by id. The page's own entry below takes
 * its id from here too, so the two can't drift apart.
 */
export const LEAVE_RULES_PAGE = 270;

/**
 * The entry is the banner itself, with no page or children around it, so a screen that asks for
 * the name gets one poster's fields straight away.
 */
const single = (id: number, name: string, picture: Poster): Entry => ({
  id,
  name,
  // The picture is settled when the entry is made, but poster runs again for each request, because
  // which of the two languages it takes depends on the reader.
  content: (reader) => poster(reader, picture),
});

/** A dark ground, on which its screen writes in white. */
const backdrop = (id: number, name: string, height: number, motif?: Poster['motif']): Entry => ({
  id,
  name,
  // Calls pictured, not poster, as there are no words to pass, and so sets the type itself. motif
  // may be undefined: entry 301 passes none, while 300 asks for a gift at height 1280.
  content: (reader) => ({
    type: 'BANNER',
    ...pictured(reader, { colours: 'plum', height, motif }),
  }),
});

/** The screen chooses the language here, by the picture's name. */
const referralSteps = (id: number, name: string, title: string, subtitle: string) =>
  single(id, name, {
    title: [title, title],
    subtitle: [subtitle, subtitle],
    motif: 'gift',
    height: 900,
  });

/**
 * Spread first in each poster that uses it, so a height written after it would win. Posters
 * without it, such as the two of SAVLO_PAGE, leave the height to poster.
 */
const STRIP = { height: 260 };
/**
 * Used twice below: SAVLO_PAGE lists it under more, and the banner's own entry carries it. It has
 * to stay clear of the ids of that page's own posters.
 */
const BANK_ACCOUNT_BANNER = 245;

/**
 * The banner has no name, so namedEntityIds leaves it out and callers need this id to reach it.
 */
export const CART_SHARE_BANNER = 205;

const cartShareBanner: Entry = {
  id: CART_SHARE_BANNER,
  // Later fields win where keys match, so the order matters: poster, share text, link, and
  // sub_type last, where nothing can replace it. In the same way height 190 stands after IN_LINE
  // and beats any height given there.
  content: (reader) => ({
    ...poster(reader, {
      ...IN_LINE,
      height: 190,
      title: ['यह कार्ट ग्राहक को भेजें', 'Send this cart to the customer'],
      motif: 'chat',
      colours: 'mint',
    }),
    ...shared(reader, reader.say('आपका कार्ट तैयार है:', 'Your cart is ready:')),
    // Only a banner with a link sends the cart's picture to the customer's own number.
    ...linkTo('ConfirmOrder'),
    sub_type: 'full_background_no_cta_direct_share',
  }),
};

/** What screens draw in a place of their own, found by its name in the app settings. */
export const fixedPageEntries: Entry[] = [
  cartShareBanner,
  ...posterPage({
    id: 200,
    name: 'CART_PAGE',
    posters: [
      {
        ...STRIP,
        title: ['डिलीवरी हमेशा मुफ़्त', 'Delivery is always free'],
        motif: 'truck',
        colours: 'mint',
      },
    ],
  }),
  ...posterPage({
    id: 210,
    name: 'THANK_YOU_PAGE',
    posters: [
      {
        ...STRIP,
        title: ['कमीशन डिलीवरी के बाद', 'Commission follows delivery'],
        subtitle: ['सीधे आपके वॉलेट में', 'Straight into your wallet'],
        motif: 'wallet',
        colours: 'cream',
      },
    ],
  }),
  single(220, 'ORDER_RATE_SUCCESS_PAGE', {
    ...STRIP,
    title: ['आपकी राय से हम बेहतर बनते हैं', 'Your word makes us better'],
    motif: 'chat',
    colours: 'ice',
  }),
  ...posterPage({
    id: 230,
    name: 'CX_PROFILE_CUSTOM',
    posters: [
      {
        ...STRIP,
        title: ['पुराने ऑर्डर की याद दिलाएं', 'Remind them of their last order'],
        motif: 'basket',
        colours: 'blush',
      },
    ],
  }),
  ...posterPage({
    id: 240,
    name: 'SAVLO_PAGE',
    posters: [
      {
        title: ['कमाई सीधे बैंक में', 'Earnings straight to your bank'],
        motif: 'rupee',
        colours: 'leaf',
      },
      {
        title: ['ज़्यादा ऑर्डर, ज़्यादा कमीशन', 'More orders, more commission'],
        motif: 'growth',
        colours: 'plum',
      },
    ],
    more: [BANK_ACCOUNT_BANNER],
  }),
  {
    id: BANK_ACCOUNT_BANNER,
    // The link follows the poster's fields, which makes the strip a way to the BankDetails screen.
    // Having no name, the entry is met as a child of SAVLO_PAGE.
    content: (reader) => ({
      ...poster(reader, {
        ...STRIP,
        title: ['आपका बैंक खाता', 'Your bank account'],
        subtitle: ['जानकारी देखें या बदलें', 'See or change its details'],
        motif: 'wallet',
        colours: 'ice',
      }),
      ...linkTo('BankDetails'),
    }),
  },
  ...posterPage({
    id: 250,
    name: 'SAVLO_PAGE_SUCCESS',
    posters: [
      {
        ...STRIP,
        title: ['पूरा हिसाब पासबुक में', 'Every rupee is in your passbook'],
        motif: 'wallet',
        colours: 'mint',
      },
    ],
  }),
  ...posterPage({
    id: 260,
    name: 'KYC_CMS_KEY',
    posters: [
      {
        ...STRIP,
        title: ['KYC बस एक बार', 'KYC is needed only once'],
        subtitle: ['अपना पहचान पत्र साथ रखें', 'Keep your identity card at hand'],
        motif: 'lesson',
        colours: 'ice',
      },
    ],
  }),
  ...posterPage({
    id: LEAVE_RULES_PAGE,
    name: 'VACATION_CMS_ENTITY',
    posters: [
      {
        ...STRIP,
        title: ['छुट्टी पहले से दर्ज करें', 'Enter your leave in advance'],
        motif: 'lamp',
        colours: 'cream',
      },
      {
        ...STRIP,
        title: ['पहले बाकी ऑर्डर पहुँचाएं', 'Deliver open orders first'],
        motif: 'truck',
        colours: 'mint',
      },
      {
        ...STRIP,
        title: ['ग्राहकों को भी बताएं', 'Tell your customers too'],
        motif: 'people',
        colours: 'blush',
      },
    ],
  }),
  ...posterPage({
    id: 280,
    name: 'EJ_CMS_3',
    type: 'BANNER_CAROUSEL',
    posters: [
      {
        ...STRIP,
        title: ['दोस्तों को दुकान पर बुलाएं', 'Invite friends to your shop'],
        motif: 'people',
        colours: 'sky',
      },
      {
        ...STRIP,
        title: ['उनके हर ऑर्डर पर कमाएं', 'Earn on each of their orders'],
        motif: 'rupee',
        colours: 'leaf',
      },
    ],
  }),
  ...posterPage({
    id: 290,
    name: 'EJ_CMS_2',
    posters: [
      {
        title: ['आपकी दुकान\nतैयार है', 'Your shop is ready'],
        subtitle: ['सामान हम आपके पते पर लाएंगे', 'We bring the goods to your address'],
        motif: 'shop',
      },
      {
        title: ['पड़ोस से ऑर्डर लें', 'Take orders nearby'],
        subtitle: ['न किराया, न स्टॉक', 'No rent, no stock'],
        motif: 'basket',
        colours: 'saffron',
      },
      {
        title: ['हर ऑर्डर पर कमाएं', 'Earn on every order'],
        subtitle: ['कमीशन सीधे आपके वॉलेट में', 'Commission goes into your wallet'],
        motif: 'rupee',
        colours: 'leaf',
      },
    ],
  }),
  backdrop(300, 'REFERRAL_BG_PAGE', 1280, 'gift'),
  backdrop(301, 'REFERRAL_BG_SMALL_CMS', 480),
  referralSteps(302, 'REFER_STEPS_HI', 'बुलाएं, जोड़ें, कमाएं', 'दोस्त लीडर बने, इनाम आपको मिले'),
  referralSteps(
    303,
    'REFER_STEPS_EN',
    'Invite, join, earn',
    'Your friend becomes a leader, and you are rewarded',
  ),
  single(304, 'REFERRAL_CITIES_BG_PAGE', {
    title: ['गुरुग्राम और दिल्ली में', 'In Gurugram and Delhi'],
    motif: 'shop',
    colours: 'sky',
    height: 870,
  }),
];
