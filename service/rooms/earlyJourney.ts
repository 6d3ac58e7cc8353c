/*
 * Leads a new leader through the quiz, an introduction screen, the address and a closing screen,
 * and remembers how far she has come. The progress lives in the record's earlyJourney flags, which
 * moveOn updates and the boot parameters send back to the app. Answers to questions and reports of
 * viewed screens arrive at the same route and are told apart by their key. The address step is
 * passed from outside through passAddressStep, once an address has been given.
 */
import type {
  answerEarlyJourneyQuestionaire,
  earlyJourneyUpdateShopName,
  getEarlyJourneyQuestionaire,
} from '../../src/api/earlyJourney';
import type { LeaderUser } from '../../src/api/records/leader';
import type { EarlyJourneyQuestion } from '../../src/api/records/questions';
import { pictureAddress, videoAddress } from '../media/addresses';
import { type Say, sayTo } from '../neighbourhood/language';
import { quiz } from '../neighbourhood/quiz';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { isLatinName, textOf } from './input';

/**
 * The shortest length that is accepted: a name of three letters passes, one of two does not.
 */
const SHORTEST_SHOP_NAME = 3;

/**
 * earlyJourneyOf lays the record's own fields over these texts, so a stored videoScreen, even a
 * null one, replaces the one built here.
 */
const screenTexts = (say: Say, origin: string) => ({
  videoScreen: {
    videoUrl: videoAddress(origin, 'portrait'),
    backgroundImageUrl: pictureAddress(origin, { colours: 'plum', width: 360, height: 740 }),
    logoUrl: pictureAddress(origin, { motif: 'shop', colours: 'cream', width: 88, height: 88 }),
    imageReplayCover: pictureAddress(origin, { motif: 'lesson', width: 50, height: 50 }),
    text: say(
      'अपने मोहल्ले में अपनी ऑनलाइन दुकान खोलें और हर ऑर्डर पर कमाएं',
      'Open your own online shop in your neighbourhood and earn on every order',
    ),
  },
  cms_1_info: { buttonText: say('अपनी दुकान सेट करें', 'Set up your shop') },
  enterShopNameScreen: {
    heading: say('अपनी दुकान का नाम रखें', 'Name your shop'),
    subheading: say('ग्राहक आपकी दुकान को इसी नाम से देखेंगे', 'Customers will see this name'),
    input_placeholder: say('नाम अंग्रेज़ी में लिखें', 'Type the name'),
    buttonText: say('नाम सेव करें', 'Save the name'),
  },
  enterAddressScreen: {
    heading: say('दुकान का पता बताएं', "Give your shop's address"),
    subheading: say(
      'आपके ग्राहकों का सामान इसी पते पर आएगा',
      "Your customers' goods will arrive at this address",
    ),
    buttonText: say('पता भरें', 'Add the address'),
  },
});

/** The boot parameters' `earlyJourney`: the screens' texts, and how far the leader has come. */
export const earlyJourneyOf = (record: LeaderUser | undefined, origin: string) => ({
  enableIJ: false,
  enableEJ: false,
  ...(record && screenTexts(sayTo(record), origin)),
  ...record?.earlyJourney,
});

/**
 * Later spreads win: old flags are kept unless the call names them, and a caller could even set
 * enableIJ again.
 */
function moveOn(record: LeaderUser, flags: LeaderUser['earlyJourney']) {
  // The app never reports the end of the questionnaire: any later step shows that it is over.
  record.earlyJourney = { ...record.earlyJourney, enableIJ: false, ...flags };
}

/**
 * Does nothing unless the introduction or the address screen is due, so a later change of address
 * does not bring the closing screen back. It also accepts an address that comes before the
 * introduction was reported as viewed.
 */
export function passAddressStep(record: LeaderUser) {
  const { showCms1, showAddressScreen } = record.earlyJourney ?? {};
  if (!showCms1 && !showAddressScreen) return;
  moveOn(record, { showCms1: false, showAddressScreen: false, showCms2: true });
}

function passQuestion(record: LeaderUser, key: unknown) {
  const questions = quiz(sayTo(record));
  // Questions count from 1, so a key that is not found turns from -1 into 0, which is refused
  // below.
  const questionAnswered = questions.findIndex((question) => question.key === key) + 1;
  if (questionAnswered === 0) refuse(400, 'There is no such question.');
  // Answers are posted without waiting, so an earlier one may come late.
  if (questionAnswered <= (record.earlyJourney?.questionAnswered ?? 0)) return;
  // Progress is one number, not a list: answering the third question counts the first two as
  // passed. With three questions, saved progress 1 and an answer to the third, it becomes 3 and
  // showCms1 turns on.
  moveOn(record, { questionAnswered, showCms1: questionAnswered === questions.length });
}

/**
 * right is the position of the correct option, so the options must keep the order in which quiz
 * gives them.
 */
function quizPages(say: Say): EarlyJourneyQuestion[] {
  const questions = quiz(say);
  // Three questions give 0, 33, 67 and 100. A page starts at the percentage where the one before
  // it ended, so the bar does not jump between pages.
  const percentAfter = (answered: number) => Math.round((100 * answered) / questions.length);
  return questions.map(({ key, text, options, right, explanation }, index) => ({
    id: index + 1,
    key,
    initialPercentage: percentAfter(index),
    afterClickPercentage: percentAfter(index + 1),
    question: { numberText: `${say('सवाल', 'Question')} $${index + 1}/${questions.length}`, text },
    answer: options.map((option, place) => ({
      id: place + 1,
      text: option,
      is_right: place === right,
      is_wrong: place !== right,
    })),
    footer: {
      text: explanation,
      ctaText:
        index + 1 < questions.length
          ? say('अगला सवाल', 'Next question')
          : say('अपनी दुकान खोलें', 'Open your shop'),
    },
  }));
}

export const earlyJourneyRoutes: ApiRoute[] = [
  get<typeof getEarlyJourneyQuestionaire>('/leader/early-journey-questions').answer((call) => {
    const { record } = signedInLeader(call);
    // The pages are built in full and cut afterwards, so the rest keep their numbers and
    // percentages: after two answers the first page sent has id 3.
    return quizPages(sayTo(record)).slice(record.earlyJourney?.questionAnswered ?? 0);
  }),

  post<typeof answerEarlyJourneyQuestionaire>('/leader/early-journey-questions/answer').answer(
    (call) => {
      const { record } = signedInLeader(call);
      const { key } = call.body;
      // The two screen keys are handled before the quiz, which would refuse them as unknown
      // questions.
      if (key === 'cms_2_viewed') {
        // Clears the last screen flag and enableEJ, which ends the journey.
        moveOn(record, { enableEJ: false, showCms2: false });
      } else if (key === 'cms_1_viewed') {
        // If the address was saved before this report came in, showCms2 is already on and the
        // address screen is not shown again.
        moveOn(record, { showCms1: false, showAddressScreen: !record.earlyJourney?.showCms2 });
      } else {
        // Only the key is passed on: the chosen answer has no effect on progress.
        passQuestion(record, key);
      }
      return { success: true };
    },
  ),

  post<typeof earlyJourneyUpdateShopName>('/leader/early-journey-update-shop-name').answer(
    (call) => {
      const { record } = signedInLeader(call);
      const name = textOf(call.body.shopName);
      // A bad name is not refused with an error status: the answer is success false, and the old
      // shop name stays.
      const success = isLatinName(name) && name.length >= SHORTEST_SHOP_NAME;
      if (success) record.shop_name = name;
      return { success };
    },
  ),
];
