import type { Fonts } from './types';

export const fonts: Fonts = {
  register() {},
  family: (face) => face,
  oneLineStyle: undefined,
  inputStyle: () => ({}),
};
