import type { Id } from '../reply';

type Text = string | null;

/** One story list, as the row shows it and hands it to the viewer. */
export type StoryCircle = { id: Id; image?: Text; pl_title?: Text; cx_title?: Text };

export type StoryPollAnswer = {
  id?: Id | null;
  answer?: Text | number;
  /** Of the text; in a rating poll, of the ground. */
  answer_color?: Text;
  /** A caption under an option of a rating poll. */
  description?: Text;
  description_color?: Text;
};

export type StoryPollData = {
  type?: 'SUBJECTIVE_QUESTION' | 'BINARY_POLL' | 'MULTI_POLL' | 'RATING_POLL' | null;
  id?: Id | null;
  header?: Text;
  header_color?: Text;
  question?: Text;
  question_color?: Text;
  answers?: (StoryPollAnswer | null)[] | null;
};
