import type { Id, OpenRecord } from '../reply';

export type ProfileQuestion = OpenRecord & {
  /** The field of the leader record that holds the answer. */
  name: string;
  heading?: string;
  /** "CustomTextInput", "CustomDropDownInput" or "CustomWheelPicker". */
  component?: string;
  options?: { key: string; value: string | number }[];
  show_ij?: boolean;
  isLast?: boolean;
  is_skipable?: boolean;
};

export type EarlyJourneyAnswerOption = {
  id: Id;
  text: string;
  is_right?: boolean;
  is_wrong?: boolean;
};

export type EarlyJourneyQuestion = {
  id: Id;
  key: string;
  initialPercentage?: number;
  afterClickPercentage?: number;
  question: { numberText: string; text: string };
  answer: EarlyJourneyAnswerOption[];
  footer: { image?: string; text: string; ctaText: string };
};
