import axios from 'axios';

import { startService, type RunningService } from '../server';
import { pictureAddress, videoAddress } from './addresses';

let service: RunningService;
beforeAll(async () => {
  service = await startService({ port: 0 });
});
afterAll(() => service.stop());

test('nothing in the address of a picture becomes markup', async () => {
  const attack = '"/><script>alert(1)</script>';
  const address = pictureAddress(service.origin, {
    title: `छूट ${attack}`,
    subtitle: attack,
    badge: attack,
    motif: attack,
    colours: [attack, '#000000'],
  });
  const { data: picture } = await axios.get(address, { params: { width: attack } });

  expect(picture).toContain('छूट');
  expect(picture).not.toMatch(/<script|NaN/);
});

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
