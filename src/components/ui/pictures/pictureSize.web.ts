/*
 * Wraps the callbacks of `Image.getSize` in a promise, which rejects on failure.
 */
import { Image } from 'react-native';

export const pictureSize = (address: string) =>
  new Promise<{ width: number; height: number }>((tell, fail) =>
    Image.getSize(address, (width, height) => tell({ width, height }), fail),
  );
