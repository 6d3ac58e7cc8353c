/*
 * Answers the wall's post routes: the feed, one member's posts, a single post, and writing,
 * liking, commenting on and sharing. A request becomes a `WallReader` (the signed-in leader, her
 * wall and her language), and routes that name a post go through `atPost`, which adds that post or
 * refuses. Stored posts leave through `asWallPost`, which shapes them for the leader who is
 * reading, so one stored post can look different to two leaders. Writes check everything first and
 * change the wall last, because a refusal is thrown and ends the request on the spot.
 */
import {
  NO_TEXT,
  type WallAttachment,
  type WallComment,
  type WallPost,
} from '../../src/api/records/wall';
import { recordsIn } from '../../src/api/reply';
import type {
  commentPost,
  fetchPostDataFromPostId,
  getAllPostData,
  getUserPost,
  likePost,
  sharePost,
  submitPost,
  Timeline,
  unlikePost,
  Wrapped,
} from '../../src/api/wall';
import { type ApiRoute, del, get, post } from '../operation';
import { Answer, type Call, refuse } from '../router';
import { addPost, deedOf, isFollowing, newestFirst, postsSeenBy, setLike } from '../wall/book';
import { unreadCount } from '../wall/notifications';
import { type WallReader, wallReader } from '../wall/reader';
import type { Comment, Post } from '../wall/types';
import { textOf } from './input';

const PAGE_SIZE = 6;
const LONGEST_COMMENT = 500;
const LONGEST_POST = 300;
const MOST_ATTACHMENTS = { image: 5, video: 1, gif: 1 };

const iso = (time: number) => new Date(time).toISOString();

/** The app reads the wall's refusals from a field of this spelling. */
function refuseDeed(messge: string): never {
  // Thrown rather than returned, and typed `never`, so the code after a call can take the check as
  // passed.
  throw new Answer(400, { messge });
}

const asComment = ({ member }: WallReader, { by, at, text }: Comment): WallComment => ({
  comment: text,
  created_at: iso(at),
  of_user: member(by),
});

/**
 * Counts are worked out from the stored lists on each read, so no separate totals have to be kept
 * in step. The like and follow flags depend on `reader.me`. Only the standing `underReview` gives
 * `is_reviewed: false`; a reported post counts as reviewed.
 */
function asWallPost(reader: WallReader, stored: Post): WallPost {
  const { uuid, by, at, content, standing, poll, likes, shares, comments } = stored;
  return {
    uuid,
    type: poll ? 'poll' : 'post',
    content,
    attachments: stored.attachments.map((one) => ({ ...one, url: reader.address(one.url) })),
    author: reader.member(by),
    poll: poll && { id: poll.id, start_time: iso(poll.opensAt), end_time: iso(poll.closesAt) },
    has_user_liked: likes.some((like) => like.by === reader.me),
    no_of_likes: likes.length,
    no_of_comments: comments.length,
    no_of_shares: shares.length,
    is_reported: standing === 'reported',
    is_reviewed: standing !== 'underReview',
    login_user_has_followed: isFollowing(reader.wall, reader.me, by),
    comments: newestFirst(comments).map((comment) => asComment(reader, comment)),
    created_at: iso(at),
    updated_at_ts: at,
  };
}

/**
 * `after` is the time of the last post the app already has, and only strictly earlier posts follow
 * it. Missing, zero or non-numeric, it falls back to Infinity, which lets every post through and
 * gives the first page. Nothing is sorted here: the page is the first six of the posts in the
 * order they were passed.
 */
const pageOf = (reader: WallReader, posts: Post[], after: unknown) =>
  posts
    .filter(({ at }) => at < (Number(after) || Infinity))
    .slice(0, PAGE_SIZE)
    .map((one) => asWallPost(reader, one));

/** A profile draws no polls. */
export const postsOfMember = ({ wall, me }: WallReader, memberId: number) =>
  postsSeenBy(wall, me).filter(({ by, poll }) => by === memberId && !poll);

/**
 * Looks only among the posts this leader may see, so a hidden post and an unknown uuid get the
 * same refusal. `found` is present in whatever is returned.
 */
function atPost(call: Call) {
  const reader = wallReader(call);
  const found =
    postsSeenBy(reader.wall, reader.me).find(({ uuid }) => uuid === call.params.uuid) ??
    refuseDeed(reader.say('यह पोस्ट अब मौजूद नहीं है', 'This post is no longer there'));
  return { ...reader, found };
}

