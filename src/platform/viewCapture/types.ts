import type { View } from 'react-native';

export type CaptureResult = 'address' | 'base64';

export type ViewCapture = {
  /** What the view shows, as a JPEG picture. Fails when it can't be drawn. */
  capture(view: View, options: { quality: number; result: CaptureResult }): Promise<string>;
};
