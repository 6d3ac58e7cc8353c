/*
 * Holds the posts that the wall starts with, as data that needs no ledger and no clock. Authors
 * are named by key and ages given in hours; firstWall turns these into ids and times when it
 * builds the wall. It also derives the likes and shares from a post's place in the list, so
 * inserting or moving an entry changes who liked the posts after it.
 */
import { NO_TEXT, type WallAttachment } from '../../src/api/records/wall';
import { gifAddress, pictureAddress, videoAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import type { leaderPhones } from '../neighbourhood/leaderPhones';
import type { NEIGHBOURS } from './members';
import type { Poll, Post } from './types';

/**
 * A key from either list will do, so a misspelt author does not compile. firstWall looks among the
 * neighbours first.
 */
export type Who = keyof typeof NEIGHBOURS | keyof typeof leaderPhones;

/**
 * Left out, attachments become an empty list and standing becomes 'open'. A post with another
 * standing gets no likes or shares from the crowd.
 */
export type FirstPost = Partial<Pick<Post, 'attachments' | 'standing'>> & {
  /**
   * Written by hand, so it stays the same whenever the wall is built. It must be unique, because a
   * post is looked up by it and the first match is taken.
   */
  uuid: string;
  by: Who;
  /**
   * Counted back from the moment the wall is built. It has to leave room for the post's likes,
   * comments and shares, which take three minutes each.
   */
  hoursAgo: number;
  /**
   * NO_TEXT marks a post that is just a picture or a poll; the review list and the notifications
   * test for it.
   */
  content: string;
  /**
   * The days run from the post, not from today. Three days on a post 120 hours old closed 48 hours
   * ago, while 90 days on one from 3 hours ago is still open.
   */
  poll?: Pick<Poll, 'id' | 'question' | 'answers'> & { days: number };
  /**
   * The earliest first, since each is dated after the one before it. The author of the post may be
   * among the writers.
   */
  comments?: [Who, string][];
};

/**
 * One for each place in a row of photos. There are seven, and the longest row uses them all; an
 * eighth photo would get undefined.
 */
const COLOURS = ['saffron', 'leaf', 'sky', 'plum', 'cream', 'rose', 'mint'] as const;

/**
 * The picture is spread last, so its own size wins: a height of 360 gives 600 by 360 instead of
 * the square.
 */
const photo = (picture: Picture): WallAttachment => ({
  type: 'image',
  url: pictureAddress('', { width: 600, height: 600, ...picture }),
  meta: {},
});

/**
 * Colours go by place: 'shop' and 'gift' come out saffron and leaf.
 */
const photos = (...motifs: string[]) =>
  motifs.map((motif, place) => photo({ motif, colours: COLOURS[place] }));

/** The newest first. */
export const FIRST_POSTS: FirstPost[] = [
  {
    uuid: 'hundred-orders',
    by: 'meena',
    hoursAgo: 1,
    content: 'इस महीने मेरे 100 ऑर्डर पूरे हुए! साथ देने के लिए पूरे परिवार का धन्यवाद।',
    attachments: [photo({ title: '100 ऑर्डर पूरे', motif: 'trophy', colours: 'plum' })],
    comments: [
      ['rajesh', 'बहुत बढ़िया मीना जी, ऐसे ही आगे बढ़ते रहिए।'],
      ['savita', 'बधाई हो दीदी! हमें भी कुछ टिप्स दीजिए।'],
    ],
  },
  {
    uuid: 'best-hours',
    by: 'office',
    hoursAgo: 3,
    content: 'आपकी राय से हम डिलीवरी का समय तय करेंगे।',
    poll: {
      id: 601,
      days: 90,
      question: ['आपके ग्राहक ऑर्डर कब करते हैं?', 'When do your customers order?'],
      answers: [
        ['सुबह', 'In the morning'],
        ['दोपहर', 'At noon'],
        ['शाम', 'In the evening'],
      ],
    },
  },
  {
    uuid: 'morning-offers',
    by: 'approved',
    hoursAgo: 5,
    content: 'मेरी सलाह: रोज़ सुबह 8 बजे अपने व्हाट्सऐप ग्रुप में आज के ऑफ़र भेजें।',
    comments: [['komal', 'कल से मैं भी यही करूँगी।']],
  },
  {
    uuid: 'new-shelves',
    by: 'lakshmi',
    hoursAgo: 8,
    content: 'आज की डिलीवरी आ गई। सब्ज़ियाँ एकदम ताज़ी हैं।',
    attachments: [
      photo({ motif: 'vegetables', colours: 'leaf', height: 360 }),
      photo({ motif: 'truck', colours: 'saffron', height: 476 }),
      photo({ motif: 'basket', colours: 'sky', height: 476 }),
    ],
  },
  {
    uuid: 'shop-tour',
    by: 'rajesh',
    hoursAgo: 11,
    content: 'नए पार्टनर यह छोटा वीडियो ज़रूर देखें।',
    attachments: [{ type: 'video', url: videoAddress('', 'portrait'), meta: {} }],
  },
  {
    uuid: 'first-stock',
    by: 'approved',
    hoursAgo: 14,
    content: 'त्योहार के लिए दुकान सज गई है।',
    attachments: photos('shop', 'gift'),
    standing: 'underReview',
  },
  {
    uuid: 'festival-lamp',
    by: 'savita',
    hoursAgo: 20,
    content: 'पूरे परिवार को शुभकामनाएँ!',
    attachments: [{ type: 'gif', url: gifAddress('', 'lamp'), meta: {} }],
    comments: [['approved', 'आपको भी बहुत-बहुत शुभकामनाएँ।']],
  },
  {
    uuid: 'partners-meeting',
    by: 'nirmala',
    hoursAgo: 27,
    content: 'गुरुग्राम की पार्टनर मीटिंग की कुछ झलकियाँ।',
    attachments: photos('people', 'lesson', 'trophy', 'chat', 'gift', 'growth', 'shop'),
  },
  {
    uuid: 'quick-money',
    by: 'ashok',
    hoursAgo: 33,
    content: 'घर बैठे पैसे दोगुने करें, आज ही मुझसे बात करें।',
    standing: 'reported',
  },
  {
    uuid: 'first-commission',
    by: 'verifiedByCall',
    hoursAgo: 45,
    content: NO_TEXT,
    attachments: [photo({ title: 'मेरा पहला कमीशन', motif: 'wallet', colours: 'leaf' })],
  },
  {
    uuid: 'month-stars',
    by: 'approved',
    hoursAgo: 60,
    content: 'इस हफ़्ते मेरे ग्राहकों ने सबसे ज़्यादा यही मंगाया।',
    attachments: photos('basket', 'vegetables', 'offer', 'gift'),
    comments: [
      ['jyoti', 'मेरे यहाँ भी सब्ज़ियाँ सबसे ज़्यादा बिकती हैं।'],
      ['feePaid', 'दीदी, आप ऑफ़र कैसे शेयर करती हैं?'],
      ['approved', 'प्रोडक्ट पर व्हाट्सऐप का बटन दबाइए, बस।'],
    ],
  },
  {
    uuid: 'rainy-day',
    by: 'imran',
    hoursAgo: 80,
    content: 'बारिश में भी सारे ऑर्डर समय पर पहुँचाए। ग्राहक खुश तो हम खुश।',
    attachments: photos('truck', 'people'),
  },
  {
    uuid: 'next-goods',
    by: 'office',
    hoursAgo: 120,
    content: NO_TEXT,
    poll: {
      id: 602,
      days: 3,
      question: ['अगली ट्रेनिंग किस दिन रखें?', 'Which day suits the next training?'],
      answers: [
        ['शनिवार', 'Saturday'],
        ['रविवार', 'Sunday'],
      ],
    },
  },
  {
    uuid: 'school-fees',
    by: 'babita',
    hoursAgo: 150,
    content: 'इस बार बेटी की स्कूल फ़ीस अपनी कमाई से भरी। बहुत गर्व हो रहा है।',
    comments: [['meena', 'यही तो असली कामयाबी है!']],
  },
  {
    uuid: 'five-tips',
    by: 'meena',
    hoursAgo: 260,
    content: 'दुकान बढ़ाने के पाँच तरीके, जो मेरे काम आए।',
    attachments: photos('chat', 'offer', 'people', 'rupee', 'growth'),
  },
  {
    uuid: 'welcome',
    by: 'office',
    hoursAgo: 900,
    content: 'पेलोरिन परिवार में आपका स्वागत है। यहाँ अपने अनुभव और सवाल सबके साथ बाँटें।',
  },
];