/** `wall_disabled` in a leader's record switches her wall off. */
function feed(call: Call): Timeline {
  const reader = wallReader(call);
  // Comes before any post is read. The reply then has no `unread_data`, only an empty list and the
  // flag.
  if (reader.record.wall_disabled) return { results: [], wallDisabled: true };
  const { page, last_updated_at_timestamp } = call.body;
  // The timestamp counts only from page 2 on. Page 1, or a missing page, starts at the top even
  // when the app sends an old timestamp along.
  const after = Number(page) > 1 ? last_updated_at_timestamp : undefined;
  return {
    results: pageOf(reader, postsSeenBy(reader.wall, reader.me), after),
    wallDisabled: false,
    unread_data: { notification: { count: unreadCount(reader), display_type: 'count' } },
  };
}

/**
 * Takes the wanted state, not a toggle: the POST route passes true and the DELETE route false, so
 * what is asked for does not depend on the present state.
 */
const liking = (isLiked: boolean) => (call: Call) => {
  const { wall, found, me } = atPost(call);
  setLike(wall, found, me, isLiked);
};

function addComment(call: Call): Wrapped<WallComment> {
  const reader = atPost(call);
  const { wall, found, me, record, say } = reader;
  const text = textOf(call.body.comment);
  // Two separate conditions: the leader's own record must allow comments, and the post must stand
  // as `open`.
  if (!record.is_comment_enable || found.standing !== 'open')
    refuseDeed(say('इस पोस्ट पर कमेंट नहीं कर सकते', 'You cannot comment on this post'));
  // Both ends count: 500 characters pass, 501 are refused, and so is a comment without text.
  if (!text || text.length > LONGEST_COMMENT)
    refuseDeed(say('1 से 500 अक्षर लिखें', 'Write 1 to 500 characters'));

  const comment = { ...deedOf(wall, me), text };
  found.comments.push(comment);
  return { data: asComment(reader, comment) };
}

/**
 * Every attachment is held against the type of the first, so an image beside a video fails. The
 * number is then held against the limit for that type: 5 images pass, 6 fail, and so do 2 videos.
 * An empty list passes, which is why `writePost` checks for a wholly empty post by itself.
 */
const fitTogether = (attachments: WallAttachment[]) =>
  attachments.every(
    ({ type, url }) =>
      type === attachments[0]?.type &&
      attachments.length <= MOST_ATTACHMENTS[type] &&
      /^https?:\/\//.test(url),
  );

function writePost(call: Call): Wrapped<WallPost> {
  const reader = wallReader(call);
  const { wall, me, say } = reader;
  // A post without words is stored with `NO_TEXT` as its content, so the check below compares with
  // that and not with an empty text.
  const content = textOf(call.body.content) || NO_TEXT;
  // Only `type` and `url` are carried over, so other fields the app sends are not stored with the
  // post.
  const attachments = recordsIn(call.body.attachments as WallAttachment[]).map(({ type, url }) => ({
    type,
    url: textOf(url),
  }));
  // Words may be left out when something is attached. 300 characters pass and 301 do not.
  if (content.length > LONGEST_POST || (content === NO_TEXT && attachments.length === 0))
    refuse(400, say('1 से 300 अक्षर लिखें', 'Write 1 to 300 characters'));
  if (!fitTogether(attachments))
    refuse(400, say('5 फोटो तक, या एक वीडियो लगाएँ', 'Add up to 5 photos, or one video'));
  return { data: asWallPost(reader, addPost(wall, me, { content, attachments })) };
}

export const wallPostRoutes: ApiRoute[] = [
  post<typeof submitPost>('/wall/v2/community/post').answer(writePost),
  post<typeof getAllPostData>('/wall/v3/community/post-list').answer(feed),

  get<typeof getUserPost>('/wall/v1/community/user/:id/post-list').answer((call) => {
    const reader = wallReader(call);
    // Filtering by member comes before paging. The other way round, a page could hold fewer than
    // six posts while older ones remain.
    const posts = postsOfMember(reader, Number(call.params.id));
    return { results: pageOf(reader, posts, call.query.last_updated_at_timestamp) };
  }),

  get<typeof fetchPostDataFromPostId>('/wall/v1/community/post/:uuid').answer((call) => {
    const reader = atPost(call);
    return { data: asWallPost(reader, reader.found) };
  }),

  post<typeof likePost>('/wall/v1/community/post/:uuid/like').answer(liking(true)),
  del<typeof unlikePost>('/wall/v1/community/post/:uuid/like').answer(liking(false)),
  post<typeof commentPost>('/wall/v1/community/post/:uuid/comment').answer(addComment),

  post<typeof sharePost>('/wall/v1/community/post/:uuid/share').answer((call) => {
    const { wall, found, me, say } = atPost(call);
    if (found.standing !== 'open')
      refuseDeed(say('यह पोस्ट शेयर नहीं कर सकते', 'This post cannot be shared'));
    found.shares.push(deedOf(wall, me));
  }),
];
