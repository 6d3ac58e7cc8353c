import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { Album, Asset, Query } from 'expo-media-library';

import { isLocalBuild, localOrigin } from '../settings';
import { isCapturedView } from '../viewCapture/captured';
import { fetchFile } from './fetchFile';
import { describeFile, plainFileName, readDataAddress } from './naming';
import type { Files, OnProgress } from './types';

/** The app's folder inside the phone's pictures folder. */
const ALBUM = 'Pelorin';

// Android finds no type for an address with a sign such as "!" or ",", and saves no picture without.
const escapeName = (name: string) =>
  encodeURIComponent(name).replace(/[!'*~]/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`);

const downloads = new Directory(Paths.cache, 'downloads');

// What earlier runs have shared was sent long ago. A small phone would slowly fill with it.
try {
  downloads.delete();
} catch {
  // There is none.
}

/** Gives the file's address. Each has a folder of its own, so that equal names don't meet. */
function writeToCache(name: string, content: string | ArrayBuffer) {
  const file = new File(downloads, randomUUID(), name);
  file.create({ intermediates: true });
  if (typeof content === 'string') file.write(content, { encoding: 'base64' });
  else file.write(new Uint8Array(content));
  return file.uri.replace(/[^/]*$/, escapeName(name));
}

// Android would fetch the app's private files, too, and not only by "file:": so only these pass.
const isOnTheWeb = (address: string) =>
  /^https:\/\//i.test(address) || (isLocalBuild && address.startsWith(`${localOrigin}/`));

async function read(address: string, onProgress?: OnProgress) {
  if (address.startsWith('data:')) {
    const { type, base64 } = readDataAddress(address);
    return { type, bytes: base64 };
  }
  if (isCapturedView(address)) {
    const file = new File(address);
    return { type: file.type, bytes: await file.base64() };
  }
  if (!isOnTheWeb(address)) throw new Error('Nothing may be read from this address.');
  return fetchFile(address, onProgress);
}

export const files: Files = {
  async download(source, stem, assumedType, onProgress) {
    const content = await read(source, onProgress);
    const { name, type } = describeFile(stem, content.type, assumedType);
    return { uri: writeToCache(name, content.bytes), name, type, source };
  },

  async savePicture(title, picture) {
    const name = plainFileName(title);
    const album = await Album.get(ALBUM);
    const held = album ? await new Query().album(album).exeForMetadata() : [];
    if (held.some(({ filename }) => filename === name)) return 'exists';

    const uri = writeToCache(name, readDataAddress(picture).base64);
    await (album ? Asset.create(uri, album) : Album.create(ALBUM, [uri]));
    return 'saved';
  },
};
