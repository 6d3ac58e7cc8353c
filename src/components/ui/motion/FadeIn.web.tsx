/*
 * Plays one browser animation when its view mounts. The ref is kept in state, since a new one each
 * render would replay it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { arriveBy } from './arriveBy';
import type { FadeInProps } from './FadeIn.types';

export function FadeIn({ rise = 0, growFrom = 1, duration = 200, ...props }: FadeInProps) {
  const from = `translateY(${rise}px) scale(${growFrom})`;
  const [arrive] = useState(() =>
    arriveBy({ opacity: [0, 1], transform: [from, 'none'] }, duration),
  );
  return <View {...props} ref={arrive} />;
}
