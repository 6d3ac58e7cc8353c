/*
 * Keeps unfinished entries in device storage, one JSON value per name, and reads them back as form
 * values.
 */
import { isRecord } from '@/api/reply';
import { getJsonData, removeJson, saveJsonData } from '@/platform/storage/json';
import { selectUserToken } from '@/store/slices/auth';
import { store } from '@/store/store';

import { removeLocalCopies } from './effects';
import { NUMBER_FORMS, type NumberName, type PhotoName, PHOTOS, type Values } from './papers';

type Name = PhotoName | NumberName;

const NAMES = [...PHOTOS, ...Object.keys(NUMBER_FORMS)] as Name[];

/**
 * "a/b/c.jpg" gives "c.jpg"; without a slash, lastIndexOf gives -1 and the whole text is kept.
 */
export const fileNameOf = (url: string) => url.slice(url.lastIndexOf('/') + 1);

/**
 * Photos are stored as records with a source, numbers as bare strings. A missing copy gives an
 * empty list, which flat() drops.
 */
async function readCopy(name: Name) {
  const copy = await getJsonData(`kyc_${name}`);
  const value = isRecord(copy) ? copy.source : copy;
  return typeof value === 'string' ? [[name, value]] : [];
}

/** What was entered and not yet handed in, on the device. Nothing is stored once the form is over. */
export function openLocalCopies() {
  const token = selectUserToken(store.getState());
  let isHandedIn = false;

  function keep(name: Name, copy: unknown) {
    // Tested at each write, so an upload that ends after a hand-in or a change of token stores
    // nothing.
    const isOver = isHandedIn || selectUserToken(store.getState()) !== token;
    if (!isOver) void saveJsonData(`kyc_${name}`, copy);
  }

  return {
    read: async (): Promise<Values> =>
      Object.fromEntries((await Promise.all(NAMES.map(readCopy))).flat()),
    keepNumber: (name: NumberName, text: string) => keep(name, text),
    keepPhoto: (name: PhotoName, source: string) =>
      keep(name, { source, filename: fileNameOf(source) }),
    remove: (name: Name) => removeJson(`kyc_${name}`),
    endAsHandedIn() {
      isHandedIn = true;
      removeLocalCopies();
    },
  };
}
