import { isNoAnswer } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import type { WallPost } from '@/api/records/wall';
import { type Id, recordsIn } from '@/api/reply';
import { getUserPost, type NewPost, submitPost } from '@/api/wall';
import { readDate } from '@/i18n/dates';

/** How far the phone's clock may be ahead of the service's. */
const CLOCK_SLACK_MS = 60_000;

type Attempt = { post: NewPost; sentAt: number; earlierIds: string[] | undefined };

export type Posted = { post: NewPost; uuid: string | undefined };

const matterOf = ({ content, attachments }: Partial<WallPost>) =>
  JSON.stringify([content, recordsIn(attachments).map(({ type, url }) => [type, url])]);

function cameOf({ post, sentAt, earlierIds }: Attempt, own: WallPost) {
  if (matterOf(own) !== matterOf(post)) return false;
  if (earlierIds) return !earlierIds.includes(own.uuid);
  return Number(readDate(own.created_at)) >= sentAt - CLOCK_SLACK_MS;
}

/** Brings one composer's post to the service at most once, also when an answer is lost. */
export function postDelivery(authorId: Id) {
  const unanswered: Attempt[] = [];
  let earlierIds: string[] | undefined;

  async function ownPosts() {
    const { results } = recordOf(await getUserPost(authorId, undefined, { isQuiet: true }));
    return recordsIn(results);
  }

  /** The post that stands although it got no answer. Fails while the service can't say. */
  async function findUnanswered(): Promise<Posted | undefined> {
    if (unanswered.length === 0) return undefined;
    for (const own of await ownPosts()) {
      const attempt = unanswered.find((one) => cameOf(one, own));
      if (attempt) return { post: attempt.post, uuid: own.uuid };
    }
    return undefined;
  }

  async function submit(post: NewPost): Promise<Posted | undefined> {
    const attempt = { post, sentAt: Date.now(), earlierIds };
    try {
      const reply = await submitPost(post);
      return reply?.status === 200 ? { post, uuid: reply.data?.data?.uuid } : undefined;
    } catch (error) {
      if (!isNoAnswer(error)) return undefined;
      unanswered.push(attempt);
      return findUnanswered();
    }
  }

  return {
    /** They tell a new post from an older one like it, whatever the phone's clock says. */
    async noteEarlierPosts() {
      earlierIds = (await ownPosts().catch(() => undefined))?.map(({ uuid }) => uuid);
    },
    findUnanswered,
    /** Nothing unless the post is known to stand. */
    send: (post: NewPost) =>
      findUnanswered()
        .then((posted) => posted ?? submit(post))
        .catch(() => undefined),
  };
}
