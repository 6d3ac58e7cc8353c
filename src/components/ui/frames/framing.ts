import { frameRights, inHtml } from './WebFrame.types';

/** The outermost page's address. Nobody can have this host, so no page in the frame shares its rights. */
export const OUTER_ADDRESS = 'https://frame.invalid/';

/** Script of the outermost page: the app hears what that window posts to it. */
export const forwardMessagesOf = (
  sender: 'window' | 'frames[0]',
) => `addEventListener('message', function (event) {
  if (event.source !== ${sender}) return;
  ReactNativeWebView.postMessage(typeof event.data === 'string' ? event.data : JSON.stringify(event.data));
});`;

/** A page of ours around a foreign one: without `allow`, a frame gets neither camera nor location. */
export const pageAround = (address: string, runsScripts: boolean) => `<!doctype html>
<meta name="viewport" content="width=device-width,initial-scale=1">
<body style="margin:0">
<iframe src="${inHtml(address)}" sandbox="${frameRights(runsScripts)}" style="position:fixed;width:100%;height:100%;border:0"></iframe>
<script>${forwardMessagesOf('frames[0]')}</script>`;

function forbidsFrames(headers: Headers) {
  const policies = headers.get('Content-Security-Policy') ?? '';
  const rules = [...policies.matchAll(/frame-ancestors[^;,]*/gi)];
  // Where `frame-ancestors` is given, browsers ignore `X-Frame-Options`.
  if (rules.length > 0) return !rules.every(([rule]) => /\s(\*|https:)(\s|$)/i.test(rule));
  return /deny|sameorigin/i.test(headers.get('X-Frame-Options') ?? '');
}

/** A sandboxed frame starts no download, and Android's web view can show a PDF only as one. */
const isDownload = (headers: Headers) =>
  /^attachment/i.test(headers.get('Content-Disposition') ?? '') ||
  /^application\/(?!xhtml)/i.test(headers.get('Content-Type') ?? '');

/** Asks what a frame doesn't tell: whether the page can be shown in one, and whether it is there. */
export async function askForeignPage(address: string): Promise<'framed' | 'unframed' | 'failed'> {
  // The page around the frame counts as https, and such a page can't frame one over http.
  if (!/^https:/i.test(address)) return 'unframed';
  const request = new AbortController();
  const reply = await fetch(address, { signal: request.signal }).catch(() => undefined);
  // Or the page would arrive whole, and then a second time in its frame.
  request.abort();
  if (reply && forbidsFrames(reply.headers)) return 'unframed';
  if (!reply?.ok) return 'failed';
  return isDownload(reply.headers) ? 'unframed' : 'framed';
}
