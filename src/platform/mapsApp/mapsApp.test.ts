/*
 * Checks the addresses that both calls build and the boolean they return, with a spy on
 * `links.openURL` in place of a real maps app.
 */
import { links } from '../links';
import { mapsApp } from '.';

test('a place opens with its degrees, be they numbers or text', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  expect(await mapsApp.showPlace({ lat: 26.9, lng: '75.8' })).toBe(true);
  expect(await mapsApp.showDirections({ lat: 26.9, lng: 75.8 })).toBe(true);
  expect(openURL.mock.calls.flat()).toEqual([
    'https://maps.google.com/maps?q=loc:26.9,75.8',
    'https://www.google.com/maps/dir/?api=1&destination=26.9,75.8',
  ]);
});

test('the caller learns when nothing opened', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('No maps'));
  // The null half is refused before the spy is reached; the valid place afterwards gets its false
  // from the rejection.
  expect(await mapsApp.showPlace({ lat: 26.9, lng: null })).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
  expect(await mapsApp.showPlace({ lat: 26.9, lng: 75.8 })).toBe(false);
});
