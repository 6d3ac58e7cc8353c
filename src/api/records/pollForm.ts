import type { Id } from '../reply';
import type { Sparse } from './order';

/** One question. Each repeats the fields of the form as a whole. */
export type PollFormItem = { poll_id: Id } & Sparse<{
  type: string;
  header: string;
  question: string;
  /** Percent-encoded, with "+" for blanks. */
  pl_title: string;
  bg_img: string;
  bg_img_height: number;
  success_msg: string;
  randomize: boolean;
}>;

export type PollFormAnswer = { pollId: Id; answerId: Id; subjectiveAnswer: string };
