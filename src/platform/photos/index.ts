import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import { albums, photosOf } from './albums';
import { asJpeg, failedPick, isSizeAsked, JPEG, planCopy } from './scaling';
import type { Photo, Photos, PhotoSize, PhotoSource } from './types';

function discard({ uri }: Pick<Photo, 'uri'>) {
  try {
    new File(uri).delete();
  } catch {
    // It is gone already.
  }
}

async function pickAsset(source: PhotoSource, mediaTypes: 'images' | 'videos') {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  // At any other quality the picker draws the photo anew, under its old name and type.
  const [asset] = (await launch({ mediaTypes, quality: 1 })).assets ?? [];
  return asset && { ...asset, name: asset.fileName || new File(asset.uri).name };
}

async function pickOriginal(source: PhotoSource): Promise<Photo | undefined> {
  const asset = await pickAsset(source, 'images');
  if (!asset) return undefined;
  const { uri, name, mimeType = JPEG } = asset;
  return { uri, name, type: mimeType, pickedType: mimeType };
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

export const photos: Photos = {
  async pick({ source, ...size }) {
    let original: Photo | undefined;
    try {
      original = await pickOriginal(source);
      return original ? { kind: 'photo', photo: await fit(original, size) } : { kind: 'cancelled' };
    } catch (error) {
      if (original) discard(original);
      return failedPick(error, original?.pickedType);
    }
  },
  async pickVideo(source) {
    const video = await pickAsset(source, 'videos').catch(() => undefined);
    return video && { uri: video.uri, name: video.name };
  },
  albums,
  photosOf,
  discard,
};
