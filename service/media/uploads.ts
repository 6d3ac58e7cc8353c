import { randomUUID } from 'node:crypto';

import { SentFile } from '../form';
import type { Ledger } from '../ledger';
import { Answer, type Call, refuse } from '../router';

const LARGEST_MB = 50;

/** Begins the name of a file that only its owner may delete. */
export const PRIVATE = 'private-';

// How a file of each kind begins. Its name and its stated type are the sender's word only.
const KINDS = [
  { type: 'image/jpeg', ending: 'jpg', start: /^\xff\xd8\xff/ },
  { type: 'image/png', ending: 'png', start: /^\x89PNG/ },
  { type: 'image/gif', ending: 'gif', start: /^GIF8[79]a/ },
  { type: 'image/bmp', ending: 'bmp', start: /^BM.{4}\0{4}/s },
  { type: 'image/webp', ending: 'webp', start: /^RIFF.{4}WEBP/s },
  { type: 'image/avif', ending: 'avif', start: /^.{4}ftypavi/s },
  { type: 'image/heic', ending: 'heic', start: /^.{4}ftyp(hei|mif1)/s },
  { type: 'video/quicktime', ending: 'mov', start: /^.{4}ftypqt/s },
  { type: 'video/mp4', ending: 'mp4', start: /^.{4}ftyp(?!M4A)/s },
  { type: 'video/webm', ending: 'webm', start: /^\x1a\x45\xdf\xa3/ },
];

const kindOf = (content: Buffer) =>
  KINDS.find(({ start }) => start.test(content.toString('latin1', 0, 16)));

/** Keeps the file in the form's field "image", and gives an address that nobody can guess. */
export function keepUpload({ body: { image }, ledger, origin }: Call, prefix = ''): string {
  if (!(image instanceof SentFile)) refuse(400, 'The form holds no file named "image".');
  if (image.content.length > LARGEST_MB * 2 ** 20) {
    refuse(400, `The file is larger than ${LARGEST_MB} MB.`);
  }
  const { ending } = kindOf(image.content) ?? refuse(400, 'The file is no picture and no video.');
  const name = `${prefix}${randomUUID()}.${ending}`;
  ledger.files.write(name, image.content);
  return `${origin}/media/uploads/${name}`;
}

/** An address that names no upload is no error. */
export function dropUpload(ledger: Ledger, url: string) {
  const name = /\/media\/uploads\/([^/]+)$/.exec(url)?.[1];
  if (name && !name.startsWith(PRIVATE)) ledger.files.remove(name);
}

export function uploadAnswer(ledger: Ledger, name: string) {
  const content = ledger.files.read(name);
  const kind = (content && kindOf(content)) ?? refuse(404, 'There is no such file.');
  return new Answer(200, content, { 'Content-Type': kind.type });
}
