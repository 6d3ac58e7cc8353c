import { uploadImage } from '@/api/media';
import type { WallAttachment } from '@/api/records/wall';
import { ifAccepted } from '@/behaviour/ifAccepted';
import type { KeyboardImage } from '@/components/ui/forms/KeyboardImages.types';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { uploadFormOf } from '@/platform/uploadForm';

/** Shown from `uri`, posted as `url`. */
export type UploadedMedia = { uri: string; url: string };

/** A post has one kind of media: up to five photos, a video, or an image from the keyboard. */
export type Media = { type: WallAttachment['type']; files: UploadedMedia[] };

export type Choice = {
  type: Media['type'];
  files: KeyboardImage[];
  /** As the event names it. An image from the keyboard is not reported. */
  source?: 'Camera' | 'Gallery' | 'monthlyStats';
};

/** Nothing when it failed: the leader has then been told. */
async function addressOf(file: KeyboardImage) {
  if (file.link) return file.link;
  const form = await uploadFormOf('image', file).catch(() => undefined);
  const accepted = form && (await ifAccepted(uploadImage(form)));
  const url = accepted?.body?.url;
  if (!url && (accepted || !form)) showShortToast(t('common/tryLater'));
  return url;
}

/** One after the other. If one fails, there is nothing. */
export async function uploadChoice({ type, files }: Choice): Promise<Media | undefined> {
  const uploaded: UploadedMedia[] = [];
  for (const file of files) {
    const url = await addressOf(file);
    if (!url) return undefined;
    uploaded.push({ uri: file.uri, url });
  }
  return { type, files: uploaded };
}

/** What goes from the service when `next` takes the place of `earlier`. */
export function displacedBy(next: Media, earlier: Media | undefined) {
  const staysThere = earlier?.type === next.type && next.type !== 'gif';
  return !earlier || staysThere ? [] : earlier.files;
}

export const attachmentsOf = (media: Media | undefined): WallAttachment[] =>
  media?.files.map(({ url }) => ({ type: media.type, url, meta: {} })) ?? [];
