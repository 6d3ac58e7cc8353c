/**
 * Fixed colours for the drawings, and a blend of a hex colour towards black or white.
 */
export const WHITE = '#fff';
export const LEAF = '#2F9E44';
export const DARK_LEAF = '#1E6F30';
export const SHADE = 'rgba(0,0,0,.14)';
export const SHINE = 'rgba(255,255,255,.35)';

function mixed(colour: string, towards: number, share: number) {
  const channels = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));
  // Share 0 keeps the colour: 200 towards 0 by 0.25 gives 150.
  return `rgb(${channels.map((value) => Math.round(value + (towards - value) * share))})`;
}

/** Of a colour written "#RRGGBB". */
export const darker = (colour: string, share = 0.25) => mixed(colour, 0, share);
export const lighter = (colour: string, share = 0.5) => mixed(colour, 255, share);
