/*
 * Writes the HTML pages that the service shows: public articles, a greeting for the leader's
 * account, and a tip card for the feed. Each entry of the table is a function that takes the visit
 * and returns a whole document, with the style inside it. Articles render their sections once in
 * each language, while the tip has a page of its own for each. The name of a page in its address
 * is its key in the table.
 */
import { type Say, sayTo, type Words } from '../neighbourhood/language';
import { escapeMarkup } from './markup';

/**
 * The face called Hindi stands after the faces a device may have itself, so a browser fetches it
 * only when those before it lack a sign. Until it arrives, "swap" shows the text in another face.
 * The rule for "button+button" gives the second of two neighbouring buttons the outlined look.
 */
const STYLE = `
*{box-sizing:border-box}
@font-face{font-family:Hindi;src:url(/media/hindi.woff2);font-display:swap}
body{margin:0;font:15px/1.6 'Noto Sans','Noto Sans Devanagari',Roboto,Hindi,sans-serif;color:#333;background:#fff}
main{max-width:640px;margin:auto;padding:20px}
h1{margin:0;font-size:22px;color:#E40046}
h2{margin:20px 0 2px;font-size:16px;color:#111}
p{margin:0}
hr{margin:0 20px;border:0;border-top:1px solid #DDD}
.card{position:absolute;inset:8px 16px;border-radius:10px;padding:0 16px;display:flex;flex-direction:column;justify-content:center;background:linear-gradient(135deg,#FFF7E3,#FFE3AE)}
.card h1{font-size:18px;color:#27233A}
button{margin:10px 8px 0 0;padding:7px 16px;border:1px solid #E40046;border-radius:20px;font:inherit;font-weight:700;color:#fff;background:#E40046}
button+button{color:#E40046;background:none}`;

/**
 * Title and body go in as markup, unescaped. A caller that has text from elsewhere must escape it
 * first, as the account page does with the leader's name.
 */
const page = (title: string, body: string) => `<!doctype html>
<html lang="hi"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${title}</title><style>${STYLE}</style>${body}</html>`;

/**
 * An undefined name means that nobody is signed in. An empty one belongs to a leader who is signed
 * in but has given no name, and who is still greeted, so the two must not be tested alike.
 */
type Visit = { showsHeading: boolean; leaderName?: string };

/**
 * Both parts are pairs, Hindi first and English second. The order matters, because the pairs are
 * spread into the arguments of say.
 */
type Section = [title: Words, text: Words];

/** In both languages: the app opens the public site without saying which one its leader reads. */
const article =
  (title: Words, ...sections: Section[]) =>
  ({ showsHeading }: Visit) => {
    // Runs once for each language over the same sections, so a text can't be present in one half
    // of the page and absent from the other.
    function textIn(language: 'hi' | 'en') {
      const say = sayTo({ language });
      const heading = showsHeading ? `<h1>${say(...title)}</h1>` : '';
      const text = sections.map(
        ([name, words]) => `<h2>${say(...name)}</h2><p>${say(...words)}</p>`,
      );
      // Overrides the Hindi set on the whole document, so that the English half is read out and
      // hyphenated as English.
      return `<main lang="${language}">${heading}${text.join('')}</main>`;
    }
    // The title holds both languages as well, for example "नियम और शर्तें | Terms and Conditions".
    return page(title.join(' | '), `${textIn('hi')}<hr>${textIn('en')}`);
  };

/**
 * The script reaches the buttons as the globals orders and liked, which a browser makes from their
 * ids: a renamed id must be renamed there too. Messages go out as JSON text, to the app inside its
 * web view and to the parent window elsewhere. The thanks stand inside a single-quoted string of
 * the script, so a translation with an apostrophe would end that string early.
 */
const tipCard = (say: Say) => `<div class="card"><h1>${say('आज की सलाह', 'Tip of the day')}</h1>
<p id="tip">${say('सुबह 9 बजे से पहले अपनी दुकान शेयर करें।', 'Share your shop before 9 am.')}</p>
<div><button id="orders">${say('मेरे ऑर्डर', 'My orders')}</button><button id="liked">${say('अच्छी लगी', 'I like it')}</button></div></div>
<script>
const send = (message) => window.ReactNativeWebView
  ? ReactNativeWebView.postMessage(JSON.stringify(message))
  : parent.postMessage(JSON.stringify(message), '*');
orders.onclick = () => send({ type: 'navigation', payload: { link: 'pelorin-leader://open?app_screen=OrdersList', link_type: 'INTERNAL' } });
liked.onclick = () => {
  send({ type: 'event', payload: { eventName: 'Tip Liked', eventData: { tip: 'share_early' } } });
  liked.textContent = '${say('धन्यवाद!', 'Thank you!')}';
};
</script>`;

