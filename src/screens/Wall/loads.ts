import { recordOf } from '@/api/outcome';
import type { WallPost } from '@/api/records/wall';
import { type Answer, type Id, recordsIn } from '@/api/reply';
import { fetchPostDataFromPostId, getUserFollowStat, type PostList } from '@/api/wall';

import { expectFollowFlags } from './following';

const followRowOf = ({ author, login_user_has_followed }: WallPost) => ({
  user: author,
  login_user_has_followed,
});

/** A page of posts with the rest of its reply. It fails by throwing. */
export async function loadPosts<Body extends PostList>(call: Answer<Body>) {
  const storeFlags = expectFollowFlags();
  const body = recordOf(await call);
  const posts = recordsIn(body.results).filter(({ uuid }) => uuid);
  storeFlags(posts.map(followRowOf));
  return { ...body, posts };
}

/** Nothing when the service has no such post. */
export async function loadPost(postId: Id) {
  const storeFlags = expectFollowFlags();
  const { data: post } = recordOf(await fetchPostDataFromPostId(postId));
  if (!post?.uuid) return undefined;
  storeFlags([followRowOf(post)]);
  return { data: post };
}

/** Nothing when the service has no such member. */
export async function loadProfile(userId: Id) {
  const storeFlags = expectFollowFlags();
  const { data: profile } = recordOf(await getUserFollowStat(userId));
  if (!profile?.user) return undefined;
  storeFlags([profile]);
  return { data: { ...profile, user: profile.user } };
}
