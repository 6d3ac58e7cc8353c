/*
 * Checks the media routes against a running service, and the SVG of a picture directly. One
 * service is started for all the tests and stopped after them; port 0 lets the system choose a
 * free port, so addresses must be built from its origin.
 */
import axios from 'axios';
import sharp from 'sharp';

import { type RunningService, startService } from '../server';
import { pictureAddress, videoAddress } from './addresses';
import { drawPicture } from './picture';

let service: RunningService;
beforeAll(async () => {
  service = await startService({ port: 0 });
});
afterAll(() => service.stop());

test('nothing in the address of a picture becomes markup', () => {
  const attack = '"/><script>alert(1)</script>';
  const drawing = drawPicture({
    title: `छूट ${attack}`,
    subtitle: attack,
    badge: attack,
    motif: attack,
    colours: `${attack},#000000`,
    width: attack,
  });

  // The Hindi text must survive, so a drawing that merely dropped its texts would fail. NaN would
  // show that the unreadable width had got into the numbers.
  expect(drawing).toContain('छूट');
  expect(drawing).not.toMatch(/<script|NaN/);
});

test('a picture arrives as pixels, in the size asked for', async () => {
  const address = pictureAddress(service.origin, { title: 'चाय & <छूट>', width: 300, height: 120 });
  const { data } = await axios.get<Buffer>(address, { responseType: 'arraybuffer' });

  expect(await sharp(data).metadata()).toMatchObject({ format: 'webp', width: 300, height: 120 });
});

// A range counts its last byte in, while subarray leaves its end out: hence 19 in the header and
// 20 here. An end beyond the file is cut to its last byte.
test.each([
  ['bytes=10-19', 10, 20],
  ['bytes=100-', 100, undefined],
  ['bytes=-5', -5, undefined],
  ['bytes=100-99999999', 100, undefined],
])('a player that asks for %s gets that part', async (range, from, to) => {
  const address = videoAddress(service.origin, 'portrait');
  const whole = await axios.get<Buffer>(address, { responseType: 'arraybuffer' });
  const reply = await axios.get<Buffer>(address, {
    responseType: 'arraybuffer',
    headers: { range },
  });

  expect(reply.status).toBe(206);
  expect(reply.data.equals(whole.data.subarray(from, to))).toBe(true);
});
