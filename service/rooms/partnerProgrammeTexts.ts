/*
 * Puts together the texts, videos and picture that explain the partner programme, in the reader's
 * language. Small helpers turn each pair of Hindi and English into one entry, and the result is a
 * plain object built anew on each call, with nothing stored. The media addresses are formed with
 * the origin of the request's reader.
 */
import type { LogisticsInfo } from '../../src/api/records/brownLogistics';
import { pictureAddress, videoAddress } from '../media/addresses';
import type { Reader } from '../neighbourhood/reader';
import { PARTNER_FEE } from '../trade/partnerOffers';

/**
 * Made from the same constant that the earnings are calculated with, so the texts can't promise
 * another amount. A fee of 20 would read ₹20.
 */
const FEE = `₹${PARTNER_FEE}`;

/**
 * Needs only the reader's language and origin, so the answer doesn't depend on her orders or
 * offers.
 */
export function logisticsInfoOf({ say, origin }: Reader): LogisticsInfo {
  // Makes one bullet of a tab. As everywhere with `say`, Hindi comes first; swapped arguments
  // would still compile, as both are strings.
  const line = (hindi: string, english: string) => ({ type: 'li', value: say(hindi, english) });
  // Both videos share one address and one button text; only their titles differ.
  const video = (hindi: string, english: string) => ({
    url: videoAddress(origin, 'landscape'),
    title: say(hindi, english),
    cta: say('पूरी जानकारी देखें', 'View full info'),
  });
  // Prepared up here because it goes in among the bullets, as the last entry of the second tab,
  // where its type is 'image' and not 'li'.
  const picture = pictureAddress(origin, {
    motif: 'truck',
    colours: 'cream',
    width: 640,
    height: 780,
  });

  // `$$brownOrder` reaches the app literally. In a template string only a dollar sign directly
  // followed by a brace starts an insertion, so `${FEE}` is filled in while the marker stays as
  // written. It has to be kept unchanged in both languages when a text is reworded. The entries of
  // each tab are sent in the order in which they stand here.
  return {
    video1: video(
      `हर $$brownOrder की डिलीवरी पर आपको ${FEE} मिलेंगे`,
      `You earn ${FEE} on every $$brownOrder that you deliver`,
    ),
    video2: video(
      'एक्सेप्ट किए हुए $$brownOrder की डिलीवरी ऐसे करें',
      'This is how an accepted $$brownOrder is delivered',
    ),
    modal: {
      tab1_title: say('पड़ोस में डिलीवरी करें, ज़्यादा कमाएं', 'Deliver next door, and earn more'),
      tab1: [
        line(
          'हर $$brownOrder आपके पड़ोस के किसी ऐसे ग्राहक का है, जो आपसे नहीं जुड़ा है।',
          'A $$brownOrder is for somebody near you who is not your customer.',
        ),
        line('पता देखें, फिर एक्सेप्ट या रिजेक्ट करें।', 'Read the address, then accept or reject.'),
        line(`हर डिलीवरी के ${FEE} आपके सैवलो में आएंगे।`, `Each delivery puts ${FEE} into your wallet.`),
      ],
      tab2_title: say('एक्सेप्ट करने के बाद क्या करें', 'What to do after you accept'),
      tab2: [
        line(
          'आपका $$brownOrder बाकी पैकेट्स के साथ आएगा।',
          'Your $$brownOrder comes with your other packets.',
        ),
        line('पेमेंट हो चुकी है: ग्राहक से पैसे न लें।', 'It is paid for: take no cash.'),
        line('पैकेट देने के बाद डिलीवरी मार्क करें।', 'Mark the delivery once you have handed it over.'),
        { type: 'image', value: picture },
      ],
    },
    warning_popup: {
      title: say('ध्यान दें', 'Please note'),
      body_title: say('पहले पता ज़रूर देखें', 'Read the address first'),
      description: say(
        'सिर्फ़ वही ऑर्डर एक्सेप्ट करें, जिसे आप उसी दिन पहुँचा सकें।',
        'Accept only the orders that you can deliver on the same day.',
      ),
      cta: say('ठीक है', 'Understood'),
    },
    error_popup: say('यह ऑर्डर अब उपलब्ध नहीं है।', 'This order is no longer available.'),
  };
}
