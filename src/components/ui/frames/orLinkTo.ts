import { colors } from '@/theme/colors';

import { inHtml } from './WebFrame.types';

const STYLE =
  'position:fixed;width:100%;height:100%;display:grid;place-items:center;' +
  `font:16px sans-serif;color:${colors.primary}`;

/**
 * In a browser: a page of ours around a foreign one. If that can't be shown here, a link to it stands
 * in its place, since a browser opens a new tab only at a tap.
 */
export const orLinkTo = (address: string) => `<!doctype html>
<object type="text/html" data="${inHtml(address)}" style="${STYLE}">
<a href="${inHtml(address)}" target="_blank" style="padding:12px;color:inherit">${inHtml(address.split('/')[2] ?? '')}</a>
</object>
<script>addEventListener('message', function (event) {
  if (event.source === frames[0]) parent.postMessage(event.data, '*');
})</script>`;
