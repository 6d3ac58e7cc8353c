/*
 * Fetches an address and gives its stated type with its bytes. A refused status throws before the
 * body is read, so an error page never passes for a file.
 */
import type { OnProgress } from './types';

async function readBytes(response: Response, onProgress?: OnProgress) {
  const size = Number(response.headers.get('Content-Length'));
  // Without a listener, a stated size or a body stream no share can be told, and the body is read
  // in one go. A missing header counts as 0.
  const reader = onProgress && size > 0 && response.body?.getReader();
  if (!reader) return response.arrayBuffer();

  const pieces: Uint8Array[] = [];
  let received = 0;
  for (let read = await reader.read(); !read.done; read = await reader.read()) {
    pieces.push(read.value);
    received += read.value.length;
    onProgress(Math.min(received / size, 1));
  }
  // A compressed file is larger than its stated size.
  const bytes = new Uint8Array(received);
  // Pieces of 1 and 3 bytes land at 0 and 1.
  let filled = 0;
  for (const piece of pieces) {
    bytes.set(piece, filled);
    filled += piece.length;
  }
  return bytes.buffer;
}

export async function fetchFile(address: string, onProgress?: OnProgress) {
  // An empty address would fetch the app's own page.
  if (!address) throw new Error('There is no address to download.');
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The download was refused with status ${response.status}.`);
  return {
    type: response.headers.get('Content-Type'),
    bytes: await readBytes(response, onProgress),
  };
}
