/*
 * Maps the addresses of media and pages to their answers. Drawings are made as SVG from the query
 * and printed to pixels, files come from folders or the ledger's uploads, and pages are rendered
 * for the visitor. Videos and uploads also pass through partOf, which serves byte ranges.
 */
import path from 'node:path';

import { renderSVG } from 'uqr';

import { fileAnswer } from '../files';
import { signedInLeader } from '../neighbourhood/sessions';
import { Answer, type Call, get, refuse, type Route } from '../router';
import { drawCard } from './card';
import { type PageName, PAGES } from './pages';
import { drawPicture } from './picture';
import { drawPortrait } from './portrait';
import { FONTS, printed } from './printed';
import { uploadAnswer } from './uploads';

const GIFS = path.resolve(__dirname, 'gifs');
const VIDEOS = path.resolve(__dirname, 'videos');

/** A player can seek only in a file whose parts it may ask for. */
function partOf(whole: Answer, range = '') {
  if (!Buffer.isBuffer(whole.body)) return whole;
  const size = whole.body.length;
  const headers = { ...whole.headers, 'Accept-Ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  // No range, several ranges or "bytes=-" get the whole file.
  if (!from && !to) return new Answer(200, whole.body, headers);

  // Without a start, the number counts from the end: "bytes=-5" of 100 bytes gives 95 to 99. A
  // count larger than the file starts at 0.
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  // The start lies beyond the last byte, so the reply tells the player the real size.
  if (first > last) return new Answer(416, '', { 'Content-Range': `bytes */${size}` });
  return new Answer(206, whole.body.subarray(first, last + 1), {
    ...headers,
    'Content-Range': `bytes ${first}-${last}/${size}`,
  });
}

/**
 * A page opened by its address brings its token in the query, so it is handed on as the header
 * that the session check reads. If that check throws, the visitor counts as signed out and the
 * page still opens.
 */
function visitorName(call: Call<unknown>) {
  try {
    const { record } = signedInLeader({ ...call, headers: { authorization: call.query.token } });
    return record.name ?? '';
  } catch {
    return undefined;
  }
}

export const mediaRoutes: Route[] = [
  get('/media/picture.webp', ({ query }) => printed(drawPicture(query))),
  get('/media/card.webp', ({ query }) => printed(drawCard(query))),
  get('/media/portrait.webp', ({ query }) => printed(drawPortrait(query))),
  get('/media/qr.webp', ({ query }) =>
    printed(renderSVG(query.text ?? '', { pixelSize: 16, border: 2 })),
  ),
  get('/media/gifs/:name', ({ params, headers }) => fileAnswer(GIFS, params.name ?? '', headers)),
  // For our pages, on a machine that has no Hindi face.
  get('/media/hindi.woff2', ({ headers }) =>
    fileAnswer(FONTS, 'NotoSansDevanagari-Regular.woff2', headers),
  ),
  get('/media/videos/:name', ({ params, headers }) =>
    partOf(fileAnswer(VIDEOS, params.name ?? '', headers), headers.range),
  ),
  get('/media/uploads/:name', ({ ledger, params, headers }) =>
    partOf(uploadAnswer(ledger, params.name ?? ''), headers.range),
  ),
  get('/pages/:name', (call) => {
    const { name = '' } = call.params;
    if (!Object.hasOwn(PAGES, name)) refuse(404, 'There is no such page.');
    const visit = { showsHeading: call.query.header !== 'false', leaderName: visitorName(call) };
    return new Answer(200, PAGES[name as PageName](visit), {
      'Content-Type': 'text/html; charset=utf-8',
    });
  }),
];
