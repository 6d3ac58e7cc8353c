/*
 * Builds the row of stories and the lists under it as content entries. A story is a function of
 * the reader, so its wording and picture address are worked out when an entry's content is asked
 * for, not when the module loads. `picture`, `offer` and `poll` take the fixed settings and return
 * such functions; `LISTS` groups them by topic. `lists` then derives the ids from the position in
 * that table, and `storyEntries` puts the row in front of the lists that it names as children.
 */
import type { CmsEntity } from '../../src/api/records/entity';
import { pictureAddress, videoAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import { POLLS, pollsIn } from '../neighbourhood/polls';
import type { Reader } from '../neighbourhood/reader';
import { BEST_DEALS_LIST, shelfList } from './catalogue';
import { type Entry, linkTo, linkToPage } from './entry';
import { type Poster, poster, shared, type Words } from './fields';

/**
 * Carries no id of its own: `lists` adds `cms_item_id` from the story's place, so the same factory
 * can be used anywhere in the table.
 */
type Story = (reader: Reader) => CmsEntity;
type Link = ReturnType<typeof linkTo>;

/**
 * Spread after the look in `picture`, so a width or height in the look gives way to this size.
 */
const UPRIGHT = { width: 540, height: 960 };
const POLL_MS = 12_000;

/**
 * A link lays its fields over the poster's and changes the sub_type. Without one, the spread of
 * undefined adds nothing and the poster's fields stand as they are.
 */
const picture =
  (look: Poster, link?: Link): Story =>
  (reader) => ({
    ...poster(reader, { ...look, ...UPRIGHT }),
    ...(link && { sub_type: 'full_background_without_share', ...link }),
  });

/** A picture that the leader passes on, with words of invitation. */
const offer =
  (look: Poster, invitation: Words, link?: Link): Story =>
  (reader) => {
    // The picture has to be built first, since its address goes into the shared message. A null
    // address is turned into undefined on the way.
    const story = picture(look, link)(reader);
    const { sharingTemplate, sharingLink } = shared(
      reader,
      reader.say(...invitation),
      story.image_link ?? undefined,
    );
    // The same template serves under both keys, so a change to the invitation reaches the two
    // together.
    const sharingTemplates = { PL: sharingTemplate, CX: sharingTemplate };
    // The sub_type follows the spread on purpose: a linked picture arrives here as
    // `full_background_without_share`, which has to be replaced in a story that can be shared. The
    // link's other fields are kept.
    return { ...story, sub_type: 'full_background', sharingTemplates, sharingLink };
  };

/**
 * The poll is looked up for each reader, because its texts come in the reader's language. An id
 * that `pollsIn` doesn't list leaves `pl_title` and `poll` undefined, while the picture and
 * `poll_id` still go out.
 */
const poll =
  (poll_id: number, colours: Picture['colours']): Story =>
  ({ say, origin }) => {
    const asked = pollsIn(say).find(({ id }) => id === poll_id);
    return {
      type: 'BANNER',
      sub_type: 'full_background_no_cta',
      pl_title: asked?.header,
      image_link: pictureAddress(origin, { colours, ...UPRIGHT }),
      autoscroll_millisecond: POLL_MS,
      poll: asked,
      poll_id,
    };
  };

const welcomeVideo: Story = ({ say, origin }) => ({
  type: 'BANNER',
  sub_type: 'video_card_with_details',
  pl_title: say('स्वागत', 'Welcome'),
  video_link: videoAddress(origin, 'portrait'),
  autoscroll_millisecond: 6000,
  ...linkTo('LeaderTraining'),
});

/**
 * The order counts: both the list's index and the story's place enter the ids. Something put in
 * the middle shifts the ids of all that follows it, whereas something added at the end leaves them
 * alone.
 */
const LISTS: { title: Words; circle: Picture; stories: Story[] }[] = [
  {
    title: ['आज के ऑफ़र', 'Today’s offers'],
    circle: { motif: 'offer', colours: 'rose' },
    stories: [
      offer(
        {
          title: ['आज की सबसे बड़ी बचत', 'Today’s best deals'],
          subtitle: ['घर का सामान, बाज़ार से सस्ता', 'Household goods below market prices'],
          badge: ['सिर्फ़ आज', 'Today only'],
          motif: 'basket',
          colours: 'rose',
        },
        ['$$leaderName की दुकान पर आज बड़ी बचत!', 'Big savings today at $$leaderName’s shop!'],
        linkToPage(BEST_DEALS_LIST),
      ),
      offer(
        {
          title: ['रसोई के सारे मसाले', 'Every spice for the kitchen'],
          subtitle: ['पिसे हुए भी, साबुत भी', 'Ground or whole'],
          motif: 'green-chilli-250g',
          colours: 'saffron',
        },
        ['ताज़े मसाले $$leaderName से मँगाएं', 'Order fresh spices from $$leaderName'],
        linkToPage(shelfList('groceries/spices')),
      ),
      offer(
        {
          title: ['सामान आपके घर तक', 'Brought to your door'],
          subtitle: ['पैसे डिलीवरी पर दें', 'Pay on delivery'],
          motif: 'truck',
          colours: 'sky',
        },
        ['$$leaderName आपका ऑर्डर घर तक पहुँचाएंगे', '$$leaderName brings your order home'],
      ),
    ],
  },
  {
    title: ['ताज़ी सब्ज़ी', 'Fresh from the farm'],
    circle: { motif: 'vegetables', colours: 'leaf' },
    stories: [
      offer(
        {
          title: ['खेत से सीधे आपके पास', 'Straight from the farm'],
          subtitle: ['रोज़ की सब्ज़ी, रोज़ ताज़ी', 'Everyday vegetables, fresh each day'],
          motif: 'vegetables',
          colours: 'leaf',
        },
        ['ताज़ी सब्ज़ी $$leaderName से मँगाएं', 'Order fresh vegetables from $$leaderName'],
        linkToPage(shelfList('fruit-and-vegetables/vegetables')),
      ),
      picture(
        {
          title: ['मौसम के फल आ गए', 'The season’s fruit is in'],
          subtitle: ['सब्ज़ी के साथ फल भी सुझाएं', 'Suggest some with each order'],
          motif: 'orange-1kg',
          colours: 'saffron',
        },
        linkToPage(shelfList('fruit-and-vegetables/fruit')),
      ),
    ],
  },
  {
    title: ['आपकी राय', 'Your say'],
    circle: { motif: 'chat', colours: 'plum' },
    stories: [
      poll(POLLS.evening, 'plum'),
      poll(POLLS.wishedGoods, 'sky'),
      poll(POLLS.recommend, 'night'),
      poll(POLLS.advice, 'leaf'),
    ],
  },
  {
    title: ['सीखें', 'Learn'],
    circle: { motif: 'lesson', colours: 'sky' },
    stories: [
      welcomeVideo,
      picture(
        {
          title: ['रोज़ एक छोटा पाठ', 'One short lesson a day'],
          subtitle: ['ट्रेनिंग एकेडेमी में देखें', 'Watch it in the Training Academy'],
          motif: 'lesson',
          colours: 'night',
        },
        linkTo('LeaderTraining'),
      ),
    ],
  },
  {
    title: ['कमाई के नुस्खे', 'Earn more'],
    circle: { motif: 'rupee', colours: 'saffron' },
    stories: [
      picture({
        title: ['सुबह ऑफ़र भेजें', 'Send offers in the morning'],
        subtitle: ['घर की लिस्ट उसी समय बनती है', 'That is when shopping lists are made'],
        motif: 'chat',
        colours: 'leaf',
      }),
      picture({
        title: ['हर हफ़्ते एक नया ग्राहक', 'One new customer a week'],
        subtitle: ['साल भर में पचास से ज़्यादा', 'Over fifty in a year'],
        motif: 'growth',
        colours: 'plum',
      }),
    ],
  },
];

/**
 * The lists and stories count their ids from here, so a new value moves the whole block.
 */
export const STORY_ROW = 5000;

/** A list's stories take the ids that follow its own. */
const lists = LISTS.map(({ title, circle, stories }, index): Entry => {
  // The first list gets 5010 and the fifth 5050. The second story of the third list gets 5030 + 1
  // + 1 = 5032. Steps of ten leave room for nine stories in a list; a tenth would take the id of
  // the next list.
  const id = STORY_ROW + 10 * (index + 1);
  return {
    id,
    // `cx_title` takes the second wording, the English one, whatever the reader's language, while
    // `pl_title` follows the reader. The stories lie inside the list as whole objects and are not
    // entries themselves.
    content: (reader) => ({
      type: 'BANNER_LIST',
      pl_title: reader.say(...title),
      cx_title: title[1],
      image_link: pictureAddress(reader.origin, { ...circle, width: 120, height: 120 }),
      stories: stories.map((story, place) => ({ cms_item_id: id + 1 + place, ...story(reader) })),
    }),
  };
});

export const storyEntries: Entry[] = [
  {
    id: STORY_ROW,
    home: 10,
    showcase: true,
    // Only ids are named here, 5010 to 5050, so the lists must also stand in `storyEntries` to be
    // found by them.
    content: () => ({ type: 'CMS_STORIES', children: lists.map(({ id }) => id) }),
  },
  ...lists,
];
