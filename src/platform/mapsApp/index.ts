/*
 * Turns a place into a maps address and reports whether it opened.
 */
import { links } from '../links';
import type { MapsApp, Place } from './types';

async function open(addressStart: string, { lat, lng }: Place) {
  // Through text, null becomes NaN and is refused; Number(null) would give a valid 0.
  const degrees = [lat, lng].map((half) => Number.parseFloat(String(half)));
  if (!degrees.every(Number.isFinite)) return false;
  return links.openURL(addressStart + degrees.join()).then(
    () => true,
    () => false,
  );
}

export const mapsApp: MapsApp = {
  showPlace: (place) => open('https://maps.google.com/maps?q=loc:', place),
  showDirections: (place) => open('https://www.google.com/maps/dir/?api=1&destination=', place),
};
