import { type Say, sayTo } from '../neighbourhood/language';
import { escapeMarkup } from './markup';

const STYLE = `
*{box-sizing:border-box}
@font-face{font-family:Hindi;src:url(/media/hindi.woff2);font-display:swap}
body{margin:0;font:15px/1.6 'Noto Sans','Noto Sans Devanagari',Roboto,Hindi,sans-serif;color:#333;background:#fff}
main{max-width:640px;margin:auto;padding:20px}
h1{margin:0;font-size:22px;color:#E40046}
h2{margin:20px 0 2px;font-size:16px;color:#111}
p{margin:0}
.card{position:absolute;inset:8px 16px;border-radius:10px;padding:0 16px;display:flex;flex-direction:column;justify-content:center;background:linear-gradient(135deg,#FFF7E3,#FFE3AE)}
.card h1{font-size:18px;color:#27233A}
button{margin:10px 8px 0 0;padding:7px 16px;border:1px solid #E40046;border-radius:20px;font:inherit;font-weight:700;color:#fff;background:#E40046}
button+button{color:#E40046;background:none}`;

const page = (title: string, body: string) => `<!doctype html>
<html lang="hi"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${title}</title><style>${STYLE}</style>${body}</html>`;

type Visit = { showsHeading: boolean; leaderName?: string };

const article =
  (title: string, sections: Record<string, string>) =>
  ({ showsHeading }: Visit) => {
    const text = Object.entries(sections).map(([name, words]) => `<h2>${name}</h2><p>${words}</p>`);
    return page(title, `<main>${showsHeading ? `<h1>${title}</h1>` : ''}${text.join('')}</main>`);
  };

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

export const PAGES = {
  'about-us': article('Pelorin के बारे में', {
    'मोहल्ले की अपनी दुकान': 'Pelorin के लीडर अपने पड़ोस में राशन और घर का सामान सही दाम पर पहुँचाते हैं।',
    'हर ऑर्डर पर कमाई': 'सामान और ढुलाई हमारी, ग्राहक आपके। हर डिलीवरी का कमीशन आपके वॉलेट में आता है।',
  }),
  terms: article('नियम और शर्तें', {
    'आपका खाता': 'एक फ़ोन नंबर पर एक खाता बनता है। अपना OTP किसी को न बताएँ।',
    कमीशन: 'कमीशन ऑर्डर की डिलीवरी के बाद मिलता है। रद्द या वापस हुए सामान पर कमीशन नहीं मिलता।',
    डिलीवरी: 'ग्राहक का सामान उसी दिन पहुँचाएँ जिस दिन वह आपके पास आए।',
  }),
  'privacy-policy': article('गोपनीयता नीति', {
    'हम क्या रखते हैं': 'आपका नाम, फ़ोन नंबर और पता, और उन ग्राहकों की जानकारी जिन्हें आप जोड़ते हैं।',
    'किस काम के लिए': 'ऑर्डर पहुँचाने, कमीशन देने और आपकी मदद करने के लिए।',
    'आपके अधिकार': 'अपनी जानकारी बदलवाने या हटवाने के लिए ऐप में सहायता से संपर्क करें।',
  }),
  'return-policy': article('वापसी नीति', {
    'वापसी कब होती है': 'सामान टूटा, खराब या गलत निकले तो ऑर्डर खोलकर वापसी का अनुरोध करें।',
    'पैसे कब मिलते हैं': 'सामान वापस पहुँचने के बाद रकम ग्राहक को लौटा दी जाती है।',
  }),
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

export type PageName = keyof typeof PAGES;
