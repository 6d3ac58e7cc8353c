/*
 * Picks photos and videos with the system's picker and scales photos on request. `deliver` wraps
 * each photo: it takes the original, lets `fit` shrink it, and turns a cancel or an error into a
 * result. A note in storage names the slot while the picker is open, so that `takeLeftBehind` can
 * find the photo if the app was ended meanwhile.
 */
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

import { getData, PHOTO_SLOT, removeData, setData } from '../storage';
import { albums, photosOf } from './albums';
import { discard, discardCopies, photoTakenSince } from './copies';
import { asJpeg, failedPick, isSizeAsked, JPEG, planCopy } from './scaling';
import type { Photo, Photos, PhotoSize, PhotoSource, PickResult } from './types';

/** Before the first photo of this run: older copies are nobody's any more. */
const startedAt = Date.now();

type Original = { uri: string; name: string; mimeType?: string };

const named = (asset: ImagePickerAsset) => ({
  ...asset,
  name: asset.fileName || new File(asset.uri).name,
});

async function pickAsset(source: PhotoSource, mediaTypes: 'images' | 'videos', slot?: string) {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  // Awaited before the launch, since the app may be ended behind the camera. A pick without a slot
  // clears any older note.
  await (slot ? setData(PHOTO_SLOT, { slot, at: Date.now() }) : removeData(PHOTO_SLOT));
  try {
    // At any other quality the picker draws the photo anew, under its old name and type.
    const [asset] = (await launch({ mediaTypes, quality: 1 })).assets ?? [];
    return asset && named(asset);
  } finally {
    // Runs after success and failure alike, but not when the app is ended: then the note survives.
    void removeData(PHOTO_SLOT);
  }
}

async function fit(original: Photo, size: PhotoSize): Promise<Photo> {
  if (!isSizeAsked(size)) return original;
  const drawing = ImageManipulator.manipulate(original.uri);
  try {
    const plan = planCopy(await drawing.renderAsync(), size);
    if (!plan) return original;
    const copy = await drawing.resize({ width: plan.width, height: plan.height }).renderAsync();
    const { uri } = await copy.saveAsync({ compress: plan.quality, format: SaveFormat.JPEG });
    // Only once the copy is saved; if saving fails, `deliver` discards the original.
    discard(original);
    return { ...original, ...asJpeg(original.name), uri };
  } finally {
    drawing.release();
  }
}

async function deliver(
  size: PhotoSize,
  take: () => Promise<Original | undefined>,
): Promise<PickResult> {
  let original: Photo | undefined;
  try {
    const asset = await take();
    if (!asset) return { kind: 'cancelled' };
    const { uri, name, mimeType = JPEG } = asset;
    original = { uri, name, type: mimeType, pickedType: mimeType };
    return { kind: 'photo', photo: await fit(original, size) };
  } catch (error) {
    // Unset when the picker itself failed, as there is no file to remove then.
    if (original) discard(original);
    return failedPick(error, original?.pickedType);
  }
}

export const photos: Photos = {
  pick: ({ source, slot, ...size }) => deliver(size, () => pickAsset(source, 'images', slot)),
  async takeLeftBehind(size) {
    const note = await getData<{ slot: string; at: number }>(PHOTO_SLOT);
    void removeData(PHOTO_SLOT);
    // Without a note the limit is this run's start, which spares photos picked since.
    discardCopies(note?.at ?? startedAt);
    // The picker itself forgets its photo when the app is ended.
    const photo = note && photoTakenSince(note.at);
    return photo && { slot: note.slot, picked: await deliver(size, async () => photo) };
  },
  async pickVideo(source) {
    // An error looks the same as a cancel to the caller.
    const video = await pickAsset(source, 'videos').catch(() => undefined);
    return video && { uri: video.uri, name: video.name };
  },
  albums,
  photosOf,
  discard,
};
