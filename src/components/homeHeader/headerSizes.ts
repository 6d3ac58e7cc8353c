export const FIRST_ROW_HEIGHT = 50;
export const CONTROL_HEIGHT = 44;
export const SECOND_ROW_INSETS = { paddingHorizontal: 15, paddingVertical: 8 };

/** The same in both of the header's forms, so that the feed never jumps under a finger. */
export const HEADER_HEIGHT =
  FIRST_ROW_HEIGHT + CONTROL_HEIGHT + 2 * SECOND_ROW_INSETS.paddingVertical;
