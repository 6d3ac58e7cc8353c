/*
 * Defines two pages about customers: one with a banner for each segment, and one that explains
 * requests from nearby. Both number their banners upwards from the page's own id.
 */
import { SEGMENTS } from '../neighbourhood/segments';
import { type Entry, linkTo } from './entry';
import { poster, posterPage, titled, withChildren } from './fields';

export const SEGMENTS_PAGE = 2700;
export const REQUEST_DETAILS_PAGE = 40311;

const STRIP = { height: 260 };

export const customerEntries: Entry[] = [
  ...withChildren(
    {
      id: SEGMENTS_PAGE,
      // A segment's id becomes the cohort_id of its link and its other fields the look of its
      // banner. They are spread after STRIP, so a segment with a height of its own would keep it.
      content: (reader) => ({
        type: 'PAGE',
        ...titled(reader, ['कस्टमर ग्रुप', 'Customer groups']),
        show_back_btn_header: true,
      }),
    },
    SEGMENTS.map(({ id, ...look }) => (reader) => ({
      ...poster(reader, { ...STRIP, ...look }),
      ...linkTo('CustomerSegmentList', { cohort_id: id }),
    })),
  ),
  ...posterPage({
    id: REQUEST_DETAILS_PAGE,
    posters: [
      {
        ...STRIP,
        title: ['हम पास के कस्टमर ढूंढते हैं', 'We find customers nearby'],
        subtitle: ['समय रहते उन्हें जोड़ लें', 'Add them while there is time'],
        motif: 'people',
        colours: 'mint',
      },
      {
        ...STRIP,
        title: ['ऑर्डर आप पहुँचाएं', 'You deliver their orders'],
        subtitle: ['हर ऑर्डर पर कमीशन पाएं', 'And earn on each of them'],
        motif: 'rupee',
        colours: 'cream',
      },
    ],
  }),
];
