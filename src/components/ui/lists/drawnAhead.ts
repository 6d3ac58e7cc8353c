import type { ViewStyle } from 'react-native';

/** For a row that is drawn far ahead: Android lays it out at once, away from the scrolling. */
export const DRAWN_AHEAD: ViewStyle = {};
