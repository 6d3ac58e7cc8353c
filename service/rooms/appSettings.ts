/*
 * Puts together the settings that the app reads: messages, the walkthrough, picture and video
 * addresses, and a few limits and switches. `appSettings` is the way in, and the two functions
 * above it supply its larger parts. Texts follow `say`, also those drawn into pictures, and media
 * addresses start from `origin`, so the result fits one language and one origin and has to be
 * built anew for another.
 */
import { pictureAddress, videoAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import type { Say } from '../neighbourhood/language';
import { namedEntityIds } from '../pages/library';

/**
 * All four messages are sent whatever state the leader is in, so the choice among them is left to
 * the reader of the settings.
 */
const stateMessages = (say: Say) => ({
  PAYMENT_PENDING: say(
    'इसके लिए पहले होम पेज पर रजिस्ट्रेशन फ़ीस भरें।',
    'To do this, first pay the registration fee on the Home page.',
  ),
  PAYMENT_DONE: say(
    'आपकी पेमेंट मिल गई है। हमारे रिलेशनशिप मैनेजर की कॉल के बाद आपकी दुकान चालू हो जाएगी।',
    'We have your payment. Your shop opens once our relationship manager has called you.',
  ),
  LEADER_SUSPENDED: say(
    'आपका अकाउंट सस्पेंड है। इसे दोबारा चालू कराने के लिए टिकट बनाएं।',
    'Your account is suspended. Raise a ticket to have it opened again.',
  ),
  CANNOT_USE_APP: say(
    'आपके अकाउंट की जाँच चल रही है। मंज़ूरी मिलते ही आप यह कर पाएंगे।',
    'We are checking your account. You can do this as soon as it is approved.',
  ),
});

/**
 * Gives three slides: two single pictures 400 high, then a list of two pictures of 160 each. That
 * makes 320 together, lower than the other slides.
 */
function walkthroughSlides(say: Say, origin: string) {
  // The size goes both into the address and beside it, so the measures the app is told are those
  // the picture was asked for in.
  const picture = (height: number, content: Picture) => {
    const size = { width: 320, height };
    // `size` is spread after `content`, so a width or height within the content would give way to
    // it. Every picture of the walkthrough is therefore 320 wide.
    return { image: pictureAddress(origin, { ...content, ...size }), ...size };
  };
  // The app puts its last button under a third slide that is a list.
  return [
    picture(400, {
      title: say('घर से दुकान चलाएं', 'Open your shop from home'),
      subtitle: say('न किराया, न स्टॉक', 'No rent, no stock'),
      motif: 'shop',
    }),
    picture(400, {
      title: say('पड़ोस से ऑर्डर लें', 'Take orders from your neighbours'),
      subtitle: say('व्हाट्सएप पर ऑफ़र शेयर करें', 'Share offers on WhatsApp'),
      motif: 'people',
      colours: 'sky',
    }),
    [
      picture(160, {
        title: say('सामान पहुँचाएं', 'Deliver the goods'),
        motif: 'truck',
        colours: 'saffron',
      }),
      picture(160, {
        title: say('हर ऑर्डर पर कमाएं', 'Earn on every order'),
        motif: 'rupee',
        colours: 'leaf',
      }),
    ],
  ];
}

/**
 * The names of the settings are a contract with whoever reads them, and nothing here declares a
 * type for the result, so the compiler won't notice a misspelt or missing one. `colours` on a
 * picture takes either the name of a scheme, such as `blush`, or a pair of colours, as the
 * invitation picture does.
 */
export const appSettings = (say: Say, origin: string) => ({
  SHOW_SIGNUP_CODE: true,
  SHOW_TIMELINE: true,
  LEADER_STATE_MESSAGES: stateMessages(say),
  WALKTHROUGH: { images: walkthroughSlides(say, origin) },
  NUM_TIMES_SHOW_OB_VIDEO: 3,
  OB_VIDEO_URL: videoAddress(origin, 'landscape'),
  MULTILANG_DISABLED: [],
  ENABLE_WALL_SESSION_TRACKING: true,
  INVITE_FRIENDS_EXPIRES_IN_DAY: 7,
  INVITE_FRIENDS_PERMISSION_DENIED: pictureAddress(origin, {
    title: say('दोस्तों को बुलाएं', 'Invite your friends'),
    subtitle: say('सेटिंग्स में कॉन्टेक्ट्स की परमिशन दें', 'Allow contacts in the settings'),
    motif: 'people',
    colours: ['#E1F5FE', '#E1F5FE'],
    width: 720,
    height: 1000,
  }),
  LEADER_TO_LEADER_REFERRAL: {
    REFERRAL_MODAL: pictureAddress(origin, {
      motif: 'people',
      colours: 'blush',
      width: 300,
      height: 195,
    }),
  },
  PL_CART_SHARE: say(
    'नमस्ते! यह रहा आपका कार्ट। सब ठीक हो तो बताइए, ऑर्डर कर दें।',
    'Hello! Here is your cart. Tell me if it is right, and I will place the order.',
  ),
  cmsPoweredEntities: namedEntityIds,
});
