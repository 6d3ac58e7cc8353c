/*
 * Draws the ground of the app's own map from the tiles that the viewport touches. The grid comes
 * first and the pictures of the streets lie over it, so a tile that is still loading or fails
 * shows the grid in its place.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { mapTileURLs } from '@/platform/settings';

import { CachedImage } from '../pictures/CachedImage';
import { mapColors } from './mapColors';
import { tilesOf, type Viewport } from './projection';
import type { MapType } from './types';

type Tile = ReturnType<typeof tilesOf>[number];

/**
 * Draws only the left and top line of each cell, since the right and lower edge belong to the next
 * tile. A side of 256 in 8 cells has lines at 0, 32 and so on up to 224.
 */
function gridLines({ left, top, side }: Tile, cells: number) {
  const steps = Array.from({ length: cells }, (_, index) => (index * side) / cells);
  return steps
    .map((step) => `M${left + step} ${top}v${side}M${left} ${top + step}h${side}`)
    .join('');
}

/**
 * Each placeholder is filled once, at its first place in the template: `{z}/{x}/{y}` becomes
 * `3/4/2` for zoom 3, column 4 and row 2.
 */
const tileAddress = (template: string, { z, x, y }: Tile) =>
  template.replace('{z}', `${z}`).replace('{x}', `${x}`).replace('{y}', `${y}`);

// Whole units, and rather too large: else hairlines show between the tiles.
const tileBox = ({ left, top, side }: Tile) => ({
  left: Math.floor(left),
  top: Math.floor(top),
  width: Math.ceil(side),
  height: Math.ceil(side),
});

/** A grid that moves with the world. Streets cover it where a tile address is set, and loads. */
export function MapGround({ viewport, mapType }: { viewport: Viewport; mapType: MapType }) {
  const tiles = tilesOf(viewport);
  const template = mapTileURLs[mapType];
  const { ground, line, mainLine } = mapColors[mapType];
  const { width, height } = viewport;
  // All tiles go into one path, so the whole grid takes two paths, however many tiles are in view.
  const grid = (cells: number) => tiles.map((tile) => gridLines(tile, cells)).join('');

  return (
    <>
      <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
        <Rect width={width} height={height} fill={ground} />
        <Path d={grid(8)} stroke={line} />
        <Path d={grid(2)} stroke={mainLine} strokeWidth={4} />
      </Svg>
      {!!template &&
        tiles.map((tile) => {
          // The address is also the key, so a tile that stays in view while the map moves keeps
          // its picture and only changes its place.
          const uri = tileAddress(template, tile);
          return <CachedImage key={uri} source={{ uri }} style={[styles.tile, tileBox(tile)]} />;
        })}
    </>
  );
}

const styles = StyleSheet.create({ tile: { position: 'absolute' } });
