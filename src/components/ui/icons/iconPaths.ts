/**
 * Holds icon outlines as SVG path text under their names, with helpers that write circles and
 * rounded boxes. The helpers run as the module loads, and their pieces are joined with handwritten
 * strokes into one path. Each joined piece starts with an absolute `M`, so it doesn't matter where
 * the pen stopped before. A circle starts at its leftmost point and takes two half arcs, since an
 * arc that ends where it began draws nothing: `circle(12, 12, 9)` gives `M3 12a9 9 0 1 0 18 0a9 9
 * 0 1 0 -18 0`.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;

/**
 * Runs clockwise from the top edge, with a curve of 2 units at each corner. Two corners take 4
 * from each side, so `box(4, 5, 16, 16)` starts at `M6 5` and draws straight sides of 12. Width
 * and height must be at least 4, or the sides would run backwards.
 */
const box = (x: number, y: number, width: number, height: number) =>
  `M${x + 2} ${y}h${width - 4}q2 0 2 2v${height - 4}q0 2-2 2h${4 - width}q-2 0-2-2v${4 - height}q0-2 2-2z`;

/**
 * Shared by the icons that stand in a circle, so their outlines match. It spans 3 to 21 on the
 * grid, which leaves room for the pen's width.
 */
const ring = circle(12, 12, 9);

