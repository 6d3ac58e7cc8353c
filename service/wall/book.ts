/*
 * Keeps the wall in the ledger and makes the changes members can cause: posts, likes and follows.
 * Each new entry gets its author and time from deedOf, which moves the wall's one clock, lastTime,
 * forward.
 */
import { randomUUID } from 'node:crypto';

import { defineBook } from '../ledger';
import { firstWall } from './firstDay';
import type { Deed, Post, Wall } from './types';

export const wallBook = defineBook<Wall>('wall', firstWall);

/** No two deeds share a time: the lists page by it. */
export function deedOf(wall: Wall, by: number): Deed {
  // With lastTime at 1000 and the clock also at 1000, or set back to 900, the new deed gets 1001.
  wall.lastTime = Math.max(Date.now(), wall.lastTime + 1);
  return { by, at: wall.lastTime };
}

/**
 * toSorted returns a new array, so the stored order stays as it was.
 */
export const newestFirst = <Row extends Deed>(rows: Row[]) =>
  rows.toSorted((one, other) => other.at - one.at);

/**
 * A reported post is still shown to everyone; a post under review is hidden from all but its
 * author.
 */
export const postsSeenBy = (wall: Wall, reader: number) =>
  newestFirst(wall.posts.filter(({ standing, by }) => standing !== 'underReview' || by === reader));

export const isFollowing = (wall: Wall, by: number, whom: number) =>
  wall.follows.some((follow) => follow.by === by && follow.whom === whom);

/** A new post waits for review. */
export function addPost(wall: Wall, by: number, matter: Pick<Post, 'content' | 'attachments'>) {
  const post: Post = {
    ...deedOf(wall, by),
    ...matter,
    uuid: randomUUID(),
    standing: 'underReview',
    likes: [],
    shares: [],
    comments: [],
  };
  wall.posts.push(post);
  return post;
}

export function setLike(wall: Wall, post: Post, by: number, isLiked: boolean) {
  // Repeating a like changes nothing, so a member has at most one and it keeps its first time.
  if (post.likes.some((like) => like.by === by) === isLiked) return;
  if (isLiked) post.likes.push(deedOf(wall, by));
  else post.likes = post.likes.filter((like) => like.by !== by);
}

export function setFollow(wall: Wall, by: number, whom: number, follows: boolean) {
  if (isFollowing(wall, by, whom) === follows) return;
  if (follows) wall.follows.push({ ...deedOf(wall, by), whom });
  else wall.follows = wall.follows.filter((follow) => follow.by !== by || follow.whom !== whom);
}
