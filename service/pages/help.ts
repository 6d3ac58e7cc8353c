/*
 * Builds one help page whose three posters each put a question in the title and its answer in the
 * subtitle, with the four steps video added by id.
 */
import type { Entry } from './entry';
import { posterPage } from './fields';
import { FOUR_STEPS_VIDEO } from './pictureBanners';

/** The app knows this id: it sends there every leader who can't raise a ticket yet. */
export const HELP_PAGE = 25408;

/**
 * The video's entry belongs to pictureBanners.ts, so only its id is listed under more. A second
 * entry with that id would make library.ts throw.
 */
export const helpEntries: Entry[] = posterPage({
  id: HELP_PAGE,
  title: ['मदद', 'Help'],
  posters: [
    {
      title: ['दुकान कब चालू होगी?', 'When does my shop open?'],
      subtitle: ['फ़ीस भरने और हमारी एक कॉल के बाद', 'After the fee and one call from us'],
      motif: 'shop',
      colours: 'blush',
    },
    {
      title: ['कमाई कैसे होती है?', 'How do I earn?'],
      subtitle: [
        'हर डिलीवर हुए ऑर्डर का कमीशन वॉलेट में आता है',
        'Each delivered order pays into your wallet',
      ],
      motif: 'rupee',
      colours: 'mint',
    },
    {
      title: ['क्या स्टॉक रखना होगा?', 'Do I keep any stock?'],
      subtitle: ['नहीं, ऑर्डर का सामान हम आप तक लाते हैं', 'No, we bring each order to you'],
      motif: 'truck',
      colours: 'ice',
    },
  ],
  more: [FOUR_STEPS_VIDEO],
});
