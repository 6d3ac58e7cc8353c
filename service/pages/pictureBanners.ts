/*
 * Holds sample banners for the different sub_type layouts, along with an inline video. Each poster
 * entry starts from poster, or from offer when it also has words to share, and then adds the
 * sub_type, button text, link or video that its layout needs. Those additions come after the
 * spread so that they win over the poster's fields. Only the first two entries have a place on
 * Home; the others are marked for the showcase alone.
 */
import { videoAddress } from '../media/addresses';
import { businessCardAddress } from './businessCard';
import { type Entry, linkTo, linkToPage } from './entry';
import { IN_LINE, offer, poster } from './fields';
import { SELLING_TIPS_PAGE } from './sellingTips';

/**
 * Exported because the help page shows the same video as a child, by this id.
 */
export const FOUR_STEPS_VIDEO = 25;

/** One for each layout of the picture banner, and the inline video. */
export const pictureBannerEntries: Entry[] = [
  {
    id: 20,
    home: 35,
    showcase: true,
    // offer takes two sets of words: those drawn on the picture, and a Hindi and English pair to
    // send with it. The commission of 45 is a fixed figure, not worked out from any product.
    content: (reader) => ({
      ...offer(
        reader,
        {
          ...IN_LINE,
          badge: ['इस हफ़्ते', 'This week'],
          title: ['महीने का राशन, थोक के दाम', 'Monthly groceries at wholesale prices'],
          motif: 'basket',
          colours: 'saffron',
        },
        [
          'महीने का पूरा राशन थोक के दाम पर, सीधे घर तक। यहाँ देखें:',
          'The whole month’s groceries at wholesale prices, brought to your door:',
        ],
      ),
      sub_type: 'full_background',
      productDetails: { price_tl_commission: 45 },
    }),
  },
  {
    id: 21,
    home: 63,
    showcase: true,
    // Built with poster because this layout has no share text to pass. The 28 in the title is
    // typed by hand, so it has to change whenever a tip is added to or removed from
    // sellingTips.ts.
    content: (reader) => ({
      ...poster(reader, {
        ...IN_LINE,
        title: ['ज़्यादा बेचने के 28 तरीके', '28 ways to sell more'],
        subtitle: ['हमारे सबसे सफल लीडर्स से', 'From our best leaders'],
        motif: 'growth',
        colours: 'plum',
      }),
      sub_type: 'full_background_without_share',
      text_ctx_pl: reader.say('तरीके पढ़ें', 'Read the tips'),
      ...linkToPage(SELLING_TIPS_PAGE),
    }),
  },
  {
    id: 22,
    showcase: true,
    // Has both share words and a link: the button text says "Find products", and the link leads to
    // Search.
    content: (reader) => ({
      ...offer(
        reader,
        {
          title: ['ताज़ी सब्ज़ियाँ, कल सुबह', 'Fresh vegetables by morning'],
          subtitle: ['आज रात तक ऑर्डर करें', 'Order by tonight'],
          motif: 'vegetables',
          colours: 'leaf',
        },
        [
          'आज ऑर्डर करें, कल सुबह ताज़ी सब्ज़ियाँ पाएं:',
          'Order today, and have fresh vegetables tomorrow morning:',
        ],
      ),
      sub_type: 'contain_background',
      text_ctx_pl: reader.say('सामान खोजें', 'Find products'),
      ...linkTo('Search'),
    }),
  },
  {
    id: 23,
    showcase: true,
    // Sets no sub_type, so it shows the layout that poster gives by itself, with a link to the
    // Savlo screen.
    content: (reader) => ({
      ...poster(reader, {
        title: ['हर ऑर्डर पर कमाई', 'Earn on every order'],
        subtitle: ['अपना वॉलेट देखें', 'See your wallet'],
        motif: 'wallet',
        colours: 'sky',
        height: 260,
      }),
      ...linkTo('Savlo'),
    }),
  },
  {
    id: 24,
    showcase: true,
    // The business card is asked for at the same height as the picture, 440. Change both together,
    // or the overlay will no longer fit.
    content: (reader) => ({
      ...offer(
        reader,
        {
          title: ['घर का सामान, मुझसे मंगाएं', 'Order your groceries from me'],
          motif: 'shop',
          height: 440,
        },
        [
          'घर का सारा सामान कम दाम में, मेरी दुकान से:',
          'Everything for the home at low prices, from my shop:',
        ],
      ),
      sub_type: 'full_background_no_cta_direct_share',
      overlay_template_name: 'business_card',
      transparent_url: businessCardAddress(reader, { height: 440 }),
    }),
  },
  {
    id: FOUR_STEPS_VIDEO,
    showcase: true,
    // The poster stands for the video until it plays, and video_link is built on the reader's
    // origin, so the address follows the host that the reader uses.
    content: (reader) => ({
      ...poster(reader, {
        title: ['चार कदम', 'Four steps'],
        subtitle: ['बेचना सीखें', 'Learn to sell'],
        motif: 'lesson',
        colours: 'night',
      }),
      sub_type: 'video_card_with_details',
      video_link: videoAddress(reader.origin, 'landscape'),
      text_ctx_pl: reader.say('ठीक है', 'Got it'),
    }),
  },
  {
    id: 26,
    showcase: true,
    // The inline video has no poster, so type is written out here, and title_ref is the same in
    // both languages.
    content: ({ origin }) => ({
      type: 'BANNER',
      allow_fullscreen: false,
      title_ref: 'Selling in four steps',
      video_link: videoAddress(origin, 'landscape'),
    }),
  },
  {
    id: 27,
    showcase: true,
    // The link is a constant, unlike the other videos here, whose addresses start from the
    // reader's origin.
    content: (reader) => ({
      ...poster(reader, {
        title: ['लीडर्स की कहानियाँ', 'Leaders’ stories'],
        motif: 'people',
        colours: 'ice',
      }),
      sub_type: 'youtube_video',
      // A well-formed id that names no video: the player needs the internet in any case.
      video_link: 'https://youtu.be/pelorin0001',
    }),
  },
];
