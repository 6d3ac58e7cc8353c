import { Album, Asset, Query } from 'expo-media-library';

import { files } from '.';
import { plainFileName } from './naming';

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: jest.fn((...parts: string[]) => ({ uri: parts.join('/'), create() {}, write() {} })),
}));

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
  expect(shares).toEqual([0.25, 1]);
});

test.each(['', 'https://pictures.example/gone', 'file:///data/app/databases/storage'])(
  '%j gives no file',
  async (address) => {
    serve(404, 'text/html');
    await expect(files.download(address, 'card', 'image/png')).rejects.toThrow();
  },
);

test.each([
  ['../../Download/x.jpg', '_.._Download_x.jpg'],
  ['आज का विचार 1/2.jpg', 'आज का विचार 1_2.jpg'],
  ['.jpg', 'Pelorin.jpg'],
  [`${'क'.repeat(200)}.jpg`, `${'क'.repeat(80)}.jpg`],
])('the title %j stays inside the pictures folder', (title, name) => {
  expect(plainFileName(title)).toBe(name);
});

test('a picture is saved unless one of its name is there', async () => {
  const held = { exeForMetadata: async () => [{ filename: 'a_b.jpg' }] };
  jest.mocked(Album.get).mockResolvedValue({} as Album);
  jest.mocked(Query).mockReturnValue({ album: () => held } as unknown as Query);

  expect(await files.savePicture('a/b.jpg', 'AAAA')).toBe('exists');
  expect(Asset.create).not.toHaveBeenCalled();
  expect(await files.savePicture('Hi, all!.jpg', 'AAAA')).toBe('saved');
  expect(Asset.create).toHaveBeenCalledWith(expect.stringMatching(/\/Hi%2C%20all%21\.jpg$/), {});
});
