import { NO_TEXT, type WallPost } from '@/api/records/wall';
import { recordsIn } from '@/api/reply';

export const uuidOf = (post: WallPost) => post.uuid;

export const textOf = ({ content }: WallPost) =>
  typeof content === 'string' && content !== NO_TEXT ? content : '';

/** It decides how the post is drawn and shared. */
export const firstAttachment = (post: WallPost) => recordsIn(post.attachments)[0];

export function standingOf({ is_reported, is_reviewed }: WallPost) {
  if (is_reported === true) return 'reported';
  return is_reviewed === false ? 'underReview' : 'open';
}

/** The kind of media as events name it. They know the older links only. */
export function mediaType({ img_link, video_link, gif_link }: WallPost) {
  if (img_link) return 'Image';
  if (video_link) return 'Video';
  return gif_link ? 'GIF' : 'No Media';
}

export const eventFieldsOf = (post: WallPost) => ({
  post_id: post.uuid,
  media_type: mediaType(post),
});
