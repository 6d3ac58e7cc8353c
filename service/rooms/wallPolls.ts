/*
 * Reads and takes votes in the polls that are attached to wall posts. Both ways find the poll
 * through its post and work on its votes, which hold one answer number per member. Voting is
 * exported as a function instead of a route and reports whether the poll was found here.
 */
import type { getPollData } from '../../src/api/polls';
import { type ApiRoute, get } from '../operation';
import { type Call, refuse } from '../router';
import { wallReader } from '../wall/reader';
import type { Wall } from '../wall/types';

const pollWithId = (wall: Wall, id: unknown) =>
  wall.posts.find(({ poll }) => poll?.id === Number(id))?.poll;

/** Takes a vote if the poll is one of the wall's, and says so. A later vote replaces the former. */
export function voteOnWall(call: Call) {
  const { wall, me, say } = wallReader(call);
  const poll = pollWithId(wall, call.params.pollId);
  // False lets the caller look for the poll elsewhere; a poll that is found but cannot take the
  // vote is refused instead.
  if (!poll) return false;

  const answerId = Number(call.body.answerId);
  if (Date.now() > poll.closesAt) refuse(400, say('यह पोल खत्म हो चुका है', 'This poll has ended'));
  // Answers are numbered from 1, so answer 2 is at index 1. For 0, for a number past the end and
  // for NaN there is nothing at the index, and the vote is refused.
  if (!poll.answers[answerId - 1]) refuse(400, say('कृपया अपना उत्तर दें', 'Please give your answer'));
  // Keyed by member, so a second vote overwrites the first and the counts never hold both.
  poll.votes[me] = answerId;
  return true;
}

export const wallPollRoutes: ApiRoute[] = [
  get<typeof getPollData>('/leader/poll').answer((call) => {
    const { wall, me, say } = wallReader(call);
    const poll = pollWithId(wall, call.query.pollId) ?? refuse(404, 'No such poll.');
    // Counts are worked out at each reading: with the votes 2, 2 and 1 in a poll of three answers
    // they are 1, 2 and 0.
    const votes = Object.values(poll.votes);
    return {
      poll: {
        id: poll.id,
        question: say(...poll.question),
        start_time: new Date(poll.opensAt).toISOString(),
        end_time: new Date(poll.closesAt).toISOString(),
        show_results_without_vote: false,
      },
      poll_answers: poll.answers.map((answer, place) => ({
        id: place + 1,
        answer: say(...answer),
        count: votes.filter((vote) => vote === place + 1).length,
      })),
      user_vote: poll.votes[me] ?? null,
    };
  }),
];
