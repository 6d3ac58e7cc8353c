/*
 * Tests the phone's photo picking against a fake picker, a fake image library and a file system
 * that lives in two variables: `mockCache` holds the files, `mockDeleted` the addresses that were
 * deleted. The cases cover the scaling plan, the result of a pick, and a photo left behind when
 * the app was ended.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import { settle } from '../../../testing/store';
import { photos } from '.';
import { planCopy } from './scaling';

const mockDeleted: string[] = [];
const mockCache: Record<string, { size: number; lastModified: number }> = {};
jest.mock('expo-file-system', () => {
  class File {
    delete: () => void;
    constructor(uri: string) {
      Object.assign(this, { uri }, mockCache[uri]);
      // Only notes the address; the file stays in `mockCache`.
      this.delete = () => mockDeleted.push(uri);
    }
  }
  class Directory {
    exists = true;
    list: () => File[];
    constructor(_cache: string, name: string) {
      // A folder holds the files whose address contains its name.
      const held = () => Object.keys(mockCache).filter((uri) => uri.includes(name));
      this.list = () => held().map((uri) => new File(uri));
    }
  }
  return { File, Directory, Paths: {} };
});

// The tighter limit decides: for 4000 × 3000, 500/3000 is less than 700/4000, so the width becomes
// 4000 / 6 = 667. A side never falls below 1, as 9000 × 2 shows, and a small photo isn't enlarged,
// though a quality still asks for a copy.
test.each([
  [4000, 3000, { maxWidth: 700, maxHeight: 500 }, { width: 667, height: 500 }],
  [4000, 1000, { maxWidth: 700, maxHeight: 500 }, { width: 700, height: 175 }],
  [3000, 4096, { maxHeight: 2048 }, { width: 1500, height: 2048 }],
  [9000, 2, { maxWidth: 700 }, { width: 700, height: 1 }],
  [300, 200, { maxWidth: 700, quality: 0.4 }, { width: 300, height: 200, quality: 0.4 }],
])('%i × %i within %j is drawn as %j', (width, height, size, plan) => {
  expect(planCopy({ width, height }, size)).toMatchObject(plan);
});

/**
 * Prepares one gallery pick; an Error in place of a size makes the drawing fail.
 */
function galleryHolds(picture: { width: number; height: number } | Error) {
  const assets = [{ uri: 'file:///raw', fileName: 'bill.webp', mimeType: 'image/webp' }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ assets } as never);
  const drawing = {
    release() {},
    resize: () => drawing,
    async renderAsync() {
      if (picture instanceof Error) throw picture;
      return { ...picture, saveAsync: async () => ({ uri: 'file:///scaled' }) };
    },
  };
  jest.mocked(ImageManipulator.manipulate).mockReturnValueOnce(drawing as never);
  mockDeleted.length = 0;
}

const pick = () => photos.pick({ source: 'gallery', maxHeight: 2048 });

test('a scaled copy is named after what it is, and the large one goes', async () => {
  galleryHolds({ width: 3000, height: 4000 });
  expect(await pick()).toEqual({
    kind: 'photo',
    photo: {
      uri: 'file:///scaled',
      name: 'bill.jpg',
      type: 'image/jpeg',
      pickedType: 'image/webp',
    },
  });
  expect(mockDeleted).toEqual(['file:///raw']);
});

// 300 × 400 lies within the limit of 2048 and no quality is asked, so there is no copy.
test('a photo that fits stays as it is', async () => {
  galleryHolds({ width: 300, height: 400 });
  expect(await pick()).toMatchObject({ photo: { uri: 'file:///raw', type: 'image/webp' } });
  expect(mockDeleted).toEqual([]);
});

test('a cancel and an error are told apart', async () => {
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await photos.pick({ source: 'camera' })).toEqual({ kind: 'cancelled' });

  galleryHolds(new Error('Unreadable'));
  // The pick had succeeded before the drawing failed, so the type is known and the original is
  // deleted.
  expect(await pick()).toEqual({ kind: 'failed', message: 'Unreadable', pickedType: 'image/webp' });
  expect(mockDeleted).toEqual(['file:///raw']);
});

const FORMER = 'file:///ImageManipulator/former.jpg';
const TAKEN = 'file:///ImagePicker/taken.jpeg';

test.each([
  ['finds its slot, and former papers go', 5000, 'pan_image', TAKEN],
  ['that was cancelled is none', 0, 'pan_image', undefined],
  ['of a form without a slot is none', 5000, undefined, undefined],
])('a photo behind whose camera the app was ended %s', async (_fate, size, slot, uri) => {
  mockDeleted.length = 0;
  // A camera that never answers plays the ended app: the pick stays pending and its note remains.
  jest.mocked(launchCameraAsync).mockReturnValueOnce(new Promise(() => {}));
  void photos.pick({ source: 'camera', slot });
  // Lets the note be stored first, as the photo must not be older than it.
  await settle();
  mockCache[FORMER] = { size: 5000, lastModified: 1 };
  mockCache[TAKEN] = { size, lastModified: Date.now() };

  const left = await photos.takeLeftBehind?.({});
  expect(left).toEqual(
    uri && { slot, picked: { kind: 'photo', photo: expect.objectContaining({ uri }) } },
  );
  // TAKEN is spared in each case, being newer than the note or, without one, than the start of the
  // run.
  expect(mockDeleted).toEqual([FORMER]);
  // The first call used up the note, so the photo isn't handed out twice.
  expect(await photos.takeLeftBehind?.({})).toBeUndefined();
});
