import type { ProfileQuestion } from '@/api/records/questions';
import type { OpenRecord } from '@/api/reply';

/** `answer` has one field, under the question's name. */
export type ReportAnswer = (isLast: boolean | undefined, answer: OpenRecord) => void;

/** A question, and what the leader's record holds for it. */
export type ControlProps = { item: ProfileQuestion; value: unknown };
