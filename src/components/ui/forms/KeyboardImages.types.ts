import type { ReactElement } from 'react';

export type KeyboardImage = {
  uri: string;
  name?: string;
  type?: string;
  /** Where the image lies on the web, if the keyboard says so. */
  link?: string;
};

export type KeyboardImagesProps = {
  onImage: (image: KeyboardImage) => void;
  /** A text field. */
  children: ReactElement;
};
