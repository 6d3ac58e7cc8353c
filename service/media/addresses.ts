/*
 * Builds the addresses under which the service serves its media and pages, so that callers never
 * put paths or queries together by hand. Text that may hold any sign is encoded here, and the
 * routes read it back from the query.
 */
import type { PageName } from './pages';
import type { Picture } from './picture';
import type { Portrait } from './portrait';

// With an empty origin each of these gives a path.

export function pictureAddress(origin: string, picture: Picture) {
  // A field left undefined is dropped, or it would travel as the word "undefined". Two colours
  // become one text: ["#000000", "#FFFFFF"] goes out as "%23000000%2C%23FFFFFF", which the drawing
  // side splits at the comma.
  const query = Object.entries(picture)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return `${origin}/media/picture.webp?${query.join('&')}`;
}

/** "landscape" is 640 × 360 and lasts 20 s, "portrait" 360 × 640 and 6 s. */
export const videoAddress = (origin: string, shape: 'landscape' | 'portrait') =>
  `${origin}/media/videos/${shape}.mp4`;

export const gifAddress = (origin: string, name: 'lamp') => `${origin}/media/gifs/${name}.gif`;

export const portraitAddress = (origin: string, portrait?: Required<Portrait>) =>
  `${origin}/media/portrait.webp${portrait ? `?look=${portrait.look}&hair=${portrait.hair}` : ''}`;

export const qrAddress = (origin: string, text: string) =>
  `${origin}/media/qr.webp?text=${encodeURIComponent(text)}`;

export const pageAddress = (origin: string, name: PageName) => `${origin}/pages/${name}`;
