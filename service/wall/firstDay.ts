/*
 * Builds the wall as it stands when its book is first filled, from the written posts and the table
 * of followers. Ages become times counted back from one reading of the clock, and names become
 * member ids. Likes, shares and votes are computed from ids and places, not drawn at random, so
 * the same lists give the same crowd.
 */
import type { Ledger } from '../ledger';
import { DAY_MS, HOUR_MS } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { leaderByPhone } from '../neighbourhood/leaders';
import { FIRST_POSTS, type FirstPost, type Who } from './firstPosts';
import { memberIdOf, NEIGHBOURS } from './members';
import type { Deed, Follow, Poll, Post, Wall } from './types';

const MINUTE_MS = 60_000;

/** Leaves the approved leader a like, a comment and a follower that she has not seen. */
const READ_UNTIL_MINUTES_AGO = 290;

const OTHER_LEADERS: Who[] = [
  'feePending',
  'feePaid',
  'feeWaived',
  'feeRefunded',
  'verifiedByCall',
];
const EVERY_NEIGHBOUR = Object.keys(NEIGHBOURS) as Who[];

/** The leaders' own likes and votes are left to whoever signs in as them. */
const CROWD = Object.values(NEIGHBOURS).map(({ id }) => id);

/**
 * The order matters: follows are dated by their place here, and the last name of the last row is
 * the latest follower.
 */
const FOLLOWERS: [Who, Who[]][] = [
  ['meena', [...EVERY_NEIGHBOUR, ...OTHER_LEADERS]],
  ['office', [...EVERY_NEIGHBOUR, ...OTHER_LEADERS, 'approved']],
  ['rajesh', ['approved', 'imran', 'suresh', 'feePaid']],
  ['nirmala', ['approved', 'meena', 'usha']],
  ['savita', ['babita', 'jyoti']],
  ['verifiedByCall', ['nirmala', 'shabnam']],
  ['approved', ['meena', 'savita', 'komal', 'jyoti', 'usha', 'feePaid']],
];

/** A part of the crowd that differs with the number. */
const someOf = (number: number, oneIn: number) =>
  CROWD.filter((id) => (id * 7 + number * 3) % 13 < 13 / oneIn);

function pollOf({ days, ...poll }: NonNullable<FirstPost['poll']>, opensAt: number): Poll {
  // Member 104 in a poll of three answers: 104 % 5 is 4, 4 % 3 is 1, plus 1 gives answer 2. Adding
  // 1 keeps the ids starting from 1.
  const votes = CROWD.map((id) => [id, 1 + ((id % 5) % poll.answers.length)]);
  return { ...poll, opensAt, closesAt: opensAt + days * DAY_MS, votes: Object.fromEntries(votes) };
}

export function firstWall(ledger: Ledger): Wall {
  const now = Date.now();
  const idOf = (who: Who) =>
    who in NEIGHBOURS
      ? NEIGHBOURS[who as keyof typeof NEIGHBOURS].id
      : memberIdOf(leaderByPhone(ledger, leaderPhones[who as keyof typeof leaderPhones]));

  function postOf(first: FirstPost, number: number): Post {
    const { uuid, content, attachments = [], standing = 'open', poll, comments = [] } = first;
    const posted = { by: idOf(first.by), at: now - first.hoursAgo * HOUR_MS };
    let lastTime = posted.at;
    // Each call is three minutes after the last, in the order likes, comments, shares. The first
    // post has 15 such deeds in its one hour, so the latest is 45 minutes after it; twenty would
    // reach the present.
    const deed = (by: number): Deed => ({ by, at: (lastTime += 3 * MINUTE_MS) });
    // The post at place 2 is 300 minutes old and gets four likes, 297, 294, 291 and 288 minutes
    // ago, then a comment at 285. With reading up to 290, one like and the comment are unread.
    const crowd = (oneIn: number) =>
      standing === 'open' ? someOf(number, oneIn).filter((id) => id !== posted.by) : [];

    return {
      ...posted,
      uuid,
      content,
      attachments,
      standing,
      ...(poll && { poll: pollOf(poll, posted.at) }),
      likes: crowd(1.5 + (number % 3)).map(deed),
      comments: comments.map(([who, text]) => ({ ...deed(idOf(who)), text })),
      shares: crowd(5).map(deed),
    };
  }

  const follows = FOLLOWERS.flatMap(([whom, followers]) =>
    followers.filter((who) => who !== whom).map((who) => ({ by: idOf(who), whom: idOf(whom) })),
  ).map((pair, place, all): Follow => {
    // The last pair followed 2.5 hours ago and the one before it 32.5. The extra millisecond keeps
    // a follow from sharing its time with a post or a deed on one, which lie whole minutes back.
    const hoursAgo = 2.5 + 30 * (all.length - 1 - place);
    return { ...pair, at: now - hoursAgo * HOUR_MS - 1 };
  });

  const posts = FIRST_POSTS.map(postOf);
  return {
    posts,
    follows,
    readUntil: now - READ_UNTIL_MINUTES_AGO * MINUTE_MS,
    readIds: [],
    lastTime: now,
  };
}
