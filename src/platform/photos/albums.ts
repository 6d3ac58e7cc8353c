/*
 * Lists the phone's albums and the photos in them, both from one query for images, last modified
 * first.
 */
import { Album, AssetField, MediaType, Query } from 'expo-media-library';

import { JPEG } from './scaling';
import type { AlbumEntry, PhotoAlbum } from './types';

const photoQuery = () =>
  new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.MODIFICATION_TIME, ascending: false });

/** The library names no media type. */
function typeOf(name: string) {
  const ending = /\.(png|gif|webp|bmp|avif|heic|heif)$/i.exec(name)?.[1];
  return ending ? `image/${ending.toLowerCase()}` : JPEG;
}

export async function albums() {
  const entries: AlbumEntry[] = [];
  for (const album of await Album.getAll()) {
    const held = await photoQuery().album(album).exeForMetadata();
    // An album without images, such as one of videos, is left out; otherwise the first image is
    // its thumbnail.
    if (!held[0]) continue;
    const info = { id: album.id, title: await album.getTitle(), count: held.length };
    entries.push({ info, thumbnailUri: held[0].id });
  }
  return entries;
}

export async function photosOf({ id, count }: PhotoAlbum) {
  const query = photoQuery().limit(count);
  // Without an id the newest `count` photos come from the whole library.
  const held = await (id ? query.album(new Album(id)) : query).exeForMetadata();
  // On Android a photo's id is its address.
  return held.map(({ id: uri, filename }) => {
    // "a.HEIC" gives image/heic; a missing name gives JPEG.
    const name = filename ?? 'photo.jpg';
    return { uri, name, type: typeOf(name) };
  });
}
