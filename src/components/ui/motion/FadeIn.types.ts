import type { ViewProps } from 'react-native';

export type FadeInProps = ViewProps & {
  /** Comes from this far below its place; from above when negative. */
  rise?: number;
  /** Grows from this part of its size. */
  growFrom?: number;
  duration?: number;
};
