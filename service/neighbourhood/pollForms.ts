/*
 * Makes the two questions of the shop's poll form in the reader's language, both sharing one
 * title, picture and closing message.
 */
import type { PollFormItem } from '../../src/api/records/pollForm';
import { pictureAddress } from '../media/addresses';
import type { Reader } from './reader';

export const SHOP_POLL_FORM = 1;

export function shopPollForm({ say, origin }: Reader): PollFormItem[] {
  const title = say('आपकी दुकान, आपकी राय', 'Your shop, your say');
  // encodeURIComponent has already turned a real plus into %2B, so each + in pl_title means a
  // space: 'Your shop, your say' becomes 'Your+shop%2C+your+say'. The picture is requested at 280
  // high, twice bg_img_height.
  const form = {
    type: 'SUBJECTIVE_QUESTION',
    pl_title: encodeURIComponent(title).replaceAll('%20', '+'),
    bg_img: pictureAddress(origin, {
      title: say('बस दो सवाल', 'Just two questions'),
      motif: 'chat',
      colours: 'cream',
      width: 720,
      height: 280,
    }),
    bg_img_height: 140,
    success_msg: say('आपकी राय के लिए धन्यवाद', 'Thank you for your answers'),
    randomize: false,
  };
  return [
    {
      ...form,
      poll_id: 601,
      header: say('आपके ग्राहक', 'Your customers'),
      question: say(
        'वे कौन सा सामान माँगते हैं जो हमारे पास नहीं है?',
        'What do they ask for that we lack?',
      ),
    },
    {
      ...form,
      poll_id: 602,
      header: say('आपका काम', 'Your work'),
      question: say('किस काम में सबसे ज़्यादा समय लगता है?', 'Which task takes most of your time?'),
    },
  ];
}
