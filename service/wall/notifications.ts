/*
 * Derives a reader's notifications from the follows, likes and comments on the wall. No list of
 * them is stored: noticesFor builds it anew at each call, and the wall keeps just which ones were
 * read. That is why the ids are made from the deed itself and come out the same each time.
 */
import { NO_TEXT, type WallNotification } from '../../src/api/records/wall';
import { portraitAddress } from '../media/addresses';
import { newestFirst } from './book';
import type { WallReader } from './reader';
import type { Deed, Post } from './types';

const MOST_QUOTED = 60;

type Notice = Deed & Omit<WallNotification, 'from_user'> & { _id: string };

/**
 * Cuts to 60 characters, then back to the last space, so that no word is left broken; a last word
 * that just fitted goes too. A text without spaces is cut at 60.
 */
const quote = (text: string) =>
  text.length > MOST_QUOTED ? `${text.slice(0, MOST_QUOTED).replace(/\s\S*$/, '')}…` : text;

function noticesAbout(post: Post, { say, address }: WallReader): Notice[] {
  // The banner is a still or a gif, so a post with nothing but videos has none.
  const picture = post.attachments.find(({ type }) => type !== 'video');
  // Action, time and member together make the id, for example like_post-1000-104. A change of this
  // form would make notices already read count as unread.
  const about = (action_type: string, { by, at }: Deed, title: string, body: string) => ({
    _id: `${action_type}-${at}-${by}`,
    by,
    at,
    action_type,
    title,
    body: body === NO_TEXT ? '' : quote(body),
    banner: picture && address(picture.url),
    redirection_data: { post_id: post.uuid },
  });
  const liked = say('ने आपकी पोस्ट लाइक की', 'liked your post');
  const commented = say('ने आपकी पोस्ट पर कमेंट किया', 'commented on your post');

  return [
    ...post.likes.map((like) => about('like_post', like, liked, post.content)),
    ...post.comments.map((comment) => about('comment_post', comment, commented, comment.text)),
  ];
}

/** What others did to the reader and her posts, the newest first. */
export function noticesFor(reader: WallReader) {
  const { wall, me, say } = reader;
  const followers = wall.follows
    .filter(({ whom }) => whom === me)
    .map(({ by, at }): Notice => ({
      _id: `follow_user-${at}-${by}`,
      by,
      at,
      action_type: 'follow_user',
      title: say('ने आपको फॉलो किया', 'started following you'),
      redirection_data: { user_id: by },
    }));
  const own = wall.posts.filter(({ by }) => by === me);
  const notices = [...followers, ...own.flatMap((post) => noticesAbout(post, reader))];
  // A leader's own comments and likes on her posts are no news to her.
  return newestFirst(notices.filter(({ by }) => by !== me));
}

/**
 * Both must hold: the notice is later than readUntil, and its id is not among those read one by
 * one.
 */
const isUnread = ({ wall }: WallReader, { _id, at }: Notice) =>
  at > wall.readUntil && !wall.readIds.includes(_id);

export const unreadCount = (reader: WallReader) =>
  noticesFor(reader).filter((notice) => isUnread(reader, notice)).length;

export function markRead(reader: WallReader, notice: Notice) {
  // The check keeps readIds free of duplicates and of ids that readUntil already covers.
  if (isUnread(reader, notice)) reader.wall.readIds.push(notice._id);
}

export function asNotification(
  reader: WallReader,
  { by, at, ...notice }: Notice,
): WallNotification {
  const sender = reader.member(by);
  // The app draws no initials here.
  const image = sender?.image || reader.address(portraitAddress(''));
  // For a member who is not found, the spread adds nothing and the sender is just the fallback
  // portrait.
  return { ...notice, from_user: { ...sender, image }, created_at_timestamp: at };
}
