import { sayTo } from '../neighbourhood/language';
import { pollAnswers, pollsIn } from '../neighbourhood/polls';
import { signedInLeader } from '../neighbourhood/sessions';
import { post, refuse, type Call, type Route } from '../router';
import { textOf } from './input';
import { voteOnWall } from './wallPolls';

/** A leader has one answer to a poll: one that is sent again takes the place of the former. */
function submitAnswer(call: Call) {
  if (voteOnWall(call)) return { success: true };

  const { phone, record } = signedInLeader(call);
  const say = sayTo(record);
  const poll =
    pollsIn(say).find(({ id }) => String(id) === call.params.pollId) ??
    refuse(404, 'No such poll.');

  const answer = textOf(poll.answers ? call.body.answerId : call.body.subjectiveAnswer);
  const isAnswer = poll.answers?.some((offered) => String(offered?.id) === answer) ?? answer !== '';
  if (!isAnswer) refuse(400, say('कृपया अपना उत्तर दें', 'Please give your answer'));

  const given = call.ledger.open(pollAnswers);
  given[phone] = { ...given[phone], [String(poll.id)]: answer };
  return { success: true };
}

export const pollRoutes: Route[] = [post('/leader/submit-poll-response/:pollId', submitAnswer)];
