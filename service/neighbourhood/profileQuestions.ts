/*
 * Lists the questions of a leader's profile in the reader's language and derives from them which
 * record fields hold the answers. Only the wordings go through say; names and option values are
 * the same in both languages, which is why ANSWER_FIELDS can be read off the Hindi list that sayTo
 * gives without a reader. leaders.ts puts every one of those names into a new record as null. A
 * question added here therefore adds a field there, and a renamed one leaves answers under the old
 * name behind.
 */
import type { ProfileQuestion } from '../../src/api/records/questions';
import { type Say, sayTo } from './language';

/**
 * Both ends are included, hence the + 1 in the length of the age list: 70 - 18 + 1 = 53 choices.
 */
const YOUNGEST = 18;
const OLDEST = 70;

/**
 * The first argument is the fixed value, such as 'female', and the second the translated text,
 * which goes into key. Swapping them would make the value depend on the reader's language. The
 * ages are built without this helper because their values are numbers.
 */
const option = (value: string, key: string) => ({ key, value });
/**
 * Each question spreads these defaults first and then sets what differs; a default spread after
 * them would undo the change. leader_shop turns show_profile off and is_skipable on, education
 * turns show_ij off, and source alone sets isLast.
 */
const asked = { show_ij: true, show_profile: true, is_skipable: false, isLast: false };

// The app shows "leader_shop" by the answer just before it, and looks for "source" at the very end.
export const profileQuestions = (say: Say): ProfileQuestion[] => [
  {
    ...asked,
    name: 'gender',
    component: 'CustomDropDownInput',
    label: say('लिंग', 'Gender'),
    heading: say('आप महिला हैं या पुरुष?', 'What is your gender?'),
    options: [
      option('female', say('महिला', 'Female')),
      option('male', say('पुरुष', 'Male')),
      option('other', say('अन्य', 'Other')),
    ],
  },
  {
    ...asked,
    name: 'age',
    component: 'CustomWheelPicker',
    label: say('उम्र', 'Age'),
    heading: say('आपकी उम्र कितनी है?', 'How old are you?'),
    options: Array.from({ length: OLDEST - YOUNGEST + 1 }, (_, years) => ({
      key: String(YOUNGEST + years),
      value: YOUNGEST + years,
    })),
  },
  {
    ...asked,
    name: 'occupation',
    component: 'CustomDropDownInput',
    label: say('काम', 'Occupation'),
    heading: say('आप अभी क्या काम करते हैं?', 'What do you do at present?'),
    options: [
      option('homemaker', say('गृहिणी', 'Homemaker')),
      option('salaried', say('नौकरी', 'Salaried job')),
      option('student', say('पढ़ाई', 'Student')),
      option('retired', say('रिटायर्ड', 'Retired')),
      option('businessman', say('अपनी दुकान या अपना व्यापार', 'My own shop or business')),
    ],
  },
  {
    ...asked,
    name: 'leader_shop',
    component: 'CustomTextInput',
    show_profile: false,
    is_skipable: true,
    label: say('दुकान', 'Shop'),
    heading: say('आपकी दुकान में क्या बिकता है?', 'What does your shop sell?'),
    placeholder: say('जैसे किराना, कपड़े, मोबाइल', 'Such as groceries, clothes, phones'),
  },
  {
    ...asked,
    name: 'join_reason',
    component: 'CustomTextInput',
    show_profile: false,
    label: say('जुड़ने की वजह', 'Reason for joining'),
    heading: say('आप पेलोरिन से क्यों जुड़ना चाहते हैं?', 'Why do you want to join Pelorin?'),
    placeholder: say('अपने शब्दों में लिखें', 'In your own words'),
  },
  {
    ...asked,
    name: 'education',
    component: 'CustomDropDownInput',
    show_ij: false,
    label: say('पढ़ाई', 'Education'),
    heading: say('आपने कहाँ तक पढ़ाई की है?', 'How far did you study?'),
    options: [
      option('below_10th', say('10वीं से कम', 'Below class 10')),
      option('10th', say('10वीं', 'Class 10')),
      option('12th', say('12वीं', 'Class 12')),
      option('graduate', say('ग्रेजुएट', 'Graduate')),
    ],
  },
  {
    ...asked,
    name: 'alternate_phone',
    component: 'CustomTextInput',
    show_ij: false,
    is_skipable: true,
    label: say('दूसरा फ़ोन नंबर', 'Second phone number'),
    heading: say('आपका दूसरा फ़ोन नंबर क्या है?', 'What is your second phone number?'),
    placeholder: say('10 अंकों का नंबर', '10-digit number'),
    type: 'phone',
    keyboardType: 'numeric',
  },
  {
    ...asked,
    name: 'source',
    component: 'CustomDropDownInput',
    isLast: true,
    label: say('पेलोरिन का पता कैसे चला', 'How you found Pelorin'),
    heading: say('आपको पेलोरिन के बारे में कैसे पता चला?', 'How did you hear about Pelorin?'),
    options: [
      option('friend', say('दोस्त या पड़ोसी', 'A friend')),
      option('whatsapp', say('व्हाट्सएप', 'WhatsApp')),
      option('youtube', say('यूट्यूब', 'YouTube')),
      option('poster', say('पोस्टर या पर्चा', 'A poster')),
    ],
  },
];

/** The fields of a leader's record that hold the answers. */
export const ANSWER_FIELDS = profileQuestions(sayTo()).map(({ name }) => name);
