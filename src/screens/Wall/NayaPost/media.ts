import { uploadImage } from '@/api/media';
import type { WallAttachment } from '@/api/records/wall';
import { uploadedAddress } from '@/components/photos/uploadedAddress';
import type { KeyboardImage } from '@/components/ui/forms/KeyboardImages.types';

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

/** One after the other. If one fails, there is nothing. */
export async function uploadChoice({ type, files }: Choice): Promise<Media | undefined> {
  const uploaded: UploadedMedia[] = [];
  for (const file of files) {
    const url = file.link || (await uploadedAddress(file, uploadImage));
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
