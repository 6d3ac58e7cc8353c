/*
 * Tests downloads and saved pictures with `fetch` and the media library mocked. The download cases
 * cover the type and name of a file, its progress, a refused status, and which addresses may be
 * read at all. The picture cases cover how a title becomes a file name and how a picture already
 * in the album is recognised.
 */
import { File } from 'expo-file-system';
import { Album, Asset, Query } from 'expo-media-library';
import type { View } from 'react-native';

import { localOrigin } from '../settings';
import { viewCapture } from '../viewCapture';
import { files } from '.';
import { plainFileName } from './naming';

function serve(status: number, type: string) {
  const headers = new Map([['Content-Type', type]]);
  const response = {
    ok: status === 200,
    status,
    headers,
    arrayBuffer: async () => new ArrayBuffer(1),
  };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(response as unknown as Response);
}

// Parameters after the semicolon are dropped, and `application/octet-stream` says nothing about
// the content, so the assumed type takes its place.
test.each([
  ['image/jpeg', 'image/jpeg', 'card.jpg'],
  ['image/webp; q=1', 'image/webp', 'card.webp'],
  ['application/octet-stream', 'image/png', 'card.png'],
])('a picture served as %s is kept as %s', async (served, type, name) => {
  serve(200, served);
  const file = await files.download('https://pictures.example/1', 'card', 'image/png');
  expect(file).toMatchObject({ type, name });
});

test('a download tells how much of it has come', async () => {
  const pieces = [new Uint8Array(1), new Uint8Array(3)];
  // `done` is worked out before `shift` takes a piece, so the last piece still comes with `done`
  // false. The read after it finds the list empty.
  const read = async () => ({ done: pieces.length === 0, value: pieces.shift() });
  const response = {
    ok: true,
    headers: new Map([['Content-Length', '4']]),
    body: { getReader: () => ({ read }) },
  };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(response as unknown as Response);
  const shares: number[] = [];
  await files.download('https://videos.example/1', 'clip', 'video/mp4', (share) =>
    shares.push(share),
  );
  // One of 4 bytes, then all 4.
  expect(shares).toEqual([0.25, 1]);
});

test('a refused address gives no file', async () => {
  serve(404, 'text/html');
  const gone = files.download('https://pictures.example/gone', 'card', 'image/png');
  await expect(gone).rejects.toThrow('404');
});

// The last address begins with the local origin, but the `@` makes that mere user information
// before another host. The slash required right after the origin keeps it out.
test.each([
  '',
  'file:///data/app/databases/storage',
  'file:///cache/ReactNative-snapshot-image1.jpg',
  'FILE:///data/app/databases/storage',
  ' file:///data/app/databases/storage',
  'http://filesystem.local/data/app/databases/storage',
  `${localOrigin}@filesystem.local/data/app/databases/storage`,
])('%j is never read', async (address) => {
  // A good reply stands ready, so the rejection can only come from the check of the address.
  serve(200, 'image/png');
  await expect(files.download(address, 'card', 'image/png')).rejects.toThrow();
  expect(fetch).not.toHaveBeenCalled();
});

test('a captured view and a picture of the local service can be shared', async () => {
  serve(200, 'image/png');
  const view = await viewCapture.capture({} as View, { quality: 1, result: 'address' });
  // A captured view is read from its file and not through `fetch`, so the file has to exist.
  new File(view).create({ intermediates: true });
  for (const address of [view, `${localOrigin}/media/card.png`]) {
    expect(await files.download(address, 'card', 'image/png')).toMatchObject({ source: address });
  }
});

// In the first title the slashes become `_`, giving `.._.._Download_x`, and then the leading dots
// go. `.jpg` is all ending, so its empty stem takes the fallback name. The cut to 80 letters
// spares the ending.
test.each([
  ['../../Download/x.jpg', '_.._Download_x.jpg'],
  ['आज का विचार 1/2.jpg', 'आज का विचार 1_2.jpg'],
  ['.jpg', 'Pelorin.jpg'],
  [`${'क'.repeat(200)}.jpg`, `${'क'.repeat(80)}.jpg`],
])('the title %j stays inside the pictures folder', (title, name) => {
  expect(plainFileName(title)).toBe(name);
});

test('a picture is saved unless one of its name is there', async () => {
  // The album holds the plain form of `a/b.jpg`, since names are compared after cleaning.
  const held = { exeForMetadata: async () => [{ filename: 'a_b.jpg' }] };
  jest.mocked(Album.get).mockResolvedValue({} as Album);
  jest.mocked(Query).mockReturnValue({ album: () => held } as unknown as Query);

  expect(await files.savePicture('a/b.jpg', 'AAAA')).toBe('exists');
  expect(Asset.create).not.toHaveBeenCalled();
  expect(await files.savePicture('Hi, all!.jpg', 'AAAA')).toBe('saved');
  // `encodeURIComponent` leaves `!` as it is, so `%21` shows the further escaping. The empty
  // object is the mocked album.
  expect(Asset.create).toHaveBeenCalledWith(expect.stringMatching(/\/Hi%2C%20all%21\.jpg$/), {});
});
