/*
 * Downloads into an object URL, which is good only while the page lives, and saves pictures
 * through the browser's own download. Storage keeps a list of marks for the pictures already
 * offered.
 */
import { getData, setData } from '../storage';
import { fetchFile } from './fetchFile';
import { describeFile, plainFileName, readDataAddress } from './naming';
import { offerDownload } from './offerDownload';
import type { Files } from './types';

const REMEMBERED_PICTURES = 50;

export const files: Files = {
  async download(source, stem, assumedType, onProgress) {
    const content = await fetchFile(source, onProgress);
    const { name, type } = describeFile(stem, content.type, assumedType);
    return { uri: URL.createObjectURL(new Blob([content.bytes], { type })), name, type, source };
  },

  async savePicture(name, picture) {
    const { base64 } = readDataAddress(picture);
    if (!base64) throw new Error('There is no picture to save.');
    // The downloads folder can't be read. The size tells a new picture under an old name apart.
    const mark = `${name} ${base64.length}`;
    const saved = (await getData<string[]>('savedPictures')) ?? [];
    // The same name with a different length counts as a new picture.
    if (saved.includes(mark)) return 'exists';
    offerDownload(`data:image/jpeg;base64,${base64}`, plainFileName(name));
    // Marked only after the offer, so a failure before it leaves the picture free to be tried
    // again. The oldest marks beyond 50 drop out.
    await setData('savedPictures', [...saved, mark].slice(-REMEMBERED_PICTURES));
    return 'saved';
  },
};
