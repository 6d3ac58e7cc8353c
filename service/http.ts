/*
 * Stands between Node's raw requests and the router's answers. `admit` judges a request by its
 * headers, `readBody` turns its bytes into a value, and `send` writes an `Answer` out. The first
 * two refuse by throwing an `Answer`, so their caller has to catch it and pass it to `send`.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { gzipSync } from 'node:zlib';

import { readForm } from './form';
import { Answer } from './router';

export async function readBody(request: IncomingMessage): Promise<unknown> {
  const bytes = await buffer(request);
  // No body and a JSON `null` both become an empty object, so handlers can take fields from the
  // body without a check.
  if (bytes.length === 0) return {};
  const type = request.headers['content-type'];
  if (type?.startsWith('multipart/')) return readForm(bytes, type);
  try {
    return JSON.parse(bytes.toString()) ?? {};
  } catch {
    throw new Answer(400, { message: 'The body is not JSON.' });
  }
}

const WORTH_PACKING = 1000;

export function send(response: ServerResponse, { status, body, headers }: Answer) {
  const isRaw = typeof body === 'string' || Buffer.isBuffer(body);
  const plain = isRaw ? body : JSON.stringify(body);
  const takesGzip = /\bgzip\b/.test(response.req.headers['accept-encoding'] ?? '');
  // Only text is packed here. A Buffer goes out as it is, since it may already be compressed, as
  // the files with a `.br` or `.gz` ending are.
  const isPacked = typeof plain === 'string' && takesGzip && plain.length > WORTH_PACKING;
  const content = isPacked ? gzipSync(plain) : plain;
  // The length is that of the packed bytes, and the answer's own headers come last so that they
  // replace these defaults.
  response.writeHead(status, {
    'Content-Type': isRaw ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8',
    'Content-Length': Buffer.byteLength(content),
    'Cache-Control': 'no-store',
    ...(isPacked && { 'Content-Encoding': 'gzip' }),
    ...headers,
  });
  response.end(content);
}

/** Keeps other sites out, also those whose own name was made to point at this machine. */
export function admit({ headers }: IncomingMessage, response: ServerResponse, devOrigin?: string) {
  const isOurHost = /^(localhost|127\.0\.0\.1)(:\d+)?$/.test(headers.host ?? '');
  // A request without an `Origin` header passes this check and is judged by its host alone.
  const isOurPage = [undefined, `http://${headers.host}`, devOrigin].includes(headers.origin);
  if (!isOurHost || !isOurPage) {
    throw new Answer(403, { message: "Only the app's own pages may call this service." });
  }
  // These headers are set before any answer exists; `writeHead` in `send` later merges its own
  // with them.
  if (devOrigin && headers.origin === devOrigin) {
    response.setHeader('Access-Control-Allow-Origin', devOrigin);
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    response.setHeader(
      'Access-Control-Allow-Headers',
      headers['access-control-request-headers'] ?? '',
    );
  }
}
