import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

import { getText, PHOTO_SLOT, removeData, setText } from '../storage';
import { albums, photosOf } from './albums';
import { asJpeg, failedPick, isSizeAsked, JPEG, planCopy } from './scaling';
import type { Photo, Photos, PhotoSize, PhotoSource, PickResult } from './types';

function discard({ uri }: Pick<Photo, 'uri'>) {
  try {
    new File(uri).delete();
  } catch {
    // It is gone already.
  }
}

const named = (asset: ImagePickerAsset) => ({
  ...asset,
  name: asset.fileName || new File(asset.uri).name,
});

async function pickAsset(source: PhotoSource, mediaTypes: 'images' | 'videos', slot?: string) {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  await (slot ? setText(PHOTO_SLOT, slot) : removeData(PHOTO_SLOT));
  try {
    // At any other quality the picker draws the photo anew, under its old name and type.
    const [asset] = (await launch({ mediaTypes, quality: 1 })).assets ?? [];
    return asset && named(asset);
  } finally {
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
    discard(original);
    return { ...original, ...asJpeg(original.name), uri };
  } finally {
    drawing.release();
  }
}

async function deliver(
  size: PhotoSize,
  take: () => Promise<ReturnType<typeof named> | undefined>,
): Promise<PickResult> {
  let original: Photo | undefined;
  try {
    const asset = await take();
    if (!asset) return { kind: 'cancelled' };
    const { uri, name, mimeType = JPEG } = asset;
    original = { uri, name, type: mimeType, pickedType: mimeType };
    return { kind: 'photo', photo: await fit(original, size) };
  } catch (error) {
    if (original) discard(original);
    return failedPick(error, original?.pickedType);
  }
}

export const photos: Photos = {
  pick: ({ source, slot, ...size }) => deliver(size, () => pickAsset(source, 'images', slot)),
  async takeLeftBehind(size) {
    const slot = await getText(PHOTO_SLOT);
    void removeData(PHOTO_SLOT);
    const left = await getPendingResultAsync().catch(() => null);
    const asset = left && 'assets' in left ? left.assets?.[0] : undefined;
    if (asset && slot) return { slot, picked: await deliver(size, async () => named(asset)) };
    if (asset) discard(asset);
    return undefined;
  },
  async pickVideo(source) {
    const video = await pickAsset(source, 'videos').catch(() => undefined);
    return video && { uri: video.uri, name: video.name };
  },
  albums,
  photosOf,
  discard,
};
