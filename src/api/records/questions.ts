import type { Id } from '../reply';

export type QuestionOption = {
  key: string;
  value: string | number;
  /** Makes the option a heading over these. */
  subOptions?: QuestionOption[] | null;
};

export type ProfileQuestion = {
  /** The field of the leader record that holds the answer. */
  name: string;
  /** Its title on the profile. */
  label?: string;
  heading?: string;
  /** "CustomTextInput", "CustomDropDownInput" or "CustomWheelPicker". */
  component?: string;
  options?: QuestionOption[];
  placeholder?: string;
  keyboardType?: 'default' | 'numeric' | 'number-pad' | 'phone-pad';
  /** "phone" for a field that takes a phone number. */
  type?: string;
  showImage?: boolean;
  image?: string;
  imageWidth?: number;
  imageHeight?: number;
  show_profile?: boolean;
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
  question: { numberText?: string | null; text: string };
  answer: EarlyJourneyAnswerOption[];
  footer: { image?: string; text: string; ctaText: string };
};
