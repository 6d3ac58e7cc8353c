import { useEffect, useRef, useState } from 'react';

import type { Uploaded } from '@/api/media';
import { bodyOf } from '@/api/outcome';
import type { Answer } from '@/api/reply';
import { photos } from '@/platform/photos';
import type { Photo } from '@/platform/photos/types';
import { uploadFormOf } from '@/platform/uploadForm';
import { randomUuid } from '@/platform/uuid';

/** `url` is missing while the photo uploads. */
export type PhotoEntry = { id: string; source: string; url?: string };

export type Upload = (form: FormData) => Answer<Uploaded>;

type Owner = {
  /** The addresses of the photos that are there at first. */
  uploaded?: string[];
  upload: Upload;
  /** The addresses of the finished photos, in order: after every upload and every removal. */
  onChange?: (urls: string[]) => void;
  /** The photo has left the list by then. */
  onFailure: () => void;
};

async function addressFrom(upload: Upload, photo: Photo) {
  const { url } = bodyOf(await upload(await uploadFormOf('image', photo)));
  return typeof url === 'string' ? url : undefined;
}

/** Photos that upload side by side as soon as they are added. */
export function usePhotoUploads(owner: Owner) {
  const [entries, setEntries] = useState<PhotoEntry[]>(() =>
    (owner.uploaded ?? []).map((url) => ({ id: randomUuid(), source: url, url })),
  );
  // A reply meets the list and the owner as they are when it arrives; after the end, no owner.
  const held = useRef(entries);
  const present = useRef<Owner | undefined>(owner);
  useEffect(() => {
    present.current = owner;
    return () => void (present.current = undefined);
  });

  function keep(changed: PhotoEntry[]) {
    held.current = changed;
    setEntries(changed);
  }

  const holds = (id: string) => held.current.some((entry) => entry.id === id);
  const drop = (id: string) => keep(held.current.filter((entry) => entry.id !== id));
  const report = () => present.current?.onChange?.(held.current.flatMap(({ url }) => url ?? []));

  async function add(photo: Photo) {
    const id = randomUuid();
    keep([...held.current, { id, source: photo.uri }]);
    const url = await addressFrom(owner.upload, photo).catch(() => undefined);
    photos.discard(photo);
    if (!holds(id)) return;

    if (url) {
      keep(held.current.map((entry) => (entry.id === id ? { ...entry, url } : entry)));
      report();
    } else {
      drop(id);
      present.current?.onFailure();
    }
  }

  function remove(id: string) {
    if (!holds(id)) return;
    drop(id);
    report();
  }

  return {
    entries,
    isUploading: entries.some(({ url }) => !url),
    /** How many there are at this moment, for a step that began at an earlier one. */
    count: () => held.current.length,
    add,
    remove,
    /** Shows photos that were uploaded earlier, before the others. */
    restore: (earlier: PhotoEntry[]) => keep([...earlier, ...held.current]),
  };
}
