export const cmsStyles = {
  /** The outer spacing of a widget that stands directly in a page. */
  entityContainer: { marginTop: 8, marginHorizontal: 16 },
} as const;
