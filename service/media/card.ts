import { escapeMarkup } from './markup';
import { FACE, readSide, widthOf } from './picture';

/** A transparent picture with a leader's name and number on a white strip at its foot or head. */
export function drawCard({ name = '', phone = '', width, height, edge }: Record<string, string>) {
  const [w, h] = [readSide(width, 720), readSide(height, 360)];
  const size = Math.floor(Math.min(w / 26, (w * 0.8) / widthOf(`${name} · ${phone}`)));
  const strip = size * 2;
  // Banners crop their picture a little, so the strip keeps clear of the edges.
  const top = edge === 'head' ? Math.round(h * 0.05) : h - strip - Math.round(h * 0.03);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">
<rect x="${w * 0.06}" y="${top}" width="${w * 0.88}" height="${strip}" rx="${size}" fill="#fff" opacity=".96"/>
<text x="${w / 2}" y="${top + size * 1.35}" font-family="${FACE}" font-size="${size}" font-weight="700" text-anchor="middle" fill="#27233A">${escapeMarkup(name)} · <tspan fill="#075E54">${escapeMarkup(phone)}</tspan></text>
</svg>`;
}
