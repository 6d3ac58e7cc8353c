/*
 * Answers a request for a file on disk, choosing a packed sibling such as `app.js.br` when there
 * is one and the browser takes it.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingHttpHeaders } from 'node:http';
import path from 'node:path';

import { Answer } from './router';

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.woff2': 'font/woff2',
};

/**
 * The first match wins, so Brotli is preferred over gzip where both would do.
 */
const ENCODINGS = [
  { name: 'br', ending: '.br' },
  { name: 'gzip', ending: '.gz' },
];

/**
 * A name with 32 hex digits in a row counts as tied to its content and may be cached for a year;
 * other files must be checked again at each use.
 */
const hasContentHash = (file: string) => /[0-9a-f]{32}/.test(path.basename(file));

/** A file of the folder, in the smallest form that the browser takes. */
export function fileAnswer(folder: string, name: string, requestHeaders: IncomingHttpHeaders) {
  const file = path.join(folder, name);
  // `path.join` has resolved any `..` by now. The separator matters: from `/srv/app`, the name
  // `../app2/x` leads to `/srv/app2/x`, which begins with the folder's name but lies outside it.
  if (!file.startsWith(folder + path.sep) || !existsSync(file) || !statSync(file).isFile()) {
    return new Answer(404, { message: 'There is no such file.' });
  }
  // A missing header becomes the text "undefined", which matches neither encoding, so the plain
  // file is sent.
  const accepted = String(requestHeaders['accept-encoding']);
  const encoding = ENCODINGS.find(
    ({ name, ending }) => accepted.includes(name) && existsSync(file + ending),
  );

  return new Answer(200, readFileSync(file + (encoding?.ending ?? '')), {
    'Content-Type': CONTENT_TYPES[path.extname(file)] ?? 'application/octet-stream',
    'Cache-Control': hasContentHash(file) ? 'max-age=31536000, immutable' : 'no-cache',
    Vary: 'Accept-Encoding',
    ...(encoding && { 'Content-Encoding': encoding.name }),
  });
}
