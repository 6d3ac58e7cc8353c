import { bodyOf } from '@/api/outcome';
import { countOf, type WallPost } from '@/api/records/wall';
import { likePost, sharePost, unlikePost } from '@/api/wall';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { hasWhatsAppOrAlert } from '@/components/sharing/hasWhatsApp';
import { shareEntitiesOnWhatsApp, shareTextonWhatsApp } from '@/components/sharing/shares';
import { customerAppLink, wallShareLink } from '@/platform/settings';
import { useDispatch } from '@/store/hooks';
import { resetSnackbar } from '@/store/slices/snackbar';

import { showRefusal } from './feedback';
import { WallTexts } from './hindi';
import { changeListed, type ChangePost, useListedPosts } from './listedPosts';
import { firstAttachment, textOf } from './post';

export type PostActions = {
  onToggleReaction(kind: 'like' | 'unlike', uuid: string): void;
  onWhatsappShare(post: WallPost): void;
};

type Options = { shareIndent?: string };

type UpdatePosts = (change: (posts: readonly WallPost[]) => readonly WallPost[]) => void;

const REACTIONS = {
  like: { send: likePost, failure: 'Error while liking the post, please try again' },
  unlike: { send: unlikePost, failure: 'Error while disliking the post, please try again' },
};

/** A post that stands so already, after a refresh, keeps its count. */
function withLike(post: WallPost, isLiked: boolean): WallPost {
  if (Boolean(post.has_user_liked) === isLiked) return post;
  const no_of_likes = Math.max(0, countOf(post.no_of_likes) + (isLiked ? 1 : -1));
  return { ...post, has_user_liked: isLiked, no_of_likes };
}

function passOn(post: WallPost, indent: string) {
  const message = [
    textOf(post),
    '',
    `${WallTexts.seePostAt}${wallShareLink}`,
    '',
    `${WallTexts.installAppAt}${customerAppLink}`,
  ].join(`\n${indent}`);
  const attachment = firstAttachment(post);
  return attachment?.url && attachment.type !== 'video'
    ? shareEntitiesOnWhatsApp(message, [attachment.url])
    : shareTextonWhatsApp(message);
}

/** Likes and shares in a list of posts: each shows at once, and is taken back when it fails. */
export function usePostActions(
  update: UpdatePosts,
  { shareIndent = '' }: Options = {},
): PostActions {
  const dispatch = useDispatch();
  const sharing = useOneAtATime();

  const change: ChangePost = (uuid, changed) =>
    update((posts) => posts.map((post) => (post.uuid === uuid ? changed(post) : post)));
  useListedPosts(change);

  async function react(kind: keyof typeof REACTIONS, uuid: string) {
    const { send, failure } = REACTIONS[kind];
    const isLike = kind === 'like';
    dispatch(resetSnackbar());
    changeListed(uuid, (post) => withLike(post, isLike));
    try {
      bodyOf(await send(uuid));
    } catch (error) {
      changeListed(uuid, (post) => withLike(post, !isLike));
      showRefusal(error, failure);
    }
  }

  async function share(shared: WallPost) {
    if (!(await hasWhatsAppOrAlert({ offersInstall: true }))) return;
    const before = countOf(shared.no_of_shares);
    const recount = (from: number, to: number) =>
      change(shared.uuid, (post) =>
        countOf(post.no_of_shares) === from ? { ...post, no_of_shares: to } : post,
      );

    recount(before, before + 1);
    if (await ifAccepted(sharePost(shared.uuid))) await passOn(shared, shareIndent);
    else recount(before + 1, before);
  }

  return {
    onToggleReaction: (kind, uuid) => void react(kind, uuid),
    onWhatsappShare: (post) => void sharing.run(() => share(post)),
  };
}
