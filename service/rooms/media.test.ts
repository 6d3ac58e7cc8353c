/*
 * Uploads files in handmade multipart bodies and checks that they come back byte for byte, under
 * the type their content shows. Further tests cover refused content, deletion and the folder in
 * which a ledger keeps its files. That last test works on two ledgers over one file in a temporary
 * folder, without the HTTP service.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { withRooms } from '../../testing/rooms';
import { Ledger } from '../ledger';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();

/**
 * Latin-1 turns each character up to \xff into one byte; UTF-8 would make two of \x89 and spoil
 * the signature.
 */
const bytes = (text: string) => Buffer.from(text, 'latin1');
/**
 * After the PNG signature come a zero byte, a blank line and `--edg`, the start of the boundary
 * `--edge`. A parser that cuts at any of these would lose the end of the file.
 */
const PNG = bytes('\x89PNG\r\n\x1a\n\0\xff\r\n\r\n--edg');

/**
 * The part claims to be a JPEG whatever it holds, so the type served later can only come from the
 * content.
 */
function upload(content: Buffer) {
  const head = 'Content-Disposition: form-data; name="image"; filename="a.jpg"';
  const form = [bytes(`--edge\r\n${head}\r\nContent-Type: image/jpeg\r\n\r\n`), content];
  return rooms
    .api()
    .post('/media/upload-image', Buffer.concat([...form, bytes('\r\n--edge--\r\n')]), {
      headers: { 'Content-Type': 'multipart/form-data; boundary=edge' },
    });
}

const download = (url: string) => rooms.api().get(url, { responseType: 'arraybuffer' });

test.each([
  ['image/png', PNG],
  ['image/gif', bytes('GIF89a\x01\0')],
  ['image/bmp', bytes('BM\x46\0\0\0\0\0\0\0\x36')],
  ['video/mp4', bytes('\0\0\0\x18ftypmp42')],
])('an upload without a token is served as the %s that it is', async (type, content) => {
  const served = await download((await upload(content)).data.url);
  expect(served.headers['content-type']).toBe(type);
  expect(content.equals(served.data)).toBe(true);
});

// The contents are functions, so the big buffer is built only when its case runs. `Buffer.concat`
// fills it with zeros up to 52,428,801 bytes, one more than 50 MB; it still starts as a PNG, so
// its size is what gets it refused.
test.each([
  ['a page', () => bytes('<svg onload="alert(1)"/>')],
  ['an empty file', () => bytes('')],
  ['a picture over 50 MB', () => Buffer.concat([PNG], 50 * 2 ** 20 + 1)],
])('%s is refused', async (_what, content) => {
  const reply = await upload(content());
  expect([reply.status, reply.data]).toEqual([400, { message: expect.any(String) }]);
});

test('a deleted file is served no more, and deleting it again is no error', async () => {
  const { url } = (await upload(PNG)).data;
  const api = await rooms.as(leaderPhones.approved);
  const remove = async () => (await api.post('/media/delete-image', { filename: url })).status;
  // The array is evaluated from left to right: delete, download, delete again.
  expect([await remove(), (await download(url)).status, await remove()]).toEqual([200, 404, 200]);
});

test('files outlive a restart but not a reset, and no name leads out of their folder', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'uploads-'));
  const file = path.join(folder, 'ledger.json');
  const before = new Ledger(file);
  before.files.write('a.png', PNG);
  before.save();

  // A second ledger over the same file stands for the restart.
  const after = new Ledger(file);
  expect(after.files.read('a.png')).toEqual(PNG);
  expect(after.files.read('../ledger.json')).toBeUndefined();
  after.reset();
  expect(after.files.read('a.png')).toBeUndefined();
  rmSync(folder, { recursive: true });
});
