/*
 * Turns the table of courses into the entries of the training academy: a page, its head, a banner
 * that leads there, and for each course a list with its videos. `courseEntries` makes a course's
 * list and videos together, and the page names the courses by id. Both sides get the id from
 * `courseId` with the index in `COURSES`, which is what keeps the page's children and the entries
 * in step.
 */
import { videoAddress } from '../media/addresses';
import { type Entry, linkTo } from './entry';
import { IN_LINE, pictured, type Poster, poster, type Words } from './fields';

type Lesson = [hindi: string, english: string, motif: Poster['motif']];

/**
 * A course's index and a lesson's place settle their ids and colours, so reordering the table
 * renumbers them.
 */
const COURSES: { title: Words; lessons: Lesson[] }[] = [
  {
    title: ['शुरुआत करें', 'Getting started'],
    lessons: [
      ['बेचने के चार कदम', 'The four steps of selling', 'lesson'],
      ['अपनी दुकान शेयर करें', 'Share your shop', 'shop'],
      ['पहला ग्राहक कैसे जोड़ें', 'Add your first customer', 'people'],
      ['पहला ऑर्डर कैसे करें', 'Place your first order', 'basket'],
    ],
  },
  {
    title: ['बिक्री बढ़ाएं', 'Selling more'],
    lessons: [
      ['व्हाट्सएप पर ऑफ़र भेजने का सही समय', 'The best time to send offers on WhatsApp', 'chat'],
      ['महीने का राशन एक साथ बेचें', 'Sell the month’s groceries at once', 'basket'],
      ['ताज़ी सब्ज़ी से रोज़ के ऑर्डर', 'Daily orders with fresh vegetables', 'vegetables'],
      ['त्योहारों की तैयारी', 'Get ready for the festivals', 'lamp'],
      ['बाज़ार के दाम से तुलना दिखाएं', 'Compare with market prices', 'offer'],
      ['पुराने ग्राहकों को वापस लाएं', 'Win back former customers', 'people'],
      ['कूपन का सही इस्तेमाल', 'Make the most of coupons', 'gift'],
      ['पड़ोस में पहचान बनाएं', 'Become known in the neighbourhood', 'shop'],
      ['छूटे हुए कार्ट को ऑर्डर में बदलें', 'Turn a left cart into an order', 'basket'],
      ['कॉन्टेस्ट कैसे जीतें', 'How to win a contest', 'trophy'],
      ['दोस्तों को पार्टनर बनाएं', 'Bring friends in as partners', 'people'],
      ['हर महीने का लक्ष्य तय करें', 'Set a goal for each month', 'growth'],
    ],
  },
  {
    title: ['डिलीवरी और कमाई', 'Deliveries and earnings'],
    lessons: [
      ['डिलीवरी का दिन कैसे संभालें', 'How to run a delivery day', 'truck'],
      ['कमीशन कब और कितना मिलता है', 'When commission comes, and how much', 'rupee'],
      ['वॉलेट से बैंक में पैसे भेजें', 'Move money from wallet to bank', 'wallet'],
    ],
  },
];

/**
 * Taken in turn by the lessons; the remainder in `courseEntries` follows the length, so a colour
 * can be added or dropped freely.
 */
const COLOURS = ['sky', 'leaf', 'saffron', 'plum', 'rose'] as const;

const ACADEMY = 5500;
const ACADEMY_HEAD = 5501;
const ACADEMY_BANNER = 5502;

/**
 * The three courses get 5600, 5700 and 5800. A course has room for 99 lessons before it reaches
 * the id of the next one.
 */
export const courseId = (index: number) => 5600 + 100 * index;

/** A course's lessons take the ids that follow its own. All play the one film we have. */
function courseEntries({ title, lessons }: (typeof COURSES)[number], index: number): Entry[] {
  // For the third lesson of the second course, index is 1 and place is 2: its id is 5700 + 1 + 2 =
  // 5703 and its colour is number (1 + 2) % 5 = 3, counted from zero, which is plum. Adding the
  // index makes each of these courses begin with another colour.
  const videos = lessons.map(([hindi, english, motif], place): Entry => ({
    id: courseId(index) + 1 + place,
    content: (reader) => ({
      type: 'BANNER',
      sub_type: 'video_card_with_details',
      pl_title: reader.say(hindi, english),
      title_ref: reader.say(hindi, english),
      video_link: videoAddress(reader.origin, 'landscape'),
      ...pictured(reader, {
        motif,
        colours: COLOURS[(index + place) % COLOURS.length],
        width: 429,
        height: 252,
      }),
    }),
  }));
  // `title_ref` keeps the English wording for every reader, while `pl_title` follows the reader's
  // language. The children are taken from `videos`, so the list can't name a lesson that has no
  // entry.
  const content: Entry['content'] = ({ say }) => ({
    type: 'BANNER_LIST_HORIZONTAL',
    pl_title: say(...title),
    title_ref: title[1],
    layout_columns: 2.1,
    link_params: 'cms_item_id',
    ...linkTo('TrainingVideoListing'),
    children: videos.map(({ id }) => id),
  });
  // The list names its videos by id only, so they are returned beside it as entries of their own.
  return [{ id: courseId(index), content }, ...videos];
}

export const trainingEntries: Entry[] = [
  {
    id: ACADEMY,
    name: 'TRAINING_VIDEOS_PAGE',
    // With the present table the children are 5501, 5600, 5700 and 5800. The banner is left out,
    // since it has its own `home` value and links to the training screen from there.
    content: () => ({
      type: 'PAGE',
      children: [ACADEMY_HEAD, ...COURSES.map((_, index) => courseId(index))],
    }),
  },
  {
    id: ACADEMY_HEAD,
    content: (reader) =>
      poster(reader, {
        title: ['सीखें और ज़्यादा कमाएं', 'Learn, and earn more'],
        subtitle: ['हर काम का एक छोटा वीडियो', 'A short video for every task'],
        motif: 'growth',
        colours: 'cream',
        height: 260,
      }),
  },
  {
    id: ACADEMY_BANNER,
    home: 57,
    content: (reader) => ({
      ...poster(reader, {
        ...IN_LINE,
        title: ['ट्रेनिंग एकेडेमी', 'Training Academy'],
        subtitle: ['छोटे वीडियो से बेचना सीखें', 'Learn to sell from short videos'],
        badge: ['अभी देखें', 'Watch now'],
        motif: 'lesson',
        colours: 'night',
        height: 280,
      }),
      ...linkTo('LeaderTraining'),
    }),
  },
  ...COURSES.flatMap(courseEntries),
];
