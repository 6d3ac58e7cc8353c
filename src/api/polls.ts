import { get, post } from './client';
import { path } from './paths';
import type { PollData } from './records/wall';
import type { Id, OpenRecord } from './reply';

export const getPollData = (pollId: Id) => get<PollData>('/leader/poll', { pollId });

export const submitPoll = ({ pollId, answerId }: { pollId: Id; answerId: Id }) =>
  post(path`/leader/submit-poll-response/${pollId}`, { answerId });

export const submitSubjectiveQuestionPoll = ({
  pollId,
  subjectiveAnswer,
}: {
  pollId: Id;
  subjectiveAnswer: string;
}) => post(path`/leader/submit-poll-response/${pollId}`, { subjectiveAnswer });

export const getPollFormItems = (formId: Id) =>
  get<OpenRecord[]>(path`/leader/poll-form-items/${formId}`);

export const submitPollFormResponses = (answers: { data: object[] }) =>
  post('/leader/submit-poll-form-responses', answers);
