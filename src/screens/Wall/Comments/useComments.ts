import { useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { isNoAnswer } from '@/api/failure';
import { bodyOf, recordOf } from '@/api/outcome';
import type { WallComment, WallPost } from '@/api/records/wall';
import { recordsIn } from '@/api/reply';
import { commentPost, fetchPostDataFromPostId } from '@/api/wall';
import { useDispatch } from '@/store/hooks';
import { resetSnackbar } from '@/store/slices/snackbar';

import { markWallChanged, showRefusal } from '../feedback';
import { useOwnMember } from '../member';
import { eventFieldsOf } from '../post';

const FAILURE = 'Error while commenting on the post, please try again';

/** A post's comments, the leader's new ones first. `send` says whether the comment arrived. */
export function useComments(post: WallPost) {
  const dispatch = useDispatch();
  const { name } = useOwnMember();
  // A newer copy of the post brings these comments itself.
  const [added, setAdded] = useState<{ to: WallPost; comment: WallComment }[]>([]);
  const unanswered = useRef(new Set<string>());

  const comments = [
    ...added.filter(({ to }) => to === post).map(({ comment }) => comment),
    ...recordsIn(post.comments),
  ];

  /** The leader's comment with that text, if the service holds one more than is shown. */
  async function findAtService(text: string) {
    const isIt = ({ comment, of_user }: WallComment) =>
      comment?.trim() === text.trim() && of_user?.name === name;
    const { data } = recordOf(await fetchPostDataFromPostId(post.uuid, { isQuiet: true }));
    const stored = recordsIn(data?.comments).filter(isIt);
    return stored.length > comments.filter(isIt).length ? stored[0] : undefined;
  }

  async function deliver(text: string) {
    const arrivedBefore = unanswered.current.has(text) && (await findAtService(text));
    if (arrivedBefore) return arrivedBefore;
    try {
      return bodyOf(await commentPost(post.uuid, { comment: text }))?.data;
    } catch (error) {
      if (!isNoAnswer(error)) throw error;
      unanswered.current.add(text);
      return (await findAtService(text).catch(() => undefined)) ?? Promise.reject(error);
    }
  }

  async function send(text: string) {
    dispatch(resetSnackbar());
    markWallChanged();
    trackEvent(TIMELINE_EVENTS.POST_COMMENT_DONE, eventFieldsOf(post));
    try {
      const comment = await deliver(text);
      unanswered.current.delete(text);
      if (comment) setAdded((earlier) => [{ to: post, comment }, ...earlier]);
      return true;
    } catch (error) {
      showRefusal(error, FAILURE);
      return false;
    }
  }

  return { comments, send };
}
