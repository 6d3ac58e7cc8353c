import type { Size } from '@/platform/display/types';
import type { Coordinates } from '@/platform/location/types';

import { MAX_ZOOM, MIN_ZOOM, type Region } from './types';

// Web Mercator, as tile servers use it: the world is a square, 2^zoom tiles wide.

const TILE_SIZE = 256;
const EQUATOR_METRES = 40_075_017;
const RADIANS = Math.PI / 180;

const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

/** A point as parts of the world's side, from its north-west corner. */
const project = ({ latitude, longitude }: Coordinates) => ({
  x: longitude / 360 + 0.5,
  y: clamp(0.5 - Math.asinh(Math.tan(latitude * RADIANS)) / (2 * Math.PI), 0, 1),
});

const unproject = (x: number, y: number): Coordinates => ({
  latitude: Math.atan(Math.sinh((0.5 - clamp(y, 0, 1)) * 2 * Math.PI)) / RADIANS,
  longitude: (x - Math.floor(x) - 0.5) * 360,
});

/** The map's box on the world, in layout units. `world` is the world's side at this zoom. */
export type Viewport = Size & { left: number; top: number; world: number };

const worldOf = (region: Region, { width }: Size) => (width * 360) / region.longitudeDelta;

export function viewportOf(region: Region, size: Size): Viewport {
  const world = worldOf(region, size);
  const { x, y } = project(region);
  return { ...size, world, left: x * world - size.width / 2, top: y * world - size.height / 2 };
}

export function placeOf(point: Coordinates, { left, top, world }: Viewport) {
  const { x, y } = project(point);
  return { x: x * world - left, y: y * world - top };
}

export const unitsPerMetre = ({ latitude }: Coordinates, { world }: Viewport) =>
  world / (EQUATOR_METRES * Math.cos(latitude * RADIANS));

/** The region after the ground has been pulled by `dx` and `dy`. */
export function dragged(region: Region, size: Size, dx: number, dy: number): Region {
  const world = worldOf(region, size);
  const { x, y } = project(region);
  return { ...region, ...unproject(x - dx / world, y - dy / world) };
}

/** Zooms around the centre, so that the pin keeps its point. */
export function zoomed(region: Region, size: Size, factor: number): Region {
  const world = worldOf(region, size);
  const shrink =
    world / clamp(world * factor, TILE_SIZE * 2 ** MIN_ZOOM, TILE_SIZE * 2 ** MAX_ZOOM);
  return {
    ...region,
    latitudeDelta: region.latitudeDelta * shrink,
    longitudeDelta: region.longitudeDelta * shrink,
  };
}

/** The tiles that the viewport shows, of the nearest whole zoom, and where each lies in it. */
export function tilesOf({ left, top, width, height, world }: Viewport) {
  const z = Math.round(Math.log2(world / TILE_SIZE));
  const count = 2 ** z;
  const side = world / count;
  const tiles = [];

  for (let y = Math.floor(top / side); y * side < top + height; y++) {
    for (let column = Math.floor(left / side); column * side < left + width; column++) {
      if (y < 0 || y >= count) continue;
      const x = ((column % count) + count) % count;
      tiles.push({ z, x, y, side, left: column * side - left, top: y * side - top });
    }
  }
  return tiles;
}
