import type { Size } from './types';

/** A phone is measured as it is held when the script starts: maybe sideways, but the app stands upright. */
export const upright = ({ width, height }: Size): Size => ({
  width: Math.min(width, height),
  height: Math.max(width, height),
});
