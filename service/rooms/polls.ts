/*
 * Takes leaders' answers to polls, either one at a time or as a whole form, and serves the items
 * of the shop form. Both ways of answering write to one shared book, which keeps for each phone a
 * map from poll id to answer text. A single answer is offered to the wall polls first and reaches
 * this book only if they do not take it.
 */
import type { getPollFormItems, submitPoll, submitPollFormResponses } from '../../src/api/polls';
import type { PollFormAnswer } from '../../src/api/records/pollForm';
import { recordsIn } from '../../src/api/reply';
import { sayTo } from '../neighbourhood/language';
import { SHOP_POLL_FORM, shopPollForm } from '../neighbourhood/pollForms';
import { pollAnswers, pollsIn } from '../neighbourhood/polls';
import { readerOf } from '../neighbourhood/reader';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { textOf } from './input';
import { voteOnWall } from './wallPolls';

/** A leader has one answer to a poll: one that is sent again takes the place of the former. */
function submitAnswer(call: Call) {
  // A true result means that the vote has been dealt with there, so nothing more is looked up or
  // stored here.
  if (voteOnWall(call)) return { success: true };

  const { phone, record } = signedInLeader(call);
  const say = sayTo(record);
  const poll =
    pollsIn(say).find(({ id }) => String(id) === call.params.pollId) ??
    refuse(404, 'No such poll.');

  // A poll with offered answers is answered by the id of one of them, and a poll without them by
  // free text.
  const answer = textOf(poll.answers ? call.body.answerId : call.body.subjectiveAnswer);
  // The fallback applies only when the poll has no list of answers. With a list, an id that is not
  // in it gives false, which ?? keeps, so the answer is refused. Without one, any text that is not
  // empty will do.
  const isAnswer = poll.answers?.some((offered) => String(offered?.id) === answer) ?? answer !== '';
  if (!isAnswer) refuse(400, say('कृपया अपना उत्तर दें', 'Please give your answer'));

  const given = call.ledger.open(pollAnswers);
  // The spread keeps the leader's answers to other polls. For a first answer there is nothing to
  // spread, and the map starts with this one entry.
  given[phone] = { ...given[phone], [String(poll.id)]: answer };
  return { success: true };
}

function submitForm(call: Call<{ data?: PollFormAnswer[] }>) {
  const { phone, record } = signedInLeader(call);
  const answers = recordsIn(call.body.data).map(({ pollId, subjectiveAnswer }) => [
    textOf(pollId),
    textOf(subjectiveAnswer),
  ]);
  // One filled answer is enough for the form to be accepted; the blank ones are stored along with
  // it.
  if (!answers.some(([, text]) => text)) {
    refuse(400, sayTo(record)('कृपया अपना उत्तर दें', 'Please give your answer'));
  }

  const given = call.ledger.open(pollAnswers);
  // New answers come last and so replace earlier ones to the same polls. If a form names a poll
  // twice, the later entry wins.
  given[phone] = { ...given[phone], ...Object.fromEntries(answers) };
  return { success: true };
}

/**
 * An id other than that of the shop form gets an empty list, not a refusal.
 */
export const pollRoutes: ApiRoute[] = [
  post<typeof submitPoll>('/leader/submit-poll-response/:pollId').answer(submitAnswer),
  get<typeof getPollFormItems>('/leader/poll-form-items/:id').answer((call) =>
    call.params.id === String(SHOP_POLL_FORM) ? shopPollForm(readerOf(call)) : [],
  ),
  post<typeof submitPollFormResponses>('/leader/submit-poll-form-responses').answer(submitForm),
];
