/**
 * Turns numbers and colours into single SVG elements, as strings that drawings join in painting
 * order. Nothing is escaped here, so arguments should be values written in the code.
 */
export const path = (shape: string, fill: string) => `<path d="${shape}" fill="${fill}"/>`;
/**
 * The round ends reach half the width beyond the path: 2 units at the default of 4.
 */
export const line = (shape: string, stroke: string, width = 4) =>
  `<path d="${shape}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
/**
 * Placed by its top left corner, unlike disc and oval, which are placed by their centre.
 */
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  corner = 3,
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;
export const oval = (x: number, y: number, across: number, down: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${down}" fill="${fill}"/>`;

/** Moves a drawing's origin to that point, then scales and turns it there. */
export const placed = (drawing: string | string[], x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${[drawing].flat().join('')}</g>`;
