import type { ImageStyle, StyleProp } from 'react-native';

export const FITS = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
} as const;

export type PicturePriority = 'normal' | 'high';

export type PictureLook = {
  style?: StyleProp<ImageStyle>;
  /** "cover" unless given. */
  resizeMode?: keyof typeof FITS;
  fadeDuration?: number;
  blurRadius?: number;
  /** Android keeps no copy of it. A browser follows the service's own word on that. */
  isPrivate?: boolean;
  /** Without one the picture counts as decoration. */
  accessibilityLabel?: string;
  testID?: string;
  onLoadStart?: () => void;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
  /** After `onLoad` or `onError`. */
  onLoadEnd?: () => void;
};

export type PictureElementProps = PictureLook & {
  /** An address, or the number of a picture inside the Android app. */
  picture: string | number;
  priority?: PicturePriority;
};
