/*
 * Defines four polls, one of each type, and the book that holds what leaders answered. pollsIn
 * builds the polls anew for each language, while the ids of polls and answers stay the same, so a
 * stored answer keeps its meaning when the leader changes language.
 */
import type { StoryPollData } from '../../src/api/records/story';
import { defineBook } from '../ledger';
import type { Say } from './language';

/** By the leader's phone, then by the poll's id: the chosen answer's id, or the written text. */
export const pollAnswers = defineBook<Record<string, Record<string, string>>>(
  'pollAnswers',
  () => ({}),
);

/**
 * Stored answers are filed under these numbers, so changing one would cut its poll off from the
 * answers already given.
 */
export const POLLS = { evening: 501, wishedGoods: 502, recommend: 503, advice: 504 };

const WHITE = '#FFFFFF';

/**
 * In the rating poll an answer's id is one more than its mark: mark 0 has id 1 and mark 10 has id
 * 11, so take one off a stored id to get the mark. Only the two ends of the scale carry a
 * description; for the marks between, the spread of false adds nothing.
 */
export const pollsIn = (say: Say): StoryPollData[] => [
  {
    id: POLLS.evening,
    type: 'BINARY_POLL',
    header: say('क्या शाम की डिलीवरी आपके लिए ठीक रहेगी?', 'Would evening deliveries suit you?'),
    answers: [
      { id: 1, answer: say('हाँ', 'Yes'), answer_color: '#00894C' },
      { id: 2, answer: say('नहीं', 'No'), answer_color: '#E40046' },
    ],
  },
  {
    id: POLLS.wishedGoods,
    type: 'MULTI_POLL',
    header: say('आपके ग्राहक और क्या माँगते हैं?', 'What else do your customers ask for?'),
    answers: [
      { id: 1, answer: say('दूध, दही और पनीर', 'Milk, curd and paneer') },
      { id: 2, answer: say('पूजा का सामान', 'Things for puja') },
      {
        id: 3,
        answer: say(
          'बच्चों के स्कूल के लिए कॉपी, पेंसिल और बस्ते',
          'Notebooks, pencils and bags for the children’s school',
        ),
      },
    ],
  },
  {
    id: POLLS.recommend,
    type: 'RATING_POLL',
    header: say('पेलोरिन आपको कैसा लगा?', 'How do you like Pelorin?'),
    question: say(
      'आप किसी दोस्त को पार्टनर बनने की सलाह देंगे, इसकी कितनी संभावना है?',
      'How likely are you to advise a friend to become a partner?',
    ),
    question_color: WHITE,
    answers: Array.from({ length: 11 }, (_, mark) => ({
      id: mark + 1,
      answer: String(mark),
      ...(mark === 0 && { description: say('बिल्कुल नहीं', 'Not at all') }),
      ...(mark === 10 && { description: say('ज़रूर', 'Certainly') }),
      description_color: WHITE,
    })),
  },
  {
    id: POLLS.advice,
    type: 'SUBJECTIVE_QUESTION',
    header: say('आपकी सलाह', 'Your advice'),
    question: say('हम क्या बेहतर कर सकते हैं?', 'What could we do better?'),
  },
];
