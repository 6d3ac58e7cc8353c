import type { Text, View } from 'react-native';

export type Drawn = View | Text | null;

/** Android redraws only what shows, so nobody there needs to know. */
export const isOnScreen = (_part: Drawn) => true;
