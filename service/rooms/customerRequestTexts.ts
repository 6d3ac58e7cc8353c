import type { PzoCxListMeta, PzoCxSummary } from '../../src/api/records/customerRequest';
import { pictureAddress } from '../media/addresses';
import type { Say } from '../neighbourhood/language';
import { REQUEST_DETAILS_PAGE } from '../pages/customers';

export function summaryTexts(say: Say): PzoCxSummary['metadata'] {
  const btnTxt = say('लिस्ट देखें', 'See the list');
  const waiting = {
    requestsTxt: say('रिक्वेस्ट', 'requests'),
    title: say('आपके पास के लोग आपकी दुकान से जुड़ना चाहते हैं', 'People nearby want to join your shop'),
    btnTxt,
  };
  const texts = {
    PENDING_AND_NEW_REQUESTS: waiting,
    PENDING_REQUESTS: waiting,
    NEW_REQUESTS: { ...waiting, requestsTxt: say('नई रिक्वेस्ट', 'new requests') },
    ONLY_REJECTED_REQUESTS: {
      requestsTxt: say('रिजेक्टेड', 'rejected'),
      title: say('आप इन्हें अब भी जोड़ सकते हैं', 'You can still add them'),
      btnTxt,
    },
    MAPPED_ALL_REQUESTS: {
      successTxt: say('बधाई हो!', 'Well done!'),
      title: say('आपने सभी कस्टमर जोड़ लिए हैं', 'You have added everybody'),
      btnTxt: say('कस्टमर देखें', 'See customers'),
    },
  };
  return { default: texts, stack: texts };
}

export const listMeta = (say: Say, origin: string): PzoCxListMeta => ({
  reason_head_text: say('कस्टमर को ना जोड़ने का क्या कारण है?', 'Why not add this customer?'),
  reason_list: [
    { key: 'TOO_FAR', text: say('घर बहुत दूर है', 'They live too far away') },
    { key: 'NO_ANSWER', text: say('फ़ोन नहीं उठाते', 'They do not pick up the phone') },
    { key: 'TOO_MANY', text: say('मेरे पास पहले से बहुत कस्टमर हैं', 'I have enough customers') },
    { key: 'OTHER', text: say('कोई और कारण', 'Another reason') },
  ],
  warning_modal: {
    title: say('ध्यान दें', 'Please note'),
    subTitle: say('डिलीवरी आपको करनी होगी', 'You deliver to them'),
    desc: say(
      '<p>उन्हीं को जोड़ें जिनके <b>घर तक</b> आप हर ऑर्डर पहुँचा सकें।</p>',
      '<p>Add only those to <b>whose door</b> you can bring every order.</p>',
    ),
    btnText: say('ठीक है', 'Understood'),
  },
  no_result_img: pictureAddress(origin, {
    motif: 'people',
    colours: 'mint',
    width: 360,
    height: 360,
    inset: 12,
  }),
  all_info_title: say('नए कस्टमर कैसे जुड़ते हैं', 'How new customers join'),
  all_info_content_cms: String(REQUEST_DETAILS_PAGE),
});
