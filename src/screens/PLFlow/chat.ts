import type { LeaderUser } from '@/api/records/leader';
import type { ProfileQuestion } from '@/api/records/questions';
import type { OpenRecord } from '@/api/reply';

export type QuestionList = (ProfileQuestion | null)[];

/** Null, empty text, 0 and false are no answers. */
export const isAnswered = (leader: LeaderUser, { name }: ProfileQuestion) => Boolean(leader[name]);

/** The questions that this leader is asked, in order. */
export const questionsFor = (leader: LeaderUser, list: QuestionList) =>
  list.filter((question, place): question is ProfileQuestion => {
    if (!question?.show_ij) return false;
    const before = list[place - 1];
    return question.name !== 'leader_shop' || (!!before && leader[before.name] === 'businessman');
  });

/** The answered questions, up to and with the first that is still open. */
export function chatOf(leader: LeaderUser, questions: ProfileQuestion[]) {
  const open = questions.findIndex((question) => !isAnswered(leader, question));
  return open < 0 ? questions : questions.slice(0, open + 1);
}

/** Every save carries all answers, so that it also makes up for one that failed. */
export function answersOf(leader: LeaderUser, list: QuestionList): OpenRecord {
  const names = list.flatMap((question) => question?.name ?? []);
  return Object.fromEntries(
    names.filter((name) => leader[name] !== undefined).map((name) => [name, leader[name]]),
  );
}
