import { fetchFile } from './fetchFile';
import { describeFile, plainFileName, readDataAddress } from './naming';
import { offerDownload } from './offerDownload';
import type { Files } from './types';

export const files: Files = {
  async download(source, stem, assumedType) {
    const content = await fetchFile(source);
    const { name, type } = describeFile(stem, content.type, assumedType);
    return { uri: URL.createObjectURL(new Blob([content.bytes], { type })), name, type, source };
  },

  async savePicture(name, picture) {
    const { base64 } = readDataAddress(picture);
    if (!base64) throw new Error('There is no picture to save.');
    offerDownload(`data:image/jpeg;base64,${base64}`, plainFileName(name));
    return 'saved';
  },
};
