import type { TextStyle } from 'react-native';

import type { FontFile, Fonts } from './types';

const fontFaceRule = ({ family, weight, address, range }: FontFile) =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${address}") format("woff2")${range ? `;unicode-range:${range}` : ''}}`;

// React Native's types don't know these values of CSS.
const css = (style: object) => style as TextStyle;

export const fonts: Fonts = {
  register(files) {
    const sheet = document.createElement('style');
    sheet.textContent = files.map(fontFaceRule).join('\n');
    document.head.append(sheet);
  },
  family: (...faces) => [...faces, 'system-ui', 'sans-serif'].join(', '),
  oneLineStyle: globalThis.CSS?.supports('overflow', 'clip')
    ? css({ overflowX: 'clip', overflowY: 'visible', minWidth: 0 })
    : undefined,
  // An input clips at its line, and stacked letters reach deep.
  inputStyle: (caretColor) =>
    css({ caretColor, lineHeight: '1.7', outlineStyle: 'none', minWidth: 0 }),
};