/** Outlines on a grid of 24 × 24, drawn with a round pen. */
export const iconPaths = {
  back: 'M20 12H4m7-7l-7 7 7 7',
  forward: 'M4 12h16m-7-7l7 7-7 7',
  close: 'M6 6l12 12M18 6L6 18',
  chevronLeft: 'M15 5l-7 7 7 7',
  chevronRight: 'M9 5l7 7-7 7',
  chevronUp: 'M5 15l7-7 7 7',
  chevronDown: 'M5 9l7 7 7-7',
  check: 'M4.5 12.5l5 5 10-11',
  checkCircle: `${ring}M8 12.5l3 3 5-6`,
  closeCircle: `${ring}M9 9l6 6m0-6l-6 6`,
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  menu: 'M4 6h16M4 12h16M4 18h16',
  more: circle(12, 5, 1) + circle(12, 12, 1) + circle(12, 19, 1),
  search: `${circle(10.5, 10.5, 6.5)}M15.5 15.5L20 20`,
  filter: 'M4 5h16l-6 8v5l-4 2v-7z',
  refresh: 'M19.5 15a8 8 0 1 1 0-6M20 4v5h-5',
  share: `${circle(6, 12, 2.5)}${circle(17.5, 5.5, 2.5)}${circle(17.5, 18.5, 2.5)}M8.3 10.7l7-4m-7 6.6l7 4`,
  send: 'M4 4l17 8-17 8 3-8zm3 8h6',
  whatsApp:
    'M3 21l1.3-4.4a9 9 0 1 1 3.2 3.2zM9.3 8.3l.9 1.7-.6 1q1.1 2.3 3.4 3.4l1-.6 1.7.9q-.7 1.5-2.4 1-3.8-1.2-5-5-.5-1.7 1-2.4z',
  comment: 'M6 4h12q3 0 3 3v7q0 3-3 3h-6l-5 4v-4H6q-3 0-3-3V7q0-3 3-3z',
  phone:
    'M5.5 3.5h3l2 5-2.3 1.7q1.8 3.8 5.6 5.6l1.7-2.3 5 2v3q0 2-2 2C10.5 20 4 13.5 3.5 5.5q0-2 2-2z',
  location: `M12 21.5c-4.5-4-7-7.7-7-11.5a7 7 0 0 1 14 0c0 3.8-2.5 7.5-7 11.5z${circle(12, 10, 2.5)}`,
  locate: `${circle(12, 12, 7)}${circle(12, 12, 2)}M12 2v3m0 14v3M2 12h3m14 0h3`,
  play: 'M8 5l11 7-11 7z',
  pause: 'M7 5h3v14H7zm7 0h3v14h-3z',
  bell: 'M4 17l2-3v-4a6 6 0 0 1 12 0v4l2 3zm6 3.5q2 1.3 4 0',
  info: `${ring}M12 11v5.5m0-9v.1`,
  help: `${ring}M9.5 9.5a2.5 2.5 0 1 1 3.7 2.2q-1.2.7-1.2 1.8m0 3.3v.1`,
  warning: 'M12 3.5L21.5 20h-19zm0 6.5v4m0 3v.1',
  edit: 'M4 20l1-5L16 4l4 4L9 19zm9.5-13.5l4 4',
  trash: 'M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13m-8 4v5m4-5v5',
  copy: `${box(9, 9, 12, 12)}M5 15q-2 0-2-2V5q0-2 2-2h8q2 0 2 2`,
  download: 'M12 4v11m-5-5l5 5 5-5M4 17v3h16v-3',
  upload: 'M12 15V4M7 9l5-5 5 5M4 17v3h16v-3',
  star: 'M12 3l2.8 5.8 6.4.9-4.6 4.5 1.1 6.3-5.7-3-5.7 3 1.1-6.3-4.6-4.5 6.4-.9z',
  heart: 'M12 20C6 16 3 12.7 3 9c0-5 6.5-6.2 9-1.7C14.5 2.8 21 4 21 9c0 3.7-3 7-9 11z',
  cart: `M2.5 4h3L8 15.5h10.5l2-8H6.3${circle(9, 19.5, 1)}${circle(17.5, 19.5, 1)}`,
  home: 'M4 10.5L12 3.5l8 7V20h-5.5v-6h-5v6H4z',
  shop: 'M5 4h14l2 5q-.5 3-3 3t-3-2.5Q14.5 12 12 12T9 9.5Q8.5 12 6 12T3 9zm0 8v8h14v-8m-9 8v-4h4v4',
  truck: `M4.5 17h-2V5.5H14V17H9.5M14 9h4.5l3 4v4h-1.5m-5 0h-1${circle(7, 17.5, 2.2)}${circle(17.5, 17.5, 2.2)}`,
  parcel: 'M12 3l8 4.5v9L12 21l-8-4.5v-9zM4 7.5l8 4.5 8-4.5M12 12v9',
  bank: 'M3 9.5 12 4l9 5.5H3zM5.5 12.5V17M10 12.5V17M14 12.5V17M18.5 12.5V17M3 20h18',
  wallet: `${box(3, 7, 18, 13)}M5 7l11-3.5V7m5 4.5h-4a2 2 0 0 0 0 4h4`,
  rupee: 'M7 4h11M7 8.5h11M9.5 4c6.5 0 6.5 9 0 9H7l8 7.5',
  user: `${circle(12, 8, 4)}M4.5 20.5c1-7 14-7 15 0`,
  users: `${circle(9, 8, 3.5)}M2.5 20c.8-6.5 12.2-6.5 13 0M16 4.7c3.3 1 3.3 5.6 0 6.6m2.3 4q2.7 1.2 3.2 4.7`,
  calendar: `${box(4, 5, 16, 16)}M4 10.5h16M8.5 3v4m7-4v4`,
  clock: `${ring}M12 7v5l3.5 2`,
  camera: `M5 7h2.5L9 4.5h6L16.5 7H19q2 0 2 2v9q0 2-2 2H5q-2 0-2-2V9q0-2 2-2z${circle(12, 13, 3.3)}`,
  image: `${box(3, 4, 18, 16)}${circle(8.5, 9.5, 1.3)}M5 20l10-9 6 5`,
  lock: `${box(5, 10.5, 14, 10)}M8 10.5v-3a4 4 0 0 1 8 0v3m-4 4v2`,
  logout: 'M10 4H5v16h5m0-8h11m-4-4l4 4-4 4',
};

/**
 * Follows the keys above: a new icon is accepted by `Icon` at once, and a removed one becomes a
 * type error wherever it is still named. Typing the object as a plain record of strings would lose
 * this.
 */
export type IconName = keyof typeof iconPaths;
