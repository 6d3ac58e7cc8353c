/*
 * Two invitations on Home for leaders to order for themselves, one with a picture and one with a
 * video, both leading to the best deals.
 */
import { videoAddress } from '../media/addresses';
import { BEST_DEALS_LIST } from './catalogue';
import { type Entry, linkToPage } from './entry';
import { poster, titled } from './fields';

export const selfOrderEntries: Entry[] = [
  {
    id: 3300,
    home: 73,
    showcase: true,
    // type and sub_type must follow the poster's fields to replace them; before the spread, any
    // value from poster would win.
    content: (reader) => ({
      ...poster(reader, {
        badge: ['खुद के लिए', 'For yourself'],
        title: ['अपने घर का सामान भी मंगाएं', 'Shop for your own home too'],
        motif: 'basket',
        colours: 'saffron',
        height: 320,
        inset: 10,
        insetLeft: 1,
        insetRight: 1,
      }),
      type: 'SELF_ORDER_BANNER_ONLY',
      sub_type: null,
      ...linkToPage(BEST_DEALS_LIST),
    }),
  },
  {
    id: 3301,
    home: 96,
    showcase: true,
    // Takes no poster: the title, the video and the link are all it carries.
    content: (reader) => ({
      type: 'SELF_ORDER_BANNER',
      ...titled(reader, ['पहले खुद मंगाकर देखें', 'Try an order yourself']),
      video_link: videoAddress(reader.origin, 'landscape'),
      ...linkToPage(BEST_DEALS_LIST),
    }),
  },
];
