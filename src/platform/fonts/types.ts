import type { TextStyle } from 'react-native';

export type FontFile = {
  family: string;
  weight: number;
  address: string;
  /** The characters that it holds, as CSS writes them, where other files hold the rest. */
  range?: string;
};

export type Fonts = {
  /** Makes files known; each is fetched when a text first needs it. Android embeds its own. */
  register(files: FontFile[]): void;
  /** The `fontFamily` of a face, with the faces that stand in for letters that it lacks. */
  family(face: string, ...standIns: string[]): string;
  /** Lets vowel signs reach above and below a text that is cut to one line. */
  oneLineStyle: TextStyle | undefined;
  /** For a text input whose own border shows the focus. */
  inputStyle(cursorColor: string): TextStyle;
};
