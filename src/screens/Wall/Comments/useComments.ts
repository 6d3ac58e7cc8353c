import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { recordOf } from '@/api/outcome';
import { countOf, type WallComment, type WallPost } from '@/api/records/wall';
import { recordsIn } from '@/api/reply';
import { commentPost, fetchPostDataFromPostId } from '@/api/wall';
import { sendOnce } from '@/behaviour/sendOnce';
import { useDispatch } from '@/store/hooks';
import { resetSnackbar } from '@/store/slices/snackbar';

import { changeListed, useListedPosts } from '../listedPosts';
import { useOwnMember } from '../member';
import { eventFieldsOf } from '../post';

/** `subject` names it for `sendOnce`: a text that comes back unsent keeps its own. */
export type CommentDraft = { subject: string; text: string };

function withComment(post: WallPost, comment: WallComment): WallPost {
  const comments = recordsIn(post.comments);
  // A reload may have brought it before its own answer came.
  const isThere = comments.some(
    (one) => one.created_at === comment.created_at && one.comment === comment.comment,
  );
  if (isThere) return post;
  const no_of_comments = countOf(post.no_of_comments) + 1;
  return { ...post, comments: [comment, ...comments], no_of_comments };
}

/** A post's comments, the leader's new ones first, and how many of those have arrived by now. */
export function useComments(post: WallPost) {
  const dispatch = useDispatch();
  const { name } = useOwnMember();
  // A newer copy of the post brings its own comments.
  const [held, setHeld] = useState({ given: post, shown: post });
  const shownOf = ({ given, shown }: typeof held) => (given === post ? shown : post);
  const comments = recordsIn(shownOf(held).comments);
  const [arrived, setArrived] = useState(0);

  // Also a comment that was sent before the post was opened again.
  useListedPosts((uuid, changed) => {
    if (uuid === post.uuid) setHeld((now) => ({ given: post, shown: changed(shownOf(now)) }));
  });

  const countLike = (text: string, among: readonly WallComment[]) =>
    among.filter(
      ({ comment, of_user }) => comment?.trim() === text.trim() && of_user?.name === name,
    ).length;

  async function send({ subject, text }: CommentDraft, tellFailure: (error: unknown) => void) {
    dispatch(resetSnackbar());
    trackEvent(TIMELINE_EVENTS.POST_COMMENT_DONE, eventFieldsOf(post));

    const before = countLike(text, comments);
    const sent = await sendOnce(
      subject,
      () => commentPost(post.uuid, { comment: text }),
      async () => {
        const { data } = recordOf(await fetchPostDataFromPostId(post.uuid, { isQuiet: true }));
        if (data) changeListed(post.uuid, () => data);
        return countLike(text, recordsIn(data?.comments)) > before;
      },
      { input: text, tellFailure },
    );
    const comment = sent?.body?.data;
    if (comment) changeListed(post.uuid, (listed) => withComment(listed, comment));
    if (sent) setArrived((count) => count + 1);
    return !!sent;
  }

  return { comments, arrived, send };
}
