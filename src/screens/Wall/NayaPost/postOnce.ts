import { failureStatus } from '@/api/failure';
import { deleteImage } from '@/api/media';
import { recordOf } from '@/api/outcome';
import type { WallPost } from '@/api/records/wall';
import { type Id, recordsIn } from '@/api/reply';
import { getUserPost, type NewPost, submitPost } from '@/api/wall';
import { sendOnce } from '@/behaviour/sendOnce';
import { t } from '@/i18n';
import { readDate } from '@/i18n/dates';
import { showAlert } from '@/platform/alert';

import { uuidOf } from '../post';
import type { UploadedMedia } from './media';

/** How far the phone's clock may be ahead of the service's. */
const CLOCK_SLACK_MS = 60_000;

/** The files of posts that got no answer. Such a post may stand, and then needs them. */
const filesInDoubt = new Set<string>();

export function deleteAtService(files: UploadedMedia[]) {
  for (const { url } of files) if (!filesInDoubt.has(url)) deleteImage(url).catch(() => {});
}

async function ownPosts(authorId: Id) {
  const { results } = recordOf(await getUserPost(authorId, undefined, { isQuiet: true }));
  return recordsIn(results);
}

/** They tell a new post from an older one like it, whatever the phone's clock says. */
export const idsOfOwnPosts = (authorId: Id) =>
  ownPosts(authorId).then(
    (posts) => posts.map(uuidOf),
    () => undefined,
  );

const matterOf = ({ content, attachments }: Partial<WallPost>) =>
  JSON.stringify([content, recordsIn(attachments).map(({ type, url }) => [type, url])]);

function sayPostFailed(error: unknown) {
  if (failureStatus(error) === 401) return;
  showAlert(
    t('screens/Wall/NayaPost/tryAgain'),
    t('screens/Wall/NayaPost/postUploadFailed'),
    [{ text: t('screens/Wall/NayaPost/okay') }],
    { cancelable: true },
  );
}

type Attempt = { subject: string; authorId: Id; post: NewPost; earlierIds: string[] | undefined };

/** The post's id once it stands; nothing otherwise, and then the leader has been told. */
export async function postOnce({ subject, authorId, post, earlierIds }: Attempt) {
  const sentAt = Date.now();
  const isNew = ({ uuid, created_at }: WallPost) =>
    earlierIds
      ? !earlierIds.includes(uuid)
      : Number(readDate(created_at)) >= sentAt - CLOCK_SLACK_MS;

  const sent = await sendOnce(
    subject,
    () => submitPost(post),
    async () => {
      for (const { url } of post.attachments) filesInDoubt.add(url);
      const own = await ownPosts(authorId);
      return own.find((one) => matterOf(one) === matterOf(post) && isNew(one)) ?? false;
    },
    {
      input: matterOf(post),
      earlierStands: [
        t('screens/Wall/NayaPost/withoutChanges'),
        t('screens/Wall/NayaPost/postUploadedSuccessfully'),
      ].join(' '),
      tellFailure: sayPostFailed,
    },
  );
  return sent && { uuid: sent.found ? sent.found.uuid : sent.body?.data?.uuid };
}
