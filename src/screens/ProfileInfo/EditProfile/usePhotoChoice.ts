/*
 * Keeps the photo choice of the edit screen: picks a photo, uploads it and holds the resulting
 * address for Save. `awaited` names the upload whose result still counts and `uploading` mirrors
 * it for drawing; `pick` sets both and `settle` clears both.
 */
import { useEffect, useRef, useState } from 'react';

import { ApiFailure } from '@/api/failure';
import { uploadImage } from '@/api/media';
import { bodyOf } from '@/api/outcome';
import { isUntold } from '@/api/policy';
import { t } from '@/i18n';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import type { Photo, PhotoSource, PickResult } from '@/platform/photos/types';
import { showShortToast } from '@/platform/toast';
import { uploadFormOf } from '@/platform/uploadForm';

async function pickPhoto(source: PhotoSource): Promise<PickResult> {
  // For the gallery `answer` is false and no permission is requested. A request that throws counts
  // as denied.
  const answer = source === 'camera' && (await permissions.request('camera').catch(() => 'denied'));
  return answer && answer !== 'granted'
    ? { kind: 'failed', message: t('screens/KYCSetup/index/permissionsDenied') }
    : photos.pick({ source, quality: 0.4 });
}

/** No address when it failed. `isTold` says that the client has had its word on that. */
async function upload(photo: Photo): Promise<{ url?: string; isTold?: boolean }> {
  try {
    const file = { ...photo, name: String(photo.modifiedAt ?? photo.name) };
    const url = bodyOf(await uploadImage(await uploadFormOf('image', file)))?.url;
    return typeof url === 'string' ? { url } : {};
  } catch (error) {
    return { isTold: error instanceof ApiFailure && !isUntold(error) };
  }
}

/** The photo that Save would store. A picked one uploads at once. */
export function usePhotoChoice() {
  // Nothing while the stored photo stands, and empty for a removed one.
  const [address, setAddress] = useState<string>();
  const [uploading, setUploading] = useState<Photo>();
  // A ref, because `pick` needs the latest value after its awaits, where state would still be that
  // of the render it started in.
  const awaited = useRef<Photo>(undefined);
  useEffect(() => () => void (awaited.current = undefined), []);

  function settle(url: string | undefined) {
    awaited.current = undefined;
    setUploading(undefined);
    // An empty URL becomes undefined, as an empty address would mean a removed photo.
    setAddress(url || undefined);
  }

  async function pick(source: PhotoSource) {
    const picked = await pickPhoto(source);
    if (picked.kind === 'failed') showShortToast(picked.message);
    if (picked.kind !== 'photo') return;

    const { photo } = picked;
    awaited.current = photo;
    setUploading(photo);
    const { url, isTold } = await upload(photo);
    // Comes before the check, so a cancelled photo is discarded too.
    photos.discard(photo);
    // Cancelling, leaving the screen or picking another photo changes `awaited`, and this result
    // is then ignored.
    if (awaited.current !== photo) return;
    settle(url);
    if (!url && !isTold) showShortToast(t('common/tryLater'));
  }

  function cancel() {
    settle(undefined);
    showShortToast(t('screens/ProfileInfo/EditProfile/imageUploadCancelled'));
  }

  return { address, uploading, pick, cancel, remove: () => setAddress('') };
}

export type PhotoChoice = ReturnType<typeof usePhotoChoice>;
