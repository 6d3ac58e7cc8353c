// The files beside this one are subsets: Devanagari, Latin, ₹ and common punctuation.
// Noto's ascent and descent are moved to 1000 and -304, so that a label stands amid its line.
const WEIGHTS = {
  'NotoSansDevanagari-Thin': 100,
  'NotoSansDevanagari-ExtraLight': 200,
  'NotoSansDevanagari-Light': 300,
  'NotoSansDevanagari-Regular': 400,
  'NotoSansDevanagari-Medium': 500,
  'NotoSansDevanagari-SemiBold': 600,
  'NotoSansDevanagari-Bold': 700,
  'NotoSansDevanagari-ExtraBold': 800,
  'NotoSansDevanagari-Black': 900,
  'Muli-SemiBold': 600,
  'Mulish-Bold': 700,
};

export type Face = keyof typeof WEIGHTS;

const faces = Object.keys(WEIGHTS) as Face[];

// The default face holds its whole family, so that a `fontWeight` on it finds a real face.
const membersOf = (family: Face) =>
  family === 'NotoSansDevanagari-Regular'
    ? faces.filter((face) => face.startsWith('NotoSansDevanagari'))
    : [family];

/** Every face is a family of its own name, on Android and in the browser alike. */
export const fontFamilies = faces.map((family) => ({
  family,
  members: membersOf(family).map((face) => ({ face, weight: WEIGHTS[face] })),
}));