/**
 * A new key is enough to publish a page, since the route looks its name up here. The articles are
 * put together at load, but their HTML is built anew for each visit.
 */
export const PAGES = {
  'about-us': article(
    ['Pelorin के बारे में', 'About Pelorin'],
    [
      ['मोहल्ले की अपनी दुकान', 'A shop of your own, next door'],
      [
        'Pelorin के लीडर अपने पड़ोस में राशन और घर का सामान सही दाम पर पहुँचाते हैं।',
        'Pelorin’s leaders bring groceries and household goods to their neighbours at fair prices.',
      ],
    ],
    [
      ['हर ऑर्डर पर कमाई', 'Earn on every order'],
      [
        'सामान और ढुलाई हमारी, ग्राहक आपके। हर डिलीवरी का कमीशन आपके वॉलेट में आता है।',
        'We bring the goods, you know the customers. Each delivery’s commission goes to your wallet.',
      ],
    ],
  ),
  terms: article(
    ['नियम और शर्तें', 'Terms and Conditions'],
    [
      ['आपका खाता', 'Your account'],
      [
        'एक फ़ोन नंबर पर एक खाता बनता है। अपना OTP किसी को न बताएँ।',
        'There is one account for each phone number. Tell nobody your OTP.',
      ],
    ],
    [
      ['कमीशन', 'Commission'],
      [
        'कमीशन ऑर्डर की डिलीवरी के बाद मिलता है। रद्द या वापस हुए सामान पर कमीशन नहीं मिलता।',
        'You get it once the order is delivered. There is none on goods that are cancelled or returned.',
      ],
    ],
    [
      ['डिलीवरी', 'Delivery'],
      [
        'ग्राहक का सामान उसी दिन पहुँचाएँ जिस दिन वह आपके पास आए।',
        'Take the goods to your customer on the day on which they reach you.',
      ],
    ],
  ),
  'privacy-policy': article(
    ['गोपनीयता नीति', 'Privacy Policy'],
    [
      ['हम क्या रखते हैं', 'What we keep'],
      [
        'आपका नाम, फ़ोन नंबर और पता, और उन ग्राहकों की जानकारी जिन्हें आप जोड़ते हैं।',
        'Your name, phone number and address, and the details of the customers whom you add.',
      ],
    ],
    [
      ['किस काम के लिए', 'What for'],
      [
        'ऑर्डर पहुँचाने, कमीशन देने और आपकी मदद करने के लिए।',
        'To deliver orders, pay your commission, and help you.',
      ],
    ],
    [
      ['आपके अधिकार', 'Your rights'],
      [
        'अपनी जानकारी बदलवाने या हटवाने के लिए ऐप में सहायता से संपर्क करें।',
        'To have your details changed or deleted, write to support in the app.',
      ],
    ],
  ),
  'return-policy': article(
    ['वापसी नीति', 'Return Policy'],
    [
      ['वापसी कब होती है', 'What can be returned'],
      [
        'सामान टूटा, खराब या गलत निकले तो ऑर्डर खोलकर वापसी का अनुरोध करें।',
        'Goods that are broken, spoilt or wrong: open the order, and ask for a return.',
      ],
    ],
    [
      ['पैसे कब मिलते हैं', 'When the money comes'],
      [
        'सामान वापस पहुँचने के बाद रकम ग्राहक को लौटा दी जाती है।',
        'The customer gets it back once the goods have been returned.',
      ],
    ],
  ),
  /** Greets the leader whose token it is opened with. */
  account: ({ leaderName }: Visit) =>
    page(
      'मेरा खाता',
      leaderName === undefined
        ? '<main><h1>मेरा खाता</h1><p>यह पेज देखने के लिए साइन इन करें।</p></main>'
        : `<main><h1>नमस्ते, ${escapeMarkup(leaderName)}</h1><p>आप साइन इन हैं।</p></main>`,
    ),
  /** A card for the feed, 150 high, whose buttons post messages to the app. */
  tip: () => page('आज की सलाह', tipCard(sayTo())),
  'tip-en': () => page('Tip of the day', tipCard(sayTo({ language: 'en' }))),
};

/**
 * Follows the keys of the table, so the compiler rejects an address for a page that doesn't exist.
 */
export type PageName = keyof typeof PAGES;
