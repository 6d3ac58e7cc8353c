/*
 * Reads polls and poll forms and posts the answers to them. The two ways of answering a poll share
 * one address and differ only in the body, which holds either `answerId` or `subjectiveAnswer`.
 */
import { get, post } from './client';
import { path } from './paths';
import type { PollFormAnswer, PollFormItem } from './records/pollForm';
import type { PollData } from './records/wall';
import type { Id } from './reply';

export const getPollData = (pollId: Id) => get<PollData>('/leader/poll', { pollId });

/**
 * The id is part of the path, so an empty one fails the call before it is sent.
 */
export const submitPoll = ({ pollId, answerId }: { pollId: Id; answerId: Id }) =>
  post(path`/leader/submit-poll-response/${pollId}`, { body: { answerId }, touches: [] });

export const submitSubjectiveQuestionPoll = ({
  pollId,
  subjectiveAnswer,
}: {
  pollId: Id;
  subjectiveAnswer: string;
}) =>
  post(path`/leader/submit-poll-response/${pollId}`, { body: { subjectiveAnswer }, touches: [] });

export const getPollFormItems = (formId: Id) =>
  get<PollFormItem[]>(path`/leader/poll-form-items/${formId}`);

export const submitPollFormResponses = (answers: { data: PollFormAnswer[] }) =>
  post('/leader/submit-poll-form-responses', { body: answers, touches: [] });
