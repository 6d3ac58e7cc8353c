/*
 * Picks photos and videos through the browser's file dialog and scales photos on a canvas. Each
 * file is handed out as an object URL, which holds it in memory until `discard` revokes it.
 */
import { chooseFiles } from './chooseFiles';
import { asJpeg, failedPick, isSizeAsked, JPEG, planCopy } from './scaling';
import type { Photos, PhotoSize } from './types';

async function fit(file: File, size: PhotoSize): Promise<File> {
  if (!isSizeAsked(size)) return file;
  const picture = await createImageBitmap(file);
  try {
    const plan = planCopy(picture, size);
    // No plan means that the photo can stay as it is, with its own type.
    if (!plan) return file;
    const { width, height, quality } = plan;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const pen = canvas.getContext('2d');
    if (!pen) throw new Error('The photo could not be scaled.');
    // What is transparent would turn black.
    pen.fillStyle = 'white';
    pen.fillRect(0, 0, width, height);
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(picture, 0, 0, width, height);
    // `toBlob` reports a failure by passing null, not by throwing.
    const copy = await new Promise<Blob | null>((done) => canvas.toBlob(done, JPEG, quality));
    if (!copy) throw new Error('The photo could not be scaled.');
    return new File([copy], asJpeg(file.name).name, { type: JPEG });
  } finally {
    // Frees the bitmap on each way out, errors included.
    picture.close();
  }
}

const asPicked = (file: File) => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  type: file.type,
});

export const photos: Photos = {
  async pick({ source, ...size }) {
    const [file] = await chooseFiles({ accept: 'image/*', fromCamera: source === 'camera' });
    if (!file) return { kind: 'cancelled' };
    // Taken from the chosen file, because a scaled copy is a new JPEG with its own type and time.
    const picked = { pickedType: file.type, modifiedAt: file.lastModified };
    try {
      return { kind: 'photo', photo: { ...asPicked(await fit(file, size)), ...picked } };
    } catch (error) {
      return failedPick(error, file.type);
    }
  },
  async pickVideo(source) {
    const [file] = await chooseFiles({ accept: 'video/*', fromCamera: source === 'camera' });
    // Undefined when the leader closed the dialog.
    return file && asPicked(file);
  },
  albums: async () => [],
  photosOf: async () => [],
  pickSeveral: async () => (await chooseFiles({ accept: 'image/*', multiple: true })).map(asPicked),
  discard: ({ uri }) => URL.revokeObjectURL(uri),
};
